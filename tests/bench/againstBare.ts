import type { BrowserContext, Page } from "playwright-core";
import { copyPage } from "./copyPage";

declare const drawAgain: () => Promise<number>;

export const BARE_PAGE = "/tests/bench/index.html";

/** How often the bare page draws its elements for one comparison. A single drawing takes only a few frames. */
const DRAWINGS = 7;

/**
 * Returns the median ratio between two times: of the measured work on a page of the app, and of `bareWork` on a page where React alone
 * draws the same elements. By default, this is the drawing itself. Both are measured in turn, so that other programs slow down both.
 */
export async function againstBare(
  page: Page,
  pairs: number,
  work: () => Promise<number>,
  bareWork: (bare: Page) => Promise<number> = draw,
): Promise<number> {
  const bare = await slowPage(page.context());
  const ratios: number[] = [];
  for (let pair = 0; pair < pairs; pair++) {
    const time = await work();
    await page.evaluate(copyPage);
    await bare.goto(new URL(BARE_PAGE, page.url()).href);
    ratios.push(time / (await bareWork(bare)));
  }
  await bare.close();
  return median(ratios);
}

async function draw(bare: Page): Promise<number> {
  const times: number[] = [];
  for (let drawing = 0; drawing < DRAWINGS; drawing++) times.push(await bare.evaluate(() => drawAgain()));
  return median(times);
}

/** Opens a page that runs four times slower than usual, about as on a cheap phone. */
export async function slowPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  return page;
}

export const median = (values: number[]) => quantile(values, 0.5);

/** Returns the value below which this part of all values lies. */
export const quantile = (values: number[], part: number) => values.toSorted((one, other) => one - other)[Math.floor(values.length * part)]!;
