import type { Page } from "playwright-core";

export interface MeasuredFrames {
  /** How long each frame kept the page busy, including layout and painting, in milliseconds. */
  frames: number[];
  /** The largest number of rows in the document. */
  mostRows: number;
}

declare const measured: MeasuredFrames;

/** Scrolls quickly through a list of 10,000 rows. */
export async function scrollList(page: Page, address: string): Promise<MeasuredFrames> {
  await page.goto(`${address}/tests/bench/list.html`);
  await page.getByText("客户 1", { exact: true }).waitFor();
  return flick(page);
}

/** Scrolls quickly down, and about half of the way back. */
export async function flick(page: Page): Promise<MeasuredFrames> {
  await page.evaluate(watchFrames);
  const session = await page.context().newCDPSession(page);
  for (const yDistance of [-15_000, 8_000]) {
    await session.send("Input.synthesizeScrollGesture", { x: 180, y: 330, yDistance, speed: 5_000, gestureSourceType: "mouse" });
  }
  await session.detach();
  return page.evaluate(() => measured);
}

/** Runs in the page. */
export function watchFrames(): void {
  const record: MeasuredFrames = { frames: [], mostRows: 0 };
  const { port1, port2 } = new MessageChannel();
  port1.addEventListener("message", ({ data: start }: MessageEvent<number>) => record.frames.push(performance.now() - start));
  port1.start();
  const look = (start: number) => {
    record.mostRows = Math.max(record.mostRows, document.querySelectorAll("article").length);
    port2.postMessage(start);
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(window, { measured: record });
}
