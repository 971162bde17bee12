import { expect, it } from "vitest";
import { codeTarget, flipped, posterOption, readPosterSet } from "./posterOptions";

it.each([
  [undefined, 0],
  ["abc", 0],
  ["5", 5],
  [9, 1],
])("reads what the server keeps, %s, as %i", (stored, posterSet) => {
  expect(readPosterSet(stored)).toBe(posterSet);
});

it("turns one part over, and all of them on unless they are", () => {
  expect([flipped(5, posterOption.card), flipped(1, posterOption.detail)]).toEqual([1, 3]);
  expect([3, 7, 0].map((posterSet) => flipped(posterSet, posterOption.all))).toEqual([7, 0, 7]);
});

it.each([
  [6, 1, "product"],
  [6, 0, "card"],
  [2, 0, undefined],
  [1, 1, undefined],
])("leads the code of the options %i, for a product shared by %i, to: %s", (posterSet, advisorShareConfig, target) => {
  expect(codeTarget(posterSet, advisorShareConfig)).toBe(target);
});
