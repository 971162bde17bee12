import { expect, it, onTestFinished, vi } from "vitest";
import { autoYMDhm, convertDate, isToday } from "./displayText";
import { chinaDay, formatServerTime, parseServerTime } from "./serverTime";

const zones = ["Asia/Shanghai", "Asia/Tokyo", "America/New_York"];

function phoneIn(zone: string): void {
  vi.stubEnv("TZ", zone);
  onTestFinished(() => void vi.unstubAllEnvs());
  vi.useFakeTimers({ now: new Date("2026-03-08T00:10:00+08:00") });
}

it.each(zones)("reads and writes China's time on a phone in %s", (zone) => {
  phoneIn(zone);
  for (const text of ["2026-03-08 15:00:00", "2026-03-08T15:00:00.000", "2026-03-08 15:00"])
    expect(parseServerTime(text)).toEqual(new Date("2026-03-08T07:00:00Z"));
  expect(parseServerTime(5)).toEqual(new Date(5));
  expect([undefined, null, "null"].map((time) => parseServerTime(time).getTime())).toEqual([NaN, NaN, NaN]);
  expect(formatServerTime(new Date("2026-03-08T07:00:00Z"))).toBe("2026-03-08 15:00:00");
  // This date is in China's summer time.
  expect(chinaDay(Date.parse("1988-06-30T15:00:00Z"))).toBe("1988-07-01");
});

it.each(zones)("calculates the age of a server's time on a phone in %s, and shows the time unchanged", (zone) => {
  phoneIn(zone);
  const [before, after] = ["2026-03-07 23:55:00", "2026-03-08 00:05:00"];
  expect([before, after].map((time) => convertDate(time, "cnhhmm"))).toEqual(["15分钟前", "5分钟前"]);
  expect([before, after].map(isToday)).toEqual([false, true]);
  expect([before, after].map(autoYMDhm)).toEqual(["03-07 23:55", "00:05"]);
});
