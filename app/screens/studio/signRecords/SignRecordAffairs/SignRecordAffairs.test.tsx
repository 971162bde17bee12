/*
 * Renders two signed orders whose `customerInfo` is text, one holding JSON and one a plain name,
 * and compares the customer rows and the dialled numbers.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { SignRecordAffairs } from "./SignRecordAffairs";

it("shows the customer of each order, even if `customerInfo` is text, and dials the number if there is one", async () => {
  const productInfo = { name: "海外名校夏令营" };
  vi.spyOn(api, "getMyReservation").mockResolvedValue({
    success: true,
    data: [
      { no: "YY1", productInfo, customerInfo: JSON.stringify({ name: "王建国", mobile: "13800201001" }) },
      { no: "YY2", productInfo, customerInfo: "王建国" },
    ],
  });
  const call = vi.spyOn(SignRecordAffairs.prototype, "call").mockReturnValue();
  await renderAsync(<SignRecordAffairs />);
  // Cutting at 客户姓名 drops the product part of the card, which isn't tested here.
  const ends = dom.getAllByRole("article").map(({ textContent }) => textContent.slice(textContent.indexOf("客户姓名")));
  expect(ends).toEqual(["客户姓名王建国联系方式13800201001", "客户姓名-联系方式-"]);
  // Pressing every button and expecting one call proves that the order without a number dials
  // nothing.
  for (const button of dom.getAllByRole("button")) fireEvent.click(button);
  expect(call.mock.calls).toEqual([["13800201001"]]);
});
