/*
 * Checks the month screen with mocked fees and bonuses. Its expectations mostly compare the text
 * of the list area as one string, so a changed label or a changed order of the parts breaks them.
 * Tests that need other replies override the defaults of `beforeEach`.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ConsultBonusRecord, ConsultFeeRecord, ConsultFees } from "@/net/records/ConsultFee";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { ConsultMonth } from "./ConsultMonth";

/**
 * The two totals differ, so that a test can tell which one is shown: 44,000 paid and 17,000 unpaid
 * make 61,000.
 */
const fees: ConsultFees<ConsultFeeRecord> = {
  totalCommission: "61,000.00",
  paidCommission: "44,000.00",
  rows: [
    { id: 7, productName: "稳盈", signAmountStr: "300万元", commission: "44,000.00", investor: "王建国", paid: true },
    { id: 8, productName: "康佑", signAmountStr: "5万元", commission: "17,000.00", investor: "李静", paid: false },
  ],
};
const bonuses: ConsultFees<ConsultBonusRecord> = {
  totalCommission: "6,500.00",
  paidCommission: 0,
  rows: [{ rewardNo: "JX1", reward: "6,500.00", memo: "超额完成" }],
};

const query = { statisticsMonth: "2026-12", title: "2026年12月应结费用" };
const open = (paid: number) => renderAsync(<ConsultMonth {...query} paid={paid} />);
/**
 * Finds the label beside the total and returns the text of the area around it. The pattern covers
 * the whole label, so neither the tab "咨询服务费" nor the mark "已结算" on a fee matches.
 */
const shown = () => dom.getByText(/^[应已]结(咨询服务费|费用)$/).closest("[class*=area]")!.textContent;

beforeEach(() => {
  spaceOutTaps();
  vi.spyOn(api, "getCommissionDetailList").mockResolvedValue({ success: true, data: fees });
  vi.spyOn(api, "getEmpDetailList").mockResolvedValue({ success: true, data: bonuses });
});

it("shows fees and bonuses below their totals, and opens them", async () => {
  const push = vi.spyOn(ConsultMonth.prototype, "pushModal").mockReturnValue();
  await open(1);
  const fee = "稳盈已结算300万元签约金额44,000.00咨询服务费王建国投资人";
  expect(shown()).toBe(`61,000.00元应结咨询服务费${fee}康佑5万元签约金额17,000.00咨询服务费李静投资人`);
  await press(/^康佑/);
  await press("绩效");
  expect(shown()).toBe("6,500.00元应结费用- 6,500.00超额完成");
  await press(/超额完成/);
  expect(push.mock.calls).toEqual([
    [screenName.CONSULT_COMMISSION, { id: 8 }],
    [screenName.CONSULT_REWARD, { rewardNo: "JX1" }],
  ]);
  expect(api.getEmpDetailList).toHaveBeenCalledWith(expect.objectContaining({ statisticsMonth: "2026-12", paid: 1 }));
});

it("loads further fees when the adviser scrolls", async () => {
  // With ten fees to a page, 21 fees need three requests. Page 3 is `slice(20, 30)`, which holds
  // only "稳盈20号", so two scrolls must follow the first load.
  const all = Array.from({ length: 21 }, (_, index) => ({ id: index, productName: `稳盈${index}号` }));
  vi.mocked(api.getCommissionDetailList).mockImplementation(async ({ pageNo = 1, pageSize = 10 }) => ({
    success: true,
    data: { ...fees, rows: all.slice((pageNo - 1) * pageSize, pageNo * pageSize) },
  }));
  await open(1);
  const area = dom.getByText("稳盈0号").closest("[class*=area]")!;
  // Each scroll has its own `act`, so that one page can arrive before the next scroll asks for
  // another.
  for (const scrollTop of [1000, 2000]) await act(async () => void fireEvent.scroll(area, { target: { scrollTop } }));
  expect(shown()).toMatch(/^61,000\.00元.*稳盈20号/);
});

it("shows the total of the paid fees if `paid` is 2", async () => {
  await open(2);
  expect(shown()).toMatch(/^44,000\.00元已结咨询服务费/);
  await press("绩效");
  expect(shown()).toMatch(/^0元已结费用/);
});

it("never shows the total or a late reply of the other tab", async () => {
  // The promise below replaces this function with its `resolve`, which lets the test decide when
  // the reply arrives.
  let replyLate = (_reply: ApiResult<typeof fees>) => {};
  await open(1);
  vi.mocked(api.getCommissionDetailList).mockReturnValue(new Promise((resolve) => (replyLate = resolve)));
  // This tab is open already, so the press refreshes it and leaves a request pending.
  await press("咨询服务费");
  vi.mocked(api.getEmpDetailList).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await press("绩效");
  // The fees arrive while the bonus tab shows its error. The dash expected below proves that their
  // total is ignored.
  await act(async () => replyLate({ success: true, data: fees }));
  expect(shown()).toBe("-应结费用服务繁忙点击重试");
  // The failure was set for one call only, so the retry gets the default reply.
  await press(/点击重试/);
  expect(shown()).toMatch(/^6,500\.00元/);
});
