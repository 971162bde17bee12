import type { Page } from "playwright-core";

declare const shifts: number[];

/** The calls of the built-in home page, in the order of its cards from top to bottom. */
const calls = [
  "passport.message.list",
  "/common/advertisementDetail.json",
  "/api/v4/headline/detail/latest",
  "ie.app.course.index",
  "/api/v2/activity/latest",
  "/advisor/recommendActivity.json",
];

/** The time between two replies. */
const INTERVAL_MS = 1000;

/** Returns the sum of the home page's layout shifts while its replies arrive one after the other. */
export async function homePageShift(page: Page, address: string, order: "down" | "up"): Promise<number> {
  const inOrder = order === "down" ? calls : calls.toReversed();
  for (const [index, name] of inOrder.entries()) {
    await fetch(`${address}/sandbox/answer`, { method: "POST", body: JSON.stringify({ name, delay: (index + 1) * INTERVAL_MS }) });
  }
  await page.addInitScript(watchShifts);
  await page.goto(address);
  await page.getByRole("tab", { name: "首页", selected: true }).waitFor();
  await page.waitForTimeout((calls.length + 2) * INTERVAL_MS);
  return page.evaluate(() => shifts.reduce((sum, value) => sum + value, 0));
}

/** Runs in the page. Records the size of each layout shift. */
function watchShifts(): void {
  const measured: number[] = [];
  Object.assign(window, { shifts: measured });
  const watcher = new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[]) measured.push(entry.value);
  });
  watcher.observe({ type: "layout-shift", buffered: true });
}

/** Opens two tabs. Returns a function that switches between them and returns how long that took, in milliseconds. */
export async function openTabs(page: Page, address: string): Promise<() => Promise<number>> {
  await page.goto(address);
  const names = ["工作室", "首页"];
  for (const name of names) {
    await page.getByRole("tab", { name }).last().click();
    await page.getByRole("tab", { name, selected: true }).waitFor();
    await page.waitForTimeout(2 * INTERVAL_MS);
  }
  let presses = 0;
  return () => page.evaluate(pressTab, names[presses++ % 2]!);
}

/** Runs in the page. Returns the time until the tab has been painted, in milliseconds. */
async function pressTab(name: string): Promise<number> {
  const inReach = [...document.querySelectorAll<HTMLElement>("[role=tab]")].filter((tab) => !tab.closest("[inert]"));
  const start = performance.now();
  inReach.find((tab) => tab.textContent === name)!.click();
  await new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
  const time = performance.now() - start;
  // Waits, because the app ignores the second of two quick taps.
  await new Promise((done) => setTimeout(done, 600));
  return time;
}
