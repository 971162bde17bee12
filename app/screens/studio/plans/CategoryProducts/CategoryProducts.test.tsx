import { render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { fakeNavigator, press } from "@tests/support/screens";
import type { DraftProduct } from "../draft/PlanDraft";
import { CategoryProducts } from "./CategoryProducts";

it("puts new products first, and drops the amount of a product that is removed and selected again", async () => {
  const rows = ["甲", "乙", "丙", "丁"].map((name, index) => ({ id: index + 1, name, minAmount: 10, currencyUnit: "万元" }));
  const load = vi.spyOn(api, "getProductList").mockResolvedValue({ success: true, data: rows });
  const onConfirm = vi.fn<(products: DraftProduct[]) => void>();
  const products = rows.slice(0, 2).map(({ id, name }) => ({ productId: String(id), name, amount: 100 }));
  render(<CategoryProducts navigator={fakeNavigator()} categoryId={-1} products={products} onConfirm={onConfirm} />);
  await dom.findByText("甲");
  expect(load.mock.lastCall![0]).not.toHaveProperty("categoryId");
  expect(dom.getAllByRole("checkbox", { checked: true }).map(({ textContent }) => textContent[0])).toEqual(["甲", "乙"]);
  const tick = (name: string) => press(new RegExp(name), "checkbox");
  for (const name of ["丁", "乙", "丙", "乙", "丁", "丁"]) await tick(name);
  await press("确定");
  expect(onConfirm.mock.lastCall![0].map(({ productId, amount }) => [productId, amount])).toEqual([
    [3, undefined],
    [2, undefined],
    [4, undefined],
    ["1", 100],
  ]);
});
