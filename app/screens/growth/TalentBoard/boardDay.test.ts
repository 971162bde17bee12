/*
 * Checks the day chosen from the parameters, including the fallback to today for values that
 * aren't dates.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { boardDay, type BoardDayParams } from "./boardDay";

// One minute before midnight in China, when time zones further east already have 9 March.
beforeEach(() => void vi.useFakeTimers({ now: new Date("2026-03-08T23:59:00+08:00") }));

it.each<[BoardDayParams, string]>([
  [{}, "2026-03-08"],
  [{ time: "2026-03-01" }, "2026-03-01"],
  [{ time: "2026-03-01T09:30:00" }, "2026-03-01"],
  [{ data: { time: "2026-03-02" } }, "2026-03-02"],
  [{ data: { time: "yesterday" } }, "2026-03-08"],
  [{ data: { time: 5 } }, "2026-03-08"],
])("for the parameters %j, returns %s", (params, day) => {
  expect(boardDay(params)).toBe(day);
});
