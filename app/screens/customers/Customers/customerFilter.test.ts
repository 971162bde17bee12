/*
 * Checks how pressed tags and typed limits become query values.
 */
import { expect, it } from "vitest";
import { type CustomerFilter, filterQuery, tagSections, withTag } from "./customerFilter";

/**
 * The gap skips the risk levels, which are empty here.
 */
const [certification, , sources] = tagSections([]);
/**
 * Each place is a position in the section's tags, not a value.
 */
const press = (filter: CustomerFilter, section = certification!, ...places: number[]) =>
  places.reduce((chosen, place) => withTag(chosen, section, section.tags[place]!), filter);

// Pressing a tag twice leaves an empty array, which joins to "", whereas an untouched field stays
// undefined.
it.each<[chosen: string, places: number[], authStatus: string | undefined]>([
  ["nothing selected", [], undefined],
  ["verified", [1], "1"],
  ["unverified", [0], "0"],
  ["both", [1, 0], undefined],
  ["deselected again", [1, 1], ""],
])("filters by verification: %s", (_chosen, places, authStatus) => {
  expect(filterQuery(press({}, certification, ...places)).authStatus).toBe(authStatus);
});

it("sends the chosen sources in their own order, and null for none", () => {
  // Pressed fourth, then first, yet sent as 1 and 4.
  const chosen = press({}, sources, 3, 0);
  expect(filterQuery(chosen).sources).toEqual([1, 4]);
  expect(filterQuery(press(chosen, sources, 0, 3)).sources).toBeNull();
});

it("reads the whole number at the start of what was typed", () => {
  expect(filterQuery({ startSignNum: "12abc", endSignNum: "", startSignAmount: "2.5" })).toMatchObject({
    startSignNum: 12,
    endSignNum: null,
    startSignAmount: 2,
    endSignAmount: undefined,
  });
});
