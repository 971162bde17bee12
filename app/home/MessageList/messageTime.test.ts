import { expect, it, vi } from "vitest";
import { fullTime, shortTime } from "./messageTime";

it.each([
  ["3-08", "2026-03-08 09:05:00", "09:05", "09:05"],
  ["3-07", "2026-03-07 09:05:00", "3-07", "3-07 09:05"],
  ["3-08", "2025-03-08 09:05:00", "3-08", "3-08 09:05"],
  ["09:05", "2026-03-08 09:05:00", "09:05", "09:05"],
  ["3-07", "", "3-07", "3-07"],
])("for %s and %s, the short form is %s and the full form is %s", (remindDateStr, remindDate, short, full) => {
  vi.useFakeTimers({ now: new Date("2026-03-08T12:00:00+08:00") });
  expect([shortTime({ remindDateStr, remindDate }), fullTime({ remindDateStr, remindDate })]).toEqual([short, full]);
});
