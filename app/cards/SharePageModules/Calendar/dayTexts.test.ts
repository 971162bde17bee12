import { expect, it } from "vitest";
import { dayTexts } from "./dayTexts";

it.each([
  [new Date(2021, 0, 1), "一月·Jan", "01", "星期五·Fri"],
  [new Date(2024, 11, 29, 23, 59), "十二月·Dec", "29", "星期日·Sun"],
])("writes %s like a tear-off calendar", (time, month, day, weekday) => {
  expect(dayTexts(time)).toEqual({ month, day, weekday });
});
