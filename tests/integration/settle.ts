import { setTimeout as pause } from "node:timers/promises";
import { vi } from "vitest";
import { hasShortTimers } from "./clock";

/** How many times in a row there must be nothing to wait for. */
const LOOKS = 3;
const PAUSE_MS = 4;
/** Ends the wait for timers that start each other again and again. */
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

/** Waits until the app has nothing left to do: no code to load, no reply on its way, no short timer. */
export async function settle(): Promise<void> {
  let end = Date.now() + MAX_TIMER_MS;
  for (let quiet = 0; quiet < LOOKS;) {
    await vi.dynamicImportSettled();
    await pause(PAUSE_MS);
    if (openRequests > 0) end = Date.now() + MAX_TIMER_MS;
    const isBusy = openRequests > 0 || (hasShortTimers() && Date.now() < end);
    quiet = isBusy ? 0 : quiet + 1;
  }
}
