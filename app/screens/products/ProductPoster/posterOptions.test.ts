import { expect, it } from "vitest";
import { codeTarget, posterOption, readPosterSet, withOption } from "./posterOptions";

it.each([
  [undefined, 0],
  ["abc", 0],
  ["5", 5],
  [9, 1],
])("reads the stored options %s as %i", (stored, posterSet) => {
  expect(readPosterSet(stored)).toBe(posterSet);
});

it("changes one option, or all of them", () => {
  expect([withOption(5, posterOption.card, false), withOption(1, posterOption.detail, true)]).toEqual([1, 3]);
  expect([withOption(3, posterOption.all, true), withOption(7, posterOption.all, false)]).toEqual([7, 0]);
});

it.each([
  [6, 1, "product"],
  [6, 0, "card"],
  [2, 0, undefined],
  [1, 1, undefined],
])("chooses the code for the options %i and the product's advisorShareConfig %i: %s", (posterSet, advisorShareConfig, target) => {
  expect(codeTarget(posterSet, advisorShareConfig)).toBe(target);
});
