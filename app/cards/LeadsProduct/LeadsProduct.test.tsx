/*
 * Checks the two faces of LeadsProduct: the button that stands in for an empty list, and the
 * services with the key that a press reports.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { ChosenService } from "@/net/records/ChosenService";
import type { PressedService } from "../RelatedProduct/RelatedServices";
import { LeadsProduct } from "./LeadsProduct";

it("offers to add services if there are none", () => {
  const onAdd = vi.fn<() => void>();
  render(<LeadsProduct product={[]} onAdd={onAdd} onShow={() => {}} />);
  fireEvent.click(dom.getByRole("button", { name: /添加推荐服务/ }));
  // The empty argument list matters: `onAdd` must not receive the press event.
  expect(onAdd).toHaveBeenCalledExactlyOnceWith();
});

it("identifies a pressed service by its index among all entries", () => {
  const onShow = vi.fn<(service: PressedService) => void>();
  // The three entries in the middle have an unknown realm, no entity and no entry at all. They
  // yield no button but keep their places, so the last service reports 4 and not 1.
  const product = [
    { entry: { realm: "PRODUCT", entity: { id: 1, name: "稳盈" } } },
    { entry: { realm: "ACTIVITY", entity: { no: "HD1", name: "沙龙" } } },
    { entry: { realm: "LM" } },
    {},
    { entry: { realm: "INS", entity: { productId: 3, productName: "康佑" } } },
  ] as ChosenService[];
  const { container } = render(<LeadsProduct product={product} onAdd={() => {}} onShow={onShow} />);
  expect(container.textContent).not.toContain("推荐");
  for (const button of dom.getAllByRole("button")) fireEvent.click(button);
  expect(onShow.mock.calls.map(([{ type, itemKey }]) => [type, itemKey])).toEqual([
    ["KRO", 0],
    ["INS", 4],
  ]);
});
