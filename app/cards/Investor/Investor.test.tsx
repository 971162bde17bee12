/*
 * Checks the joined text of the customer row, and that a press passes on the record of the latest
 * render.
 */
import { fireEvent, render } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { Customer } from "@/net/records/Customer";
import { Investor } from "./Investor";

// 1.23456 is rounded to 1.2346, while 100 gets no trailing zeros. The verified tag appears for
// status 2 but not for 1.
it.each<[text: string, customer: Partial<Customer>]>([
  ["王建国已实名平衡型3投资笔数（笔）1.2346投资金额（万元）", { authStatus: 2, riskName: "平衡型", signNum: 3, signAmount: 1.23456 }],
  ["王建国未评测0投资笔数（笔）100投资金额（万元）", { authStatus: 1, signAmount: 100 }],
  [
    "未实名未评测0投资笔数（笔）0投资金额（万元）最近沟通 2026-03-08 15:30创建时间 2025-11-20",
    { name: "", lastCommunicationTime: "2026-03-08 15:30:00", createTime: "2025-11-20 09:12:00" },
  ],
])("shows %s", (text, customer) => {
  expect(render(<Investor data={{ id: 1, name: "王建国", ...customer }} />).container.textContent).toBe(text);
});

it("shows the current record, and opens it", () => {
  const onPress = vi.fn<(customer: Customer) => void>();
  const before = { id: 1, name: "王建国" };
  const { rerender, getByRole } = render(<Investor data={before} onPress={onPress} />);
  // A new object with another name, so that a handler still holding the first record would fail
  // the test.
  const now = { ...before, name: "王建军" };
  rerender(<Investor data={now} onPress={onPress} />);
  fireEvent.click(getByRole("button", { name: /王建军/ }));
  expect(onPress.mock.calls).toEqual([[now]]);
});
