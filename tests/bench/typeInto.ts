import type { Page } from "playwright-core";

declare global {
  /** Counted by the pages with a form and a chat. */
  var rowsDrawn: number;
}

const TEXT = "Haian Wealth Steady Income 180 days, third issue";

/** Types into a field. Returns how long this kept the page busy, in milliseconds, and the average number of rows rendered for a key. */
export async function typeInto(page: Page, field: string): Promise<{ busy: number; rowsForKey: number }> {
  await page.getByLabel(field, { exact: true }).tap();
  await page.evaluate(() => (globalThis.rowsDrawn = 0));
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable");
  const busyTime = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration")!.value * 1000;
  };
  const before = await busyTime();
  await page.keyboard.type(TEXT, { delay: 40 });
  const busy = (await busyTime()) - before;
  await session.detach();
  return { busy, rowsForKey: (await page.evaluate(() => rowsDrawn)) / TEXT.length };
}
