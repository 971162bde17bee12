/*
 * Checks `listOf` with lists and with values that aren't lists, such as null or a text.
 */
import { expect, it } from "vitest";
import { listOf } from "./listOf";

it.each([
  [
    [{ id: 1 }, null, 0, ""],
    [{ id: 1 }, 0, ""],
  ],
  [null, []],
  ["字" as unknown as [], []],
])("brings what can be read of %j", (value, entries) => {
  expect(listOf<unknown>(value)).toEqual(entries);
});
