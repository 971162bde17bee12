import type { Page } from "playwright-core";

interface MeasuredSwipes {
  /** The duration of each frame in which the pages moved, in milliseconds. */
  frames: number[];
  /** The number of these frames in which the underline of the tabs didn't move. */
  behind: number;
}

declare const measured: MeasuredSwipes;

/** Swipes through tab pages with long lists, to the last one and back. */
export async function swipeTabs(page: Page, address: string): Promise<MeasuredSwipes> {
  await page.goto(`${address}/tests/bench/tabs.html`);
  await page.getByText("客户 1", { exact: true }).first().waitFor();
  await page.evaluate(watchPages);
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: { x: number; y: number }[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  for (const { from, to, tab } of swipes) {
    await touch("touchStart", { x: from, y: 330 });
    for (let step = 1; step <= STEPS; step++) await touch("touchMove", { x: from + ((to - from) * step) / STEPS, y: 330 });
    await touch("touchEnd");
    await page.getByRole("tab", { name: tab, selected: true }).waitFor();
  }
  await session.detach();
  return page.evaluate(() => measured);
}

const STEPS = 40;
const swipes = [
  { from: 340, to: 40, tab: "已签约" },
  { from: 340, to: 40, tab: "已取消" },
  { from: 40, to: 340, tab: "已签约" },
  { from: 40, to: 340, tab: "全部" },
];

/** Runs in the page. The duration of a frame is the time from its start until the page has finished drawing it. */
function watchPages(): void {
  const record: MeasuredSwipes = { frames: [], behind: 0 };
  const { port1, port2 } = new MessageChannel();
  port1.addEventListener("message", ({ data: start }: MessageEvent<number>) => record.frames.push(performance.now() - start));
  port1.start();
  const pages = document.querySelector("[role=tabpanel]")!.parentElement!;
  const underline = document.querySelector<HTMLElement>("[role=tablist] i")!;
  let before = { left: pages.scrollLeft, place: underline.style.cssText };
  const look = (start: number) => {
    const now = { left: pages.scrollLeft, place: underline.style.cssText };
    if (now.left !== before.left) {
      port2.postMessage(start);
      if (now.place === before.place) record.behind++;
    }
    before = now;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(window, { measured: record });
}
