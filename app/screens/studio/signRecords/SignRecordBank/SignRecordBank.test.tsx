/*
 * Lists three bank records and checks the text of their rows, then presses the first and inspects
 * the target it opens.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { SignRecordBank } from "./SignRecordBank";

it("shows amounts with two decimals, and opens the customer of a row", async () => {
  // The amounts cover a number, numeric text and a missing value; the second record also lacks a
  // name.
  const records = [
    { customerId: 1001, customerName: "王建国", investAmount: 1234.5 },
    { customerId: 1002, investAmount: "80000" },
    { customerId: 1003, customerName: "陈静" },
  ];
  vi.spyOn(api, "getBankSignRecord").mockResolvedValue({ success: true, data: records });
  const open = vi.spyOn(SignRecordBank.prototype, "openTarget").mockReturnValue();
  await renderAsync(<SignRecordBank />);
  const rows = dom.getAllByRole("button", { name: /持仓金额/ });
  expect(rows.map(({ textContent }) => textContent)).toEqual(["王建国1234.50元持仓金额", "-80000.00元持仓金额", "陈静-持仓金额"]);
  fireEvent.click(rows[0]!);
  // The row's `customerId` must come out as the investor's `id`.
  expect(open.mock.lastCall![0]).toMatchObject({ props: { title: "客户信息", investor: { id: 1001 } } });
});
