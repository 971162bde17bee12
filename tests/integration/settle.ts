import { setTimeout as pause } from "node:timers/promises";
import { vi } from "vitest";
import { hasShortTimers } from "./clock";

/** The app counts as idle after this many idle checks in a row. */
const IDLE_CHECKS = 3;
const PAUSE_MS = 4;
/** If a pause takes longer, the machine is busy, and the app's own work may be late, too. Such checks don't count, up to a limit. */
const LATE_MS = 15;
const MAX_LATE_CHECKS = 20;
/** The limit for waiting for timers, as some start each other endlessly. */
const MAX_TIMER_MS = 1500;

let openRequests = 0;

/** Makes `settle` wait for a request. */
export async function track<Reply>(request: Promise<Reply>): Promise<Reply> {
  openRequests += 1;
  try {
    return await request;
  } finally {
    openRequests -= 1;
  }
}

/** Waits until the app is idle: no code is loading, no reply is pending and no short timer is running. */
export async function settle(): Promise<void> {
  let end = Date.now() + MAX_TIMER_MS;
  let lateChecks = 0;
  for (let quiet = 0; quiet < IDLE_CHECKS;) {
    await vi.dynamicImportSettled();
    const start = performance.now();
    await pause(PAUSE_MS);
    if (performance.now() - start > LATE_MS && lateChecks < MAX_LATE_CHECKS) {
      lateChecks += 1;
      continue;
    }
    if (openRequests > 0) end = Date.now() + MAX_TIMER_MS;
    const isBusy = openRequests > 0 || (hasShortTimers() && Date.now() < end);
    quiet = isBusy ? 0 : quiet + 1;
  }
}
