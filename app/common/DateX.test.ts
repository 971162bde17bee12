/*
 * Checks how texts become local times, how patterns are filled in, and how the setters carry over.
 * Months count from 0 in the constructor but from 1 in `setMonth` and `$parse`.
 */
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { DateX } from "./DateX";

describe("DateX", () => {
  it.each([
    [undefined, "2021-03-05 09:04:07"],
    ["YYYY年M月D日", "2021年3月5日"],
    ["YYYY/MM/DD", "2021/03/05"],
    ["hh:mm h", "09:04 9"],
    ["HH:mm:ss.S", "21:04:07.008"],
    ["YY", "YY"],
    ["DD Day", "05 5ay"],
  ])("formats with %j", (pattern, text) => {
    // Hour 21 tells the clocks apart: `hh` gives 09, `HH` gives 21. In "DD Day", `DD` is replaced
    // first, and then the single `D` of "Day" becomes 5.
    expect(new DateX(2021, 2, 5, pattern ? 21 : 9, 4, 7, 8).format(pattern)).toBe(text);
  });

  it("shows midnight as 12 on the 12-hour clock", () => {
    expect(new DateX(2021, 2, 5).format("hh:mm")).toBe("12:00");
  });

  it.each(["2020-01-10T12:30:45.999", "2020-01-10 12:30:45", "2020-01-10T12:30:45.000+0000"])("reads %s as local time", (text) => {
    expect(new DateX(text).$timestamp).toBe(new Date(2020, 0, 10, 12, 30, 45).getTime());
  });

  // JavaScript alone reads "2026-12-17" as midnight UTC, which is still 16 December in New York.
  it.each(["America/New_York", "Asia/Shanghai"])("reads a day without a time as midnight in %s, and a month as its first day", (zone) => {
    vi.stubEnv("TZ", zone);
    onTestFinished(() => void vi.unstubAllEnvs());
    expect(new DateX("2026-12-17").format()).toBe("2026-12-17 00:00:00");
    expect(new DateX("2026-12").format()).toBe("2026-12-01 00:00:00");
  });

  it("continues in the next month or year if a value is too large, and updates its parts", () => {
    const date = new DateX(2020, 0, 31);
    expect(date.setMonth(13).format("YYYY-MM-DD")).toBe("2021-01-31");
    // Day 10 comes first, because 31 January would already spill into May when the month is set to
    // 4. At the end, 31 April 2019 becomes Wednesday, 1 May.
    expect(date.setDay(10).setMonth(4).setYear(2019).setDay(31).$parse).toMatchObject({ fullYear: 2019, month: 5, date: 1, day: 3 });
    expect(date.$timestamp).toBe(new Date(2019, 4, 1).getTime());
  });
});
