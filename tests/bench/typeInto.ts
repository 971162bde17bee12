import type { Page } from "playwright-core";

declare const measured: { rowsDrawn: number; waits: number[] };

const TEXT = "Haian Wealth Steady Income 180 days, third issue";

/**
 * Types into a field of a page that counts its rendered rows. Returns the average number of rows rendered for a key, and the time from
 * each key press until its letter was drawn and the page was idle again, in milliseconds.
 */
export async function typeInto(page: Page, address: string, field: string): Promise<{ rowsForKey: number; waits: number[] }> {
  await page.goto(address);
  await page.getByLabel(field, { exact: true }).tap();
  await page.evaluate(watchKeys);
  await page.keyboard.type(TEXT, { delay: 40 });
  const { rowsDrawn, waits } = await page.evaluate(() => measured);
  return { rowsForKey: rowsDrawn / TEXT.length, waits };
}

/** Runs in the page. Measures the time from each key press until the page is idle again. */
function watchKeys(): void {
  const waits: number[] = [];
  const { port1, port2 } = new MessageChannel();
  port1.addEventListener("message", ({ data: pressed }: MessageEvent<number>) => waits.push(performance.now() - pressed));
  port1.start();
  addEventListener("keydown", ({ timeStamp }) => requestAnimationFrame(() => port2.postMessage(timeStamp)), true);
  Object.assign(measured, { rowsDrawn: 0, waits });
}
