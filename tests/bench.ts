import type { Browser, Page } from "playwright-core";
import { serve } from "@sandbox/serve";
import { homePageShift, tabReturn } from "./bench/homePage";
import { importContacts } from "./bench/importContacts";
import { moveGraph } from "./bench/moveGraph";
import { pickPhotos } from "./bench/pickPhotos";
import { scrollAgenda } from "./bench/scrollAgenda";
import { scrollList } from "./bench/scrollList";
import { swipeTabs } from "./bench/swipeTabs";
import { typeInto } from "./bench/typeInto";
import buildApp, { appFolder } from "./buildApp";
import { listScreens } from "./look/lookAt";
import { phone, startBrowser, waitForStoredBuild } from "./support/browser";

declare const pushScreen: (name: string) => Promise<number>;
declare const popScreen: () => Promise<void>;

/** Implements `npm run bench`. Reports ratios of two measurements where possible, because these are stable on a busy machine. */
export async function main(): Promise<void> {
  await buildApp();
  const sandbox = await serve({ port: 0, appFolder });
  const browser = await startBrowser();
  try {
    const page = await slowPage(browser);
    report("start of the app against a bare page", await startRatio(page, sandbox.address, hasForm), 2.1);
    // Signs in an adviser, too, for the next measurements.
    await listScreens(page, sandbox.address);
    report("start of the app for who is signed in, against the same page", await startRatio(page, sandbox.address, hasTabs), 2.2);
    report("a tab that was open before shows again, in units of 100 ms", median(await tabReturn(page, sandbox.address)) / 100, 1);
    await reportHomePage(browser, sandbox.address);
    const screens = await listScreens(page, sandbox.address);
    const { name, time } = await slowestPush(page, screens);
    report(`slowest screen, ${name}, to its first picture, in units of 100 ms`, time / 100, 1);
    report("memory after 200 screens against after 20", await memoryRatio(sandbox.address, screens), 1.1);
    await reportList(page, sandbox.address);
    const agendas = [];
    for (let run = 0; run < 5; run++) agendas.push(await scrollAgenda(page, sandbox.address));
    report("longest frame while an agenda of 1,000 reminders scrolls, in units of 50 ms", median(agendas) / 50, 1);
    const imports = [];
    for (let run = 0; run < 3; run++) imports.push(await importContacts(page, sandbox.address));
    report("longest frame while an address book of 5,000 people is read and searched, in units of 100 ms", median(imports) / 100, 1);
    const photos = [];
    for (let run = 0; run < 3; run++) photos.push(await pickPhotos(page, sandbox.address));
    const standstill = median(photos.map(({ picked, whole }) => picked / whole));
    report("longest frame while nine photos of 12 megapixels are chosen, against tiles that draw them whole", standstill, 1 / 3);
    const { frames, behind } = await swipeTabs(page, sandbox.address);
    report("middle frame while a finger turns tab pages, in units of 1/60 s", median(frames) / (1000 / 60), 1);
    report("frames in which the tabs' underline stayed behind meanwhile", behind, 0);
    const form = await typeInto(page, `${sandbox.address}/tests/bench/form.html`, "持仓 15");
    report("rows drawn for a letter that is typed into a form of 30 rows", form.rowsForKey, 1);
    report("from the key to the letter there, in units of 50 ms", median(form.waits) / 50, 1);
    const chat = await typeInto(page, `${sandbox.address}/tests/bench/chat.html`, "消息");
    report("rows drawn for a letter that is typed below a chat of 300 messages", chat.rowsForKey, 0);
    report("from the key to the letter there, in units of 50 ms", median(chat.waits) / 50, 1);
    await reportGraph(page, sandbox.address);
  } finally {
    await browser.close();
    await sandbox.close();
  }
}

function report(description: string, ratio: number, limit: number): void {
  console.log(`${ratio <= limit ? "ok  " : "MISS"} ${ratio.toFixed(2)} (at most ${Number(limit.toFixed(2))})  ${description}`);
}

/** Measures layout shifts with the replies in the order of the cards and in reverse order. */
async function reportHomePage(browser: Browser, address: string): Promise<void> {
  const page = await browser.newPage({ ...phone, serviceWorkers: "block" });
  await listScreens(page, address);
  const shifts = [await homePageShift(page, address, "down"), await homePageShift(page, address, "up")];
  report("how much the home page jumps while its cards fill, in units of 0.1", Math.max(...shifts) / 0.1, 1);
  await page.close();
}

/** Uses the median of several runs, because other programs often cause a long frame. */
async function reportList(page: Page, address: string): Promise<void> {
  const runs = [];
  for (let run = 0; run < 5; run++) runs.push(await scrollList(page, address));
  report(
    "longest frame while a list of 10,000 rows scrolls, in units of 50 ms",
    median(runs.map(({ longestFrame }) => longestFrame)) / 50,
    1,
  );
  report("rows in the document meanwhile, in units of 100", Math.max(...runs.map(({ mostRows }) => mostRows)) / 100, 1);
}

async function reportGraph(page: Page, address: string): Promise<void> {
  const { frames, waits } = await moveGraph(page, address);
  report("middle frame while a finger moves a relationship graph with 60 areas, in units of 1/60 s", median(frames) / (1000 / 60), 1);
  report("from the reply about a visitor there to the people on the screen, in units of 100 ms", median(waits) / 100, 1);
}

/** Opens a page that runs four times slower than usual, about as on a cheap phone. */
async function slowPage(browser: Browser): Promise<Page> {
  const page = await browser.newPage(phone);
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  return page;
}

/** How often both pages are started for a ratio. This is enough for a stable median. */
const PAIRS = 31;

/**
 * Returns the median ratio between the start times of the app and of a bare page. Both load in turn with a warm cache, so that other
 * programs slow down both.
 */
async function startRatio(page: Page, address: string, isThere: string): Promise<number> {
  const ratios: number[] = [];
  await page.goto(address);
  await waitForStoredBuild(page);
  for (let pair = 0; pair <= PAIRS; pair++) {
    const app = await timeTo(page, address, isThere);
    const bare = await timeTo(page, `${address}/tests/bench/index.html`, hasForm);
    // The first pair fills the cache.
    if (pair > 0) ratios.push(app / bare);
  }
  return median(ratios);
}

/** Opens a page. Returns the time in milliseconds until the expression `isThere` is true in it. */
async function timeTo(page: Page, address: string, isThere: string): Promise<number> {
  // Ends the previous page, whose remaining work would slow this one down.
  await page.goto("about:blank");
  await page.goto(address, { waitUntil: "commit" });
  const time = await page.waitForFunction(`${isThere} && performance.now()`);
  return Number(await time.jsonValue());
}

const hasForm = `[...document.querySelectorAll("button")].some(({ textContent }) => textContent === "登录")`;
const hasTabs = `document.querySelector("[role=tablist]") !== null`;

/** The number of screens that are measured again: the slowest ones of a first measurement. */
const SLOWEST = 10;

async function slowestPush(page: Page, screens: string[]): Promise<{ name: string; time: number }> {
  const measure = async (names: string[], runs: number) => {
    const results = [];
    for (const name of names) {
      const times = [];
      for (let run = 0; run < runs; run++) times.push(await pushAndPop(page, name));
      results.push({ name, time: median(times) });
    }
    return results.toSorted((one, other) => other.time - one.time);
  };
  // Turns off the opening animation. It would take most of the time, and only begins after the measured first frame.
  await page.emulateMedia({ reducedMotion: "reduce" });
  const candidates = (await measure(screens, 1)).slice(0, SLOWEST).map(({ name }) => name);
  await page.emulateMedia({ reducedMotion: "no-preference" });
  return (await measure(candidates, 5))[0]!;
}

const pushAndPop = (page: Page, name: string) =>
  page.evaluate(async (screen) => {
    const time = await pushScreen(screen);
    await popScreen();
    return time;
  }, name);

/**
 * Returns the ratio between the memory after 200 and after 20 opened screens. Opens the same twenty screens ten times, so that code
 * that is loaded when a screen first opens doesn't count as a leak.
 */
async function memoryRatio(address: string, all: string[]): Promise<number> {
  const screens = Array.from({ length: 20 }, (_, index) => all[Math.floor((index * all.length) / 20)]!);
  // Turns off the browser's optimizing compilers, whose code takes more and more memory while a page runs.
  const browser = await startBrowser("--js-flags=--no-opt --no-maglev --no-sparkplug");
  const page = await browser.newPage({ ...phone, reducedMotion: "reduce" });
  await listScreens(page, address);
  const session = await page.context().newCDPSession(page);
  const openAll = async (rounds: number) => {
    for (let round = 0; round < rounds; round++) for (const screen of screens) await pushAndPop(page, screen);
    await session.send("HeapProfiler.collectGarbage");
    return (await session.send("Runtime.getHeapUsage")).usedSize;
  };
  const afterFew = await openAll(1);
  const afterMany = await openAll(9);
  await browser.close();
  return afterMany / afterFew;
}

const median = (values: number[]) => values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)]!;
