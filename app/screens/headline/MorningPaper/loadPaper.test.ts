/*
 * Checks that `loadPaper` gives up when the latest paper has no id. The lookup itself succeeds, so
 * the result is a refused reply with the default message.
 */
import { expect, it, vi } from "vitest";
import { api } from "@/common";
import type { Headline } from "@/net/records/Headline";
import { loadPaper } from "./loadPaper";

it("fails without a second call if the latest paper has no id", async () => {
  const getLatest = vi.spyOn(api, "getLatestHeadline").mockResolvedValue({ success: true, param: { headline: {} as Headline } });
  expect(await loadPaper(undefined, null)).toEqual({ success: false, code: 0, msg: "请求失败" });
  expect(getLatest).toHaveBeenCalledTimes(1);
});
