import type { Page, Request } from "playwright-core";

const QUIET_MS = 150;
/** A film that goes on loading, or a page that keeps a line open, must not hold up the rest. */
const LONGEST_REQUEST_MS = 5000;
const LONGEST_MS = 30_000;

/**
 * Acts, then waits until all that the page has asked for since has arrived, nothing moves and nothing says that it
 * is busy. Answers false when that takes too long.
 */
export async function untilRest(page: Page, act: () => Promise<void>): Promise<boolean> {
  const open = new Map<Request, number>();
  const began = (request: Request) => void open.set(request, Date.now());
  const ended = (request: Request) => void open.delete(request);
  const isBusy = async () => {
    for (const [request, start] of open) if (Date.now() - start > LONGEST_REQUEST_MS) open.delete(request);
    return open.size > 0 || page.evaluate(hasWork);
  };

  page.on("request", began).on("requestfinished", ended).on("requestfailed", ended);
  await act();
  const start = Date.now();
  let last = start;
  while (Date.now() - last < QUIET_MS && Date.now() - start < LONGEST_MS) {
    await page.waitForTimeout(20);
    if (await isBusy()) last = Date.now();
  }
  page.off("request", began).off("requestfinished", ended).off("requestfailed", ended);
  return Date.now() - last >= QUIET_MS;
}

/** Runs in the page. */
function hasWork(): boolean {
  return document.querySelector("#frame[data-moving], [aria-busy=true], [aria-label=加载中]") !== null;
}
