import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { api } from "@/net/api";
import { signIn } from "@tests/support/screens";
import { checkMiniProgram } from "./miniProgramPage";

it("requests only once whether there is a mini-program, but again after a failure and for the next adviser", async () => {
  const request = vi
    .spyOn(api, "weChatIsHaveSp")
    .mockResolvedValueOnce({ success: false, msg: "网络未连接" })
    .mockResolvedValueOnce({ success: true, data: true })
    .mockResolvedValueOnce({ success: true });
  env.miniProgram = { ...env.miniProgram, sourceCode: "own" };
  await signIn();
  expect(await checkMiniProgram()).toEqual({ success: false, msg: "网络未连接" });
  const answers = await Promise.all([checkMiniProgram(), checkMiniProgram()]);
  expect(answers.map(({ data }) => data)).toEqual([true, true]);
  expect(request.mock.calls).toEqual([[{ sourceCode: "own" }], [{ sourceCode: "own" }]]);
  await signIn({ id: 102, entId: 12, token: "t2" });
  expect((await checkMiniProgram()).data).toBe(false);
});
