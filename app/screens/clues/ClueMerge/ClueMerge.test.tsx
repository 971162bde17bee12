/*
 * Walks through one merge that is refused twice and then succeeds. It checks the confirmation text
 * and the request each time, and that the screen closes only after the success.
 */
import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { ClueMerge } from "./ClueMerge";

const merge = vi.fn<typeof api.mergeMarketingClue>();
const back = vi.fn<() => void>();
const toast = vi.fn<(text?: string) => void>();

beforeEach(() => {
  spaceOutTaps();
  const list = [{ id: 1001, name: "王建国" }];
  vi.spyOn(api, "listInvestor").mockResolvedValue({ success: true, data: { list, totalCount: 1 } });
  // Merging succeeds by default. The refusals in the test are one-time answers, which are used up
  // first.
  vi.spyOn(api, "mergeMarketingClue").mockImplementation(merge.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(ClueMerge.prototype, "back").mockImplementation(back.mockReset());
  vi.spyOn(ClueMerge.prototype, "showToast").mockImplementation(toast.mockReset());
});

it("asks for a confirmation, and keeps the chosen customer after a refused merge", async () => {
  merge.mockResolvedValueOnce({ success: false, msg: "请选择客户" });
  await renderAsync(<ClueMerge data={{ wechatInfoId: "900001", nickName: "海阔天空" }} />);
  await press("合并");
  // Nobody has been chosen yet, so the question uses the placeholder name and the request below
  // carries a null `customerId`.
  dom.getByText("确认将线索“海阔天空”转化到客户“未实名”吗？");
  await press("确定");
  expect(merge).toHaveBeenLastCalledWith({ wechatInfoIdList: ["900001"], customerId: null, transformType: 1 });
  expect(toast).toHaveBeenCalledWith("请选择客户");

  merge.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  // Chooses the customer, confirms a merge that is refused, and presses 合并 again. The confirmation
  // is therefore open for the next checks.
  for (const name of [/^王建国/, "合并", "确定", "合并"]) await press(name);
  expect(back).not.toHaveBeenCalled();
  dom.getByText("确认将线索“海阔天空”转化到客户“王建国”吗？");
  await press("确定");
  // The customer wasn't chosen again, so 1001 shows that the choice survived the refusal.
  expect(merge).toHaveBeenLastCalledWith({ wechatInfoIdList: ["900001"], customerId: 1001, transformType: 1 });
  expect(back).toHaveBeenCalledOnce();
  expect(toast).toHaveBeenLastCalledWith("合并成功");
});
