import { setTimeout } from "node:timers/promises";
import { chromium, type Browser, type Locator, type Page } from "playwright-core";
import { findChromium } from "../../scripts/chromium.mjs";

/** An Android phone whose screen isn't a whole number of CSS pixels wide. See `narrowToPhone`. */
export const phone = {
  viewport: { width: 412, height: 667 },
  deviceScaleFactor: 2.625,
  hasTouch: true,
  isMobile: true,
  locale: "zh-CN",
  timezoneId: "Asia/Shanghai",
};

const DEVICE_PIXELS = 1080;

/** Gives the app the phone's exact width, 411.43 px. Browsers can only simulate whole numbers. */
export async function narrowToPhone(page: Page): Promise<void> {
  await page.addInitScript(narrowBody, phone.viewport.width - DEVICE_PIXELS / phone.deviceScaleFactor);
}

/** Runs in the page. */
function narrowBody(excess: number): void {
  if (window !== window.top) return;
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(`body { width: calc(100% - ${excess}px); margin-left: 0; }`);
  document.adoptedStyleSheets.push(sheet);
}

export function startBrowser(...args: string[]): Promise<Browser> {
  return chromium.launch({ executablePath: findChromium(), args });
}

let shared: Promise<Browser> | undefined;

/** Returns the browser for all tests of a file. Each test has a separate context in it. */
export function sharedBrowser(): Promise<Browser> {
  return (shared ??= startBrowser());
}

export async function closeSharedBrowser(): Promise<void> {
  const browser = await shared;
  shared = undefined;
  await browser?.close();
}

/** Waits until the phone has stored the whole build, which the next start then uses. */
export async function waitForStoredBuild(page: Page): Promise<void> {
  while (!(await page.evaluate(() => caches.has("start")))) await setTimeout(100);
}

/**
 * Waits until no element matches. Unlike Playwright's own waits, it can run beside another wait, for example while a route handles a
 * request: two of Playwright's waits can block each other during a screen transition.
 */
export async function untilGone(locator: Locator): Promise<void> {
  while ((await locator.count()) > 0) await setTimeout(20);
}

/** Returns a list to which the page's uncaught errors are added. */
export function errorsOf(page: Page): string[] {
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(error.stack ?? error.message));
  return errors;
}
