import { setTimeout as pause } from "node:timers/promises";

/** Timers of at least this length, such as those that end a request or hide a toast, only run in `runLongTimers`. */
const LONG_MS = 1000;

interface LongTimer {
  due: number;
  run: () => void;
}

const longTimers = new Map<number, LongTimer>();
const shortTimers = new Set<unknown>();
let lastId = 0;
let passed = 0;

const { setTimeout: start, clearTimeout: stop } = globalThis;
const now = performance.now.bind(performance);

performance.now = () => now() + passed;

function startTimer(action: (...args: unknown[]) => void, delay = 0, ...args: unknown[]): unknown {
  if (delay >= LONG_MS) {
    // Negative, so that it differs from the ids of the other timers.
    lastId -= 1;
    longTimers.set(lastId, { due: performance.now() + delay, run: () => action(...args) });
    return lastId;
  }
  const timer = start(() => {
    shortTimers.delete(timer);
    action(...args);
  }, delay);
  shortTimers.add(timer);
  return timer;
}

function stopTimer(timer: unknown): void {
  if (longTimers.delete(timer as number)) return;
  shortTimers.delete(timer);
  stop(timer as number);
}

Object.assign(globalThis, { setTimeout: Object.assign(startTimer, start), clearTimeout: stopTimer });

export const hasShortTimers = () => shortTimers.size > 0;

/** Advances the clock without running any timer, so that the next press doesn't count as the second of a double tap. */
export function skipTime(milliseconds: number): void {
  passed += milliseconds;
  for (const timer of longTimers.values()) timer.due += milliseconds;
}

/** Advances the clock, and runs the long timers that are due by then, the earliest first. */
export async function runLongTimers(milliseconds: number): Promise<void> {
  const end = performance.now() + milliseconds;
  const next = () => [...longTimers].filter(([, { due }]) => due <= end).toSorted(([, a], [, b]) => a.due - b.due)[0];
  for (let timer = next(); timer; timer = next()) {
    longTimers.delete(timer[0]);
    passed += Math.max(0, timer[1].due - performance.now());
    timer[1].run();
    // Waits, because the action may start another timer.
    await pause(1);
  }
  passed += Math.max(0, end - performance.now());
}

/** Cancels the long timers that a test has left behind. */
export const clearLongTimers = () => longTimers.clear();
