/*
 * Runs on fake timers: a press 599 ms after the first is ignored, and at 600 ms the lock opens for
 * the third.
 */
import { expect, it, vi } from "vitest";
import { callOnceInInterval } from "./callOnceInInterval";

it("accepts only one press within the interval, even from different callers", () => {
  vi.useFakeTimers();
  expect(callOnceInInterval(() => "first")).toBe("first");
  vi.advanceTimersByTime(599);
  expect(callOnceInInterval(() => "second")).toBeUndefined();
  vi.advanceTimersByTime(1);
  expect(callOnceInInterval(() => "third")).toBe("third");
});
