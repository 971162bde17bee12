import { setTimeout } from "node:timers/promises";
import { chromium, type Browser, type Locator, type Page } from "playwright-core";
import { findChromium } from "../../scripts/chromium.mjs";

export const phone = {
  viewport: { width: 375, height: 667 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: "zh-CN",
  timezoneId: "Asia/Shanghai",
};

export function startBrowser(...args: string[]): Promise<Browser> {
  return chromium.launch({ executablePath: findChromium(), args });
}

let shared: Promise<Browser> | undefined;

/** The one for all journeys of a test file. Each of them has a phone of its own in it, which shares nothing with the others. */
export function sharedBrowser(): Promise<Browser> {
  return (shared ??= startBrowser());
}

export async function closeSharedBrowser(): Promise<void> {
  const browser = await shared;
  shared = undefined;
  await browser?.close();
}

/** Waits until the phone has the whole build, with which it starts from then on. */
export async function waitForStoredBuild(page: Page): Promise<void> {
  while (!(await page.evaluate(() => caches.has("start")))) await setTimeout(100);
}

/**
 * For what a journey does with a call while it goes on itself: two of Playwright's own waits at once can block each other
 * when a screen moves.
 */
export async function untilGone(shown: Locator): Promise<void> {
  while ((await shown.count()) > 0) await setTimeout(20);
}

/** Collects what goes wrong in the page while it runs. */
export function errorsOf(page: Page): string[] {
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(error.stack ?? error.message));
  return errors;
}
