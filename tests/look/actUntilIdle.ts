import type { Page, Request } from "playwright-core";

/** The page counts as idle after this many idle checks in a row. Unlike a fixed time, they take longer on a busy machine. */
const IDLE_CHECKS = 8;
const PAUSE_MS = 20;
/** The limit for waiting for a request, because videos and open connections may load endlessly. */
const MAX_REQUEST_MS = 5000;
/** The time limit for an action. On a busy machine, a video can take minutes to start. */
const TIMEOUT_MS = 120_000;

/**
 * Calls `act`, then waits until the page's new requests have ended, and no animation or loading view is left. Returns false if that
 * takes too long.
 */
export async function actUntilIdle(page: Page, act: () => Promise<void>): Promise<boolean> {
  const open = new Map<Request, number>();
  const began = (request: Request) => void open.set(request, Date.now());
  const ended = (request: Request) => void open.delete(request);
  const isWaiting = () => [...open.values()].some((start) => Date.now() - start < MAX_REQUEST_MS);

  page.on("request", began).on("requestfinished", ended).on("requestfailed", ended);
  await act();
  const end = Date.now() + TIMEOUT_MS;
  let quiet = 0;
  while (quiet < IDLE_CHECKS && Date.now() < end) {
    await page.waitForTimeout(PAUSE_MS);
    quiet = isWaiting() || (await page.evaluate(hasWork)) ? 0 : quiet + 1;
  }
  page.off("request", began).off("requestfinished", ended).off("requestfailed", ended);
  return quiet === IDLE_CHECKS;
}

/** Runs in the page. */
function hasWork(): boolean {
  return document.querySelector("#frame[data-moving], [aria-busy=true], [aria-label=加载中]") !== null;
}
