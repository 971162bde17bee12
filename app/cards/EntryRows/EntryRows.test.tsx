/*
 * Checks the insurance row together with its panel: which callback a press reaches, and how the
 * texts differ between the two sources of insurances.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { InsuranceEntryRow } from "./InsuranceEntryRow";

it("distinguishes a press on the pencil from one on the row, and insurances of the insurance service from the platform's own", () => {
  const [onEdit, onShow] = [vi.fn<() => void>(), vi.fn<() => void>()];
  // The empty `productReview` makes the row fall back to `productLight`, and 680 is shown as
  // "680.00".
  const entity = { id: 1, name: "安心", productReview: "", productLight: "免告知", minAmount: 680 };
  const { container, rerender } = render(
    <InsuranceEntryRow product={{ entry: { realm: "PRODUCT", entity } }} onEdit={onEdit} onShow={onShow} />,
  );
  expect(container.textContent).toBe("安心免告知680.00元");
  fireEvent.click(dom.getByRole("button", { name: "更换推荐服务" }));
  // `[[]]` stands for one call without arguments: the panel must not pass the press event on to
  // its callbacks.
  expect([onEdit.mock.calls, onShow.mock.calls]).toEqual([[[]], []]);
  fireEvent.click(dom.getByRole("button", { name: "安心" }));
  expect([onEdit.mock.calls, onShow.mock.calls]).toEqual([[[]], [[]]]);

  // The premium from the insurance service is shown as it arrives, so "6800" gets no decimals.
  const insurance = { productId: 3, productName: "康佑", referencePremium: "6800" };
  rerender(<InsuranceEntryRow product={{ entry: { realm: "INS", entity: insurance } }} onEdit={onEdit} onShow={onShow} />);
  expect(container.textContent).toBe("康佑6800元");
});
