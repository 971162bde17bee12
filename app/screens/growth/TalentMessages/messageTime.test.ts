/*
 * Checks the wording of message times against a fixed clock.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { messageTime } from "./messageTime";

// With the clock on 2 January, yesterday belongs to this year and the day before it to the last,
// so both date formats occur.
beforeEach(() => void vi.useFakeTimers({ now: new Date("2027-01-02T08:00:00+08:00"), toFake: ["Date"] }));

it.each([
  ["2027-01-02T09:05:00", "今天 09:05"],
  ["2027-01-01T23:59:59", "昨天 23:59"],
  ["2026-12-31T23:59:59", "2026年12月31日 23:59"],
  ["2027-02-03T10:00:00", "02月03日 10:00"],
  [undefined, undefined],
  ["null", undefined],
])("formats %s as %s", (time, text) => {
  expect(messageTime(time)).toBe(text);
});
