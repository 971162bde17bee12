/*
 * Checks the text of the investment card, then its grey header and the customer rows of the
 * variant with a customer. Since textContent joins all elements without separators, the expected
 * strings run values and labels together and so also fix their order.
 */
import { cleanup, fireEvent, render } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import type { Investment } from "@/net/records/Investment";
import { RecordInvest } from "../RecordInvest/RecordInvest";
import { Invest } from "./Invest";

const { P2P, TRUST_PLAN, OVERSEAS_INVEST, INSURE } = enumType.productType;

const renderText = (data: Partial<Investment>) => render(<Invest data={{ id: 1, ...data }} style={{}} />).container.textContent;

// The amount "12,000.50万" loses its comma and its unit, and the date its time of day. A start date
// is shown for P2P but not for TRUST_PLAN, and the missing end date beside it becomes "-".
it.each<[text: string, investment: Partial<Investment>]>([
  ["-预约单号：--投资金额(万元)-投资期限-签约日期", {}],
  [
    "稳盈预约单号：YY112000.50投资金额(万美元)12个月投资期限2026/03/05签约日期折合人民币3600000元",
    {
      productName: "稳盈",
      no: "YY1",
      categoryProperty: OVERSEAS_INVEST,
      signAmountStr: "12,000.50万",
      currentUnit: "万美元",
      term: "12个月",
      performanceDate: "2026-03-05 10:00:00",
      signAmount: 3_600_000,
    },
  ],
  ["-预约单号：--投资金额(万元)-签约日期", { categoryProperty: INSURE, term: "终身" }],
  ["-预约单号：--投资金额(万元)-投资期限-签约日期", { categoryProperty: TRUST_PLAN, valueDate: "2026-03-06" }],
  [
    "-预约单号：--投资金额(万元)-投资期限-签约日期起息日2026-03-06到期日-期待回报（元）520.50",
    { categoryProperty: P2P, valueDate: "2026-03-06", repayPlanStatus: 1, expectedReturn: 520.5 },
  ],
])("shows %s", (text, investment) => {
  expect(renderText(investment)).toBe(text);
});

it("is grey if `isOver` is true, 1 or '1', and shows the current record", () => {
  // The string "0" is truthy, so this fails if the card tests isOver for truthiness instead of
  // comparing its number with 1.
  const { container, rerender } = render(<Invest data={{ id: 1 }} isOver="0" style={{}} />);
  const isGrey = () => container.querySelector("header")!.dataset.grey === "true";
  expect(isGrey()).toBe(false);
  for (const isOver of [1, "1", true]) {
    rerender(<Invest data={{ id: 1, productName: "稳盈" }} isOver={isOver} style={{}} />);
    expect(isGrey()).toBe(true);
  }
  expect(container.textContent).toMatch(/^稳盈/);
});

it("shows the customer, and dials the number if there is one", () => {
  const call = vi.fn<(text: string) => void>();
  expect(render(<RecordInvest callMobile={call} />).queryByRole("button")).toBeNull();
  // The queries of render search the whole document body, so the first card is removed before the
  // second is drawn.
  cleanup();
  const data = { id: 1, customerName: "王建国", mobile: "13800201001", categoryProperty: INSURE };
  const { getByRole, container } = render(<RecordInvest data={data} callMobile={call} />);
  // An insurance has no further facts, so the text can end with the phone number.
  expect(container.textContent).toMatch(/签约日期客户姓名王建国联系方式13800201001$/);
  fireEvent.click(getByRole("button", { name: "13800201001" }));
  expect(call.mock.calls).toEqual([["13800201001"]]);
});
