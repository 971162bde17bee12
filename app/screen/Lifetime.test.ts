/*
 * Checks the timers and subscriptions of `Lifetime` on a fake clock, counting how often each
 * callback runs.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { Lifetime } from "./Lifetime";

beforeEach(() => void vi.useFakeTimers());

const spy = () => vi.fn<() => void>();

it("runs timers that are due, but none that was cancelled or that is due after the end", () => {
  const lifetime = new Lifetime();
  const [due, cancelled, late] = [spy(), spy(), spy()];
  lifetime.later(100, due);
  // Calls the returned function right away, which cancels the timer.
  lifetime.later(100, cancelled)();
  lifetime.later(200, late);
  vi.advanceTimersByTime(150);
  lifetime.end();
  // After the end, `later` still sets a timer but clears it at once, so even a delay of 0 runs
  // nothing.
  lifetime.later(0, late);
  vi.advanceTimersByTime(1000);
  expect([due, cancelled, late].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
});

it("stops each subscription once: earlier, at the end, or at once if it is added after the end", () => {
  const lifetime = new Lifetime();
  const [early, open, tooLate] = [spy(), spy(), spy()];
  const stop = lifetime.onUnmount(early);
  lifetime.onUnmount(open);
  stop();
  expect([early, open].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  lifetime.end();
  // The first `end` has emptied the set, so nothing is stopped twice.
  lifetime.end();
  lifetime.onUnmount(tooLate)();
  stop();
  expect([early, open, tooLate].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});
