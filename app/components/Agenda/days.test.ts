import { expect, it } from "vitest";
import { dayTitle, weekOf, weekOnPage } from "./days";

it("names a day, with its year where that isn't this one", () => {
  expect(dayTitle("2026-03-08", "2026-03-08")).toBe("3月8日 周日 今天");
  expect(dayTitle("2027-01-02", "2026-03-08")).toBe("2027年1月2日 周六");
});

it("finds a day's week, also across the end of a month", () => {
  expect([weekOf("2026-03-07"), weekOf("2026-03-08")]).toEqual(["2026-03-01", "2026-03-08"]);
  // March 2026 begins on a Sunday, so that the last week of February comes first; May begins on a Friday.
  expect(["2026-03-01", "2026-03-31", "2026-05-01", "2026-05-31"].map(weekOnPage)).toEqual([1, 5, 0, 5]);
});
