import type { Page } from "playwright-core";

declare const shifts: number[];

/** What the built-in home page asks the platform for, from the top to the bottom. */
const questions = [
  "passport.message.list",
  "/common/advertisementDetail.json",
  "/api/v4/headline/detail/latest",
  "ie.app.course.index",
  "/api/v2/activity/latest",
  "/advisor/recommendActivity.json",
];

const APART_MS = 1000;

/** How much the home page jumps in all while its replies come a second apart, as the browser counts layout shift. */
export async function homePageShift(page: Page, address: string, order: "down" | "up"): Promise<number> {
  const inOrder = order === "down" ? questions : questions.toReversed();
  for (const [place, name] of inOrder.entries()) {
    await fetch(`${address}/sandbox/answer`, { method: "POST", body: JSON.stringify({ name, delay: (place + 1) * APART_MS }) });
  }
  await page.addInitScript(watchShifts);
  await page.goto(address);
  await page.getByRole("tab", { name: "首页", selected: true }).waitFor();
  await page.waitForTimeout((questions.length + 2) * APART_MS);
  return page.evaluate(() => shifts.reduce((sum, value) => sum + value, 0));
}

/** Runs in the page. */
function watchShifts(): void {
  const seen: number[] = [];
  Object.assign(window, { shifts: seen });
  const watcher = new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[]) seen.push(entry.value);
  });
  watcher.observe({ type: "layout-shift", buffered: true });
}

/** How many milliseconds a tab that was open before takes to show again, the home page after the studio. */
export async function tabReturn(page: Page, address: string): Promise<number[]> {
  await page.goto(address);
  for (const name of ["工作室", "首页"]) {
    await page.getByRole("tab", { name }).last().click();
    await page.getByRole("tab", { name, selected: true }).waitFor();
    await page.waitForTimeout(2 * APART_MS);
  }
  const times: number[] = [];
  for (const name of ["工作室", "首页", "工作室", "首页", "工作室", "首页"]) times.push(await page.evaluate(pressTab, name));
  return times;
}

/** Runs in the page. */
async function pressTab(name: string): Promise<number> {
  const inReach = [...document.querySelectorAll<HTMLElement>("[role=tab]")].filter((tab) => !tab.closest("[inert]"));
  const start = performance.now();
  inReach.find((tab) => tab.textContent === name)!.click();
  await new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
  const time = performance.now() - start;
  // Two quick taps count as one.
  await new Promise((done) => setTimeout(done, 600));
  return time;
}
