import type { Browser, Page } from "playwright-core";
import { serve } from "@sandbox/serve";
import { againstBare, BARE_PAGE, median, quantile, slowPage } from "./bench/againstBare";
import { copyPage } from "./bench/copyPage";
import { homePageShift, openTabs } from "./bench/homePage";
import { importContacts } from "./bench/importContacts";
import { moveGraph, openAreas } from "./bench/moveGraph";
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

type Measurement = (page: Page, address: string, browser: Browser) => Promise<void>;

/** "React alone" is a plain page that draws the same elements. See `againstBare`. */
const measurements: Record<string, Measurement> = {
  async start(page, address) {
    report("start of the app, against React alone", await startRatio(page, address, "登录"), 1.8);
    // Signs in an adviser.
    await listScreens(page, address);
    report("start of the app for who is signed in, against React alone", await startRatio(page, address, "全部应用"), 2.2);
  },

  async tabs(page, address) {
    await listScreens(page, address);
    const press = await openTabs(page, address);
    report("a tab that was open before shows again, against React alone", await againstBare(page, 15, press), 1);
  },

  /** Measures layout shifts with the replies in the order of the cards and in reverse order. */
  async home(_, address, browser) {
    const page = await browser.newPage({ ...phone, serviceWorkers: "block" });
    await listScreens(page, address);
    const shifts = [await homePageShift(page, address, "down"), await homePageShift(page, address, "up")];
    report("how much the home page jumps while its cards fill, in units of 0.1", Math.max(...shifts) / 0.1, 1);
    await page.close();
  },

  async screens(page, address) {
    const { name, ratio } = await slowestPush(page, await listScreens(page, address));
    report(`slowest screen, ${name}, to its first picture, against React alone`, ratio, 5.5);
  },

  async memory(page, address) {
    report("memory after 200 screens against after 20", await memoryRatio(address, await listScreens(page, address)), 1.1);
  },

  async lists(page, address) {
    let mostRows = 0;
    const scroll = async () => {
      const run = await scrollList(page, address);
      mostRows = Math.max(mostRows, run.mostRows);
      return slowFrame(run.frames);
    };
    report("slow frames while a list of 10,000 rows scrolls, against React alone", await againstBare(page, 5, scroll), 2.5);
    report("rows in the document meanwhile, in units of 100", mostRows / 100, 1);
    const scrollDays = async () => slowFrame((await scrollAgenda(page, address)).frames);
    report("slow frames while an agenda of 1,000 reminders scrolls, against React alone", await againstBare(page, 5, scrollDays), 2.5);
  },

  async contacts(page, address) {
    const ratio = await medianOf(3, () => importContacts(page, address));
    report("longest standstill while an address book of 5,000 people is read and searched, against reading it at once", ratio, 0.4);
  },

  async photos(page, address) {
    const ratio = await medianOf(3, () => pickPhotos(page, address));
    report("longest standstill while nine photos of 12 megapixels are chosen, against tiles that draw them whole", ratio, 0.7);
  },

  async swipes(page, address) {
    let behind = 0;
    const swipe = async () => {
      const run = await swipeTabs(page, address);
      behind += run.behind;
      return median(run.frames);
    };
    report("middle frame while a finger turns tab pages, against React alone", await againstBare(page, 5, swipe), 0.25);
    report("frames in which the tabs' underline stayed behind meanwhile", behind, 0);
  },

  async typing(page, address) {
    for (const { name, field, limit, mostRows } of [
      { name: "form", field: "持仓 15", limit: 1.5, mostRows: 1 },
      { name: "chat", field: "消息", limit: 2, mostRows: 0 },
    ]) {
      let rows = 0;
      const type = async () => {
        await page.goto(`${address}/tests/bench/${name}.html`);
        const run = await typeInto(page, field);
        rows = Math.max(rows, run.rowsForKey);
        return run.busy;
      };
      const ratio = await againstBare(page, 5, type, async (bare) => (await typeInto(bare, field)).busy);
      report(`work while somebody types into a long ${name}, against plain fields`, ratio, limit);
      report("rows drawn for a letter there", rows, mostRows);
    }
  },

  async graph(page, address) {
    const open = async () => median(await openAreas(page, address));
    report("from a reply to its people in a graph with 60 areas, against React alone", await againstBare(page, 3, open), 0.5);
    const move = async () => median(await moveGraph(page));
    report("middle frame while a finger moves this graph, against React alone", await againstBare(page, 3, move), 0.1);
  },
};

/**
 * Implements `npm run bench [measurement …]`. Reports times as ratios to those of a plain page, measured in turn, so that the limits hold
 * on every machine.
 */
export async function main(names: string[]): Promise<void> {
  const unknown = names.find((name) => !Object.hasOwn(measurements, name));
  if (unknown !== undefined) {
    console.error(`There is no measurement "${unknown}". Choose from: ${Object.keys(measurements).join(", ")}.`);
    process.exitCode = 1;
    return;
  }
  await buildApp();
  const sandbox = await serve({ port: 0, appFolder });
  const browser = await startBrowser();
  try {
    for (const [name, measure] of Object.entries(measurements)) {
      if (names.length > 0 && !names.includes(name)) continue;
      const context = await browser.newContext(phone);
      await measure(await slowPage(context), sandbox.address, browser);
      await context.close();
    }
  } finally {
    await browser.close();
    await sandbox.close();
  }
}

function report(description: string, ratio: number, limit: number): void {
  console.log(`${ratio <= limit ? "ok  " : "MISS"} ${ratio.toFixed(2)} (at most ${Number(limit.toFixed(2))})  ${description}`);
}

/** Returns the duration that one frame in ten exceeds. The longest one often depends on other programs. */
const slowFrame = (frames: number[]) => quantile(frames, 0.9);

async function medianOf(runs: number, measure: () => Promise<number>): Promise<number> {
  const results = [];
  for (let run = 0; run < runs; run++) results.push(await measure());
  return median(results);
}

/** How often both pages are started for a ratio. This is enough for a stable median. */
const PAIRS = 31;

/**
 * Returns the median ratio between the start times of the app and of a bare page. Both load in turn with a warm cache, so that other
 * programs slow down both.
 */
async function startRatio(page: Page, address: string, text: string): Promise<number> {
  const ratios: number[] = [];
  await page.goto(address);
  await waitForStoredBuild(page);
  for (let pair = 0; pair <= PAIRS; pair++) {
    const app = await timeTo(page, address, text);
    const bare = await timeTo(page, address + BARE_PAGE, text);
    // The first pair fills the cache.
    if (pair > 0) ratios.push(app / bare);
  }
  return median(ratios);
}

/** Opens a page. Returns the time in milliseconds until it contains the text, and copies it at that moment. */
async function timeTo(page: Page, address: string, text: string): Promise<number> {
  // Ends the previous page, whose remaining work would slow this one down.
  await page.goto("about:blank");
  await page.goto(address, { waitUntil: "commit" });
  const isThere = `document.getElementById("app")?.textContent.includes("${text}")`;
  const time = await page.waitForFunction(`${isThere} && [performance.now(), (${copyPage})()][0]`);
  return Number(await time.jsonValue());
}

/** The number of screens that are measured again: the slowest ones of a first measurement. */
const SLOWEST = 10;

/** Returns the name of the slowest screen, and the ratio between the time until its first picture and that of the bare page. */
async function slowestPush(page: Page, screens: string[]): Promise<{ name: string; ratio: number }> {
  const measure = async (names: string[], runs: number) => {
    const results = [];
    for (const name of names) results.push({ name, time: await medianOf(runs, () => pushAndPop(page, name)) });
    return results.toSorted((one, other) => other.time - one.time).map(({ name }) => name);
  };
  // Turns off the opening animation. It would take most of the time, and only begins after the measured first frame.
  await page.emulateMedia({ reducedMotion: "reduce" });
  const candidates = (await measure(screens, 1)).slice(0, SLOWEST);
  await page.emulateMedia({ reducedMotion: "no-preference" });
  const name = (await measure(candidates, 5))[0]!;
  const push = () => page.evaluate((screen) => pushScreen(screen), name);
  const pushAgain = () => page.evaluate(() => popScreen()).then(push);
  await push();
  return { name, ratio: await againstBare(page, 9, pushAgain) };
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
