/*
 * Checks how many disclosures are shown, when the button for more appears, and what the presses
 * pass on.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { ProductDisclosure } from "@/net/records/ProductDisclosure";
import { Disclosure } from "./Disclosure";

/**
 * The product has kind 4 and its entries kind 1, so a mix-up of the two would be noticed.
 */
const withEntries = (count: number): ProductDisclosure => ({
  productId: "NP1",
  productName: "启航",
  firstProperty: 4,
  disclosures: Array.from({ length: count }, (_, index) => ({ id: index, introduction: `公告${index}`, firstProperty: 1 })),
});

// Three entries still fit without the button, and the fourth brings it up, unless `showMoreButton`
// is false.
it.each([
  [0, true, 0, false],
  [3, true, 3, false],
  [4, true, 3, true],
  [4, false, 4, false],
])("with %i entries and showMoreButton %s, it shows %i", (count, showMoreButton, shown, hasMore) => {
  render(<Disclosure data={withEntries(count)} showMoreButton={showMoreButton} />);
  expect(dom.queryAllByText(/公告/)).toHaveLength(shown);
  expect(dom.queryByText("查看更多") !== null).toBe(hasMore);
});

it("passes the product's kind to the list of investors, and the entry's kind to the entry", () => {
  const [onPress, onLookInvestorPress] = [vi.fn<(...args: unknown[]) => void>(), vi.fn<(...args: unknown[]) => void>()];
  render(<Disclosure data={withEntries(1)} onPress={onPress} onLookInvestorPress={onLookInvestorPress} />);
  fireEvent.click(dom.getByText("查看投资人"));
  fireEvent.click(dom.getByText(/公告0/));
  // The first entry has the id 0, which must arrive like any other id.
  expect([onLookInvestorPress.mock.calls, onPress.mock.calls]).toEqual([[["NP1", 4]], [[0, 1]]]);
});
