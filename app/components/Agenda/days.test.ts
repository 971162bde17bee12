import { expect, it } from "vitest";
import { dayTitle, startOfWeek, weekRowOnPage } from "./days";

it("writes the year only if it isn't the current one", () => {
  expect(dayTitle("2026-03-08", "2026-03-08")).toBe("3月8日 周日 今天");
  expect(dayTitle("2027-01-02", "2026-03-08")).toBe("2027年1月2日 周六");
});

it("finds the week of a day, also across the end of a month", () => {
  expect([startOfWeek("2026-03-07"), startOfWeek("2026-03-08")]).toEqual(["2026-03-01", "2026-03-08"]);
  // March 2026 begins on a Sunday, so its page starts with the last week of February. May begins on a Friday.
  expect(["2026-03-01", "2026-03-31", "2026-05-01", "2026-05-31"].map(weekRowOnPage)).toEqual([1, 5, 0, 5]);
});
