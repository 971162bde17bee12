/*
 * Fixes the clock at 20:00 on 12 May 2026 and checks the text for today, for earlier days and for
 * no time.
 */
import { expect, it, vi } from "vitest";
import { timeText } from "./timeText";

it.each([
  [new Date(2026, 4, 12, 9, 5), "09:05"],
  [new Date(2026, 4, 11, 23, 59), "2026.05.11"],
  [new Date(2025, 4, 12, 9, 5), "2025.05.12"],
  [undefined, ""],
])("shows %s as %s", (time, text) => {
  vi.useFakeTimers({ now: new Date(2026, 4, 12, 20) });
  expect(timeText(time?.getTime())).toBe(text);
});
