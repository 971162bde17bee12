import type { Page, Request } from "playwright-core";

/** How many times in a row there must be nothing to wait for. On a busy machine each look takes longer, as all else does. */
const LOOKS = 8;
const PAUSE_MS = 20;
/** A film that goes on loading, or a page that keeps a line open, must not hold up the rest. */
const MAX_REQUEST_MS = 5000;
/** Films take seconds to start on a phone, and minutes on a starved machine. */
const TIMEOUT_MS = 120_000;

/**
 * Acts, then waits until all that the page has asked for since has arrived, nothing moves and nothing says that it
 * is busy. Answers false when that takes too long.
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
  while (quiet < LOOKS && Date.now() < end) {
    await page.waitForTimeout(PAUSE_MS);
    quiet = isWaiting() || (await page.evaluate(hasWork)) ? 0 : quiet + 1;
  }
  page.off("request", began).off("requestfinished", ended).off("requestfailed", ended);
  return quiet === LOOKS;
}

/** Runs in the page. */
function hasWork(): boolean {
  return document.querySelector("#frame[data-moving], [aria-busy=true], [aria-label=加载中]") !== null;
}
