/*
 * Checks that a medal is announced only if the total's tier differs from the one last announced.
 * Totals below 5 or from 99999 on have no tier, so they announce nothing.
 */
import { expect, it } from "vitest";
import { medalFor } from "./medalFor";

it.each<[total: number, rewarded: number | null, title: string | undefined]>([
  [4, null, undefined],
  [5, null, "初有小成"],
  [19, 5, undefined],
  [20, 5, "展业新贵"],
  [57, 23, "展业能手"],
  // The total has decreased.
  [23, 57, "展业新贵"],
  [4, 57, undefined],
  [1000, 999, "最懂客户理财师"],
  [99998, 1000, undefined],
  [99998, null, "最懂客户理财师"],
  [99999, null, undefined],
])("with %i visitors, and %j at the last announcement, announces %s", (total, rewarded, title) => {
  expect(medalFor(total, rewarded)?.title).toBe(title);
});
