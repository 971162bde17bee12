import type { Page, Request } from "playwright-core";

const QUIET_MS = 150;
/** A film that goes on loading, or a page that keeps a line open, must not hold up the rest. */
const LONGEST_MS = 5000;

/** Acts, then waits until all that the page has asked for since has arrived. */
export async function untilQuiet(page: Page, act: () => Promise<void>): Promise<void> {
  const open = new Set<Request>();
  const began = (request: Request) => void open.add(request);
  const ended = (request: Request) => void open.delete(request);
  page.on("request", began).on("requestfinished", ended).on("requestfailed", ended);
  await act();
  const start = Date.now();
  for (let last = start; Date.now() - last < QUIET_MS && Date.now() - start < LONGEST_MS;) {
    if (open.size > 0) last = Date.now();
    await page.waitForTimeout(20);
  }
  page.off("request", began).off("requestfinished", ended).off("requestfailed", ended);
}
