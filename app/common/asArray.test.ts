/*
 * Missing entries go, falsy ones such as 0 and "" stay, and a bare string counts as no list.
 */
import { expect, it } from "vitest";
import { asArray } from "./asArray";

it.each([
  [
    [{ id: 1 }, null, 0, ""],
    [{ id: 1 }, 0, ""],
  ],
  [null, []],
  ["字" as unknown as [], []],
])("returns the entries of %j", (value, entries) => {
  expect(asArray<unknown>(value)).toEqual(entries);
});
