import { expect, it } from "vitest";
import { dayText, dayTitle, weekOf, weekOnPage } from "./dayText";

it("names a day in the phone's time zone, with its year where that isn't this one", () => {
  expect(dayText(new Date(2026, 2, 8, 0, 30))).toBe("2026-03-08");
  expect(dayTitle("2026-03-08", "2026-03-08")).toBe("3月8日 周日 今天");
  expect(dayTitle("2027-01-02", "2026-03-08")).toBe("2027年1月2日 周六");
});

it("finds a day's week, also across the end of a month", () => {
  expect([weekOf("2026-03-07"), weekOf("2026-03-08")]).toEqual(["2026-03-01", "2026-03-08"]);
  // March 2026 begins on a Sunday, so that the last week of February comes first; May begins on a Friday.
  expect(["2026-03-01", "2026-03-31", "2026-05-01", "2026-05-31"].map(weekOnPage)).toEqual([1, 5, 0, 5]);
});
