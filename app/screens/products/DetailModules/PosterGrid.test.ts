/*
 * Checks the number of columns, including the exception for four.
 */
import { expect, it } from "vitest";
import { columnsFor } from "./PosterGrid";

it("shows three posters in a row, but four as two by two", () => {
  expect([1, 2, 3, 4, 5, 7].map(columnsFor)).toEqual([1, 2, 3, 2, 3, 3]);
});
