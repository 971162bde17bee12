/*
 * Checks the date arithmetic of periods: which days get a label, where a period ends, and which
 * picked dates are refused. The clock is faked where today matters, and time zones are switched to
 * show that the days follow China while midnights follow the phone.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { customPeriod, validatePeriod, periodText, periodUntilToday, tickDays } from "./period";

// For 7 days, the first step is 7/3 rounded down to 2, the next 5/2 rounded down to 2, and the
// last takes the remaining 3: 0, 2, 4, 7.
it.each([
  [0, [0]],
  [1, [0, 1]],
  [2, [0, 1, 2]],
  [3, [0, 1, 2, 3]],
  [4, [0, 1, 2, 4]],
  [5, [0, 1, 3, 5]],
  [7, [0, 2, 4, 7]],
  [8, [0, 2, 5, 8]],
  [14, [0, 4, 9, 14]],
  [30, [0, 10, 20, 30]],
  [365, [0, 121, 243, 365]],
])("labels up to four days of a period of %i days", (length, ticks) => {
  expect(tickDays(length)).toEqual(ticks);
});

/**
 * The Swedish locale prints year, month, day and time in local time, so a day that isn't stored as
 * local midnight would show.
 */
const days = (times: number[]) => times.map((time) => new Date(time).toLocaleString("sv"));

it.each(["Asia/Shanghai", "Asia/Tokyo", "America/New_York"])("ends a period with today in China's time zone on a phone in %s", (zone) => {
  vi.stubEnv("TZ", zone);
  onTestFinished(() => void vi.unstubAllEnvs());
  // In New York it is still 11:10 on March 7, yet the period must end on March 8.
  vi.useFakeTimers({ now: new Date("2026-03-08T00:10:00+08:00") });
  const week = periodUntilToday("week");
  expect(days(week.ticks)).toEqual(["2026-03-01 00:00:00", "2026-03-03 00:00:00", "2026-03-05 00:00:00", "2026-03-08 00:00:00"]);
  expect([week.start, week.end]).toEqual([week.ticks[0], week.ticks[3]]);
  expect(days([periodUntilToday("month").start])).toEqual(["2026-02-06 00:00:00"]);
});

it("uses the days that were picked", () => {
  const january = customPeriod(new Date(2020, 0, 1), new Date(2020, 0, 31));
  expect(periodText(january)).toBe("2020.01.01-2020.01.31");
  expect(days(january.ticks).map((day) => day.slice(5, 10))).toEqual(["01-01", "01-11", "01-21", "01-31"]);
});

// The numbers are days of March 2026, and today is the 8th.
it.each([
  { name: "only today", start: 8, end: 8, fault: undefined },
  { name: "a start after the end", start: 7, end: 6, fault: "结束时间不能早于开始时间" },
  { name: "tomorrow as the end", start: 8, end: 9, fault: "结束时间不能晚于当前时间" },
])("validates $name", ({ start, end, fault }) => {
  vi.useFakeTimers({ now: new Date(2026, 2, 8, 9) });
  expect(validatePeriod(new Date(2026, 2, start), new Date(2026, 2, end))).toBe(fault);
});
