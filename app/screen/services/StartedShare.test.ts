/*
 * Checks how a share stores a page's parameters under a key, and puts that key into a path or a
 * code. Spies stand in for both platform requests, so the tests can compare exactly what is sent.
 * Each test needs its own share, because a share remembers its keys.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { api } from "@/net/api";
import { signIn } from "@tests/support/screens";
import { StartedShare } from "./StartedShare";

const keep = vi.fn<typeof api.authAddString>();
const draw = vi.fn<typeof api.getWechatWxacode>();
let share: StartedShare;

beforeEach(async () => {
  share = new StartedShare("s1");
  await signIn();
  // `keep` and `draw` live as long as the module, so the reset removes the calls and replies of
  // the previous test.
  vi.spyOn(api, "authAddString").mockImplementation(keep.mockReset().mockResolvedValue({ success: true, data: "key" }));
  vi.spyOn(api, "getWechatWxacode").mockImplementation(draw.mockReset().mockResolvedValue({ success: true, data: "AAAA" }));
});

afterEach(() => void (env.isPlexa = false));

it.each([
  [false, "key"],
  [true, "11_key"],
])("opens a mini-program's page by path and code, which name the enterprise only in the Plexa edition (%s)", async (isPlexa, scene) => {
  env.isPlexa = isPlexa;
  expect(await share.miniProgramPath("pages/learn/learn", { id: 7 })).toEqual({ success: true, data: `pages/learn/learn?scene=${scene}` });
  expect(await share.miniProgramCode("pages/learn/learn", { id: 7 })).toMatchObject({ data: "data:image/png;base64,AAAA" });
  // One entry serves both the path and the code, because equal parameters give the same JSON text.
  expect(keep.mock.calls).toEqual([[{ stringUrl: '{"id":7,"parentId":"s1","enterSource":1}' }]]);
  await share.productPosterCode("pages/newService/detail/detail", { productNo: 7 });
  // With `isPlexa` true, the scenes are "11_key" and then the bare "key".
  expect(draw.mock.calls).toEqual([[{ page: "pages/learn/learn", scene }], [{ page: "pages/newService/detail/detail", scene: "key" }]]);
});

it("returns the platform's error instead of a path or a code if the page's parameters can't be stored", async () => {
  keep.mockResolvedValue({ success: false, msg: "服务繁忙" });
  const refusal = { success: false, msg: "服务繁忙" };
  expect(await share.miniProgramPath("pages/learn/learn", {})).toEqual(refusal);
  expect(await share.miniProgramCode("pages/learn/learn", {})).toEqual(refusal);
  expect(draw).not.toHaveBeenCalled();
});
