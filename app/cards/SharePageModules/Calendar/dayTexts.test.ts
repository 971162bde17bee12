/*
 * Checks the names in both languages, and that the day keeps its leading zero.
 */
import { expect, it } from "vitest";
import { dayTexts } from "./dayTexts";

it.each([
  ["2021-01-01", "一月·Jan", "01", "星期五·Fri"],
  ["2024-12-29", "十二月·Dec", "29", "星期日·Sun"],
])("formats %s like a tear-off calendar", (date, month, day, weekday) => {
  expect(dayTexts(date)).toEqual({ month, day, weekday });
});
