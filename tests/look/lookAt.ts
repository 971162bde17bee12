import type { Page } from "playwright-core";
import { hardToHit } from "./hardToHit";
import { untilQuiet } from "./untilQuiet";

export interface Finding {
  name: string;
  /** What is wrong with the screen, in a few words each. */
  problems: string[];
}

declare const openScreen: (name: string) => void;
declare const screens: { name: string; isBuilt: boolean }[];

/** The screens of the table, once the page that opens them stands. */
export async function listScreens(page: Page, address: string): Promise<{ name: string; isBuilt: boolean }[]> {
  await page.goto(`${address}/tests/look/index.html`);
  await page.waitForFunction(() => "openScreen" in window);
  return page.evaluate(() => screens);
}

/** Opens one screen, waits until it has come to rest, and says what is wrong with it. */
export async function lookAt(page: Page, name: string, errors: string[]): Promise<Finding> {
  errors.length = 0;
  // A toast outlives the screen that showed it.
  await page.locator("body > output > *").waitFor({ state: "detached" });
  await untilQuiet(page, () => page.evaluate((screen) => openScreen(screen), name));
  await page.locator("#frame:not([data-moving], :has([aria-busy=true]))").waitFor();
  const seen = [...(await page.evaluate(problemsInSight)), ...(await page.evaluate(hardToHit))];
  return { name, problems: [...errors.map((error) => `error: ${error.split("\n", 3).join(" ")}`), ...seen] };
}

/** Runs in the page. */
function problemsInSight(): string[] {
  const frame = document.getElementById("frame")!;
  const edge = frame.getBoundingClientRect();
  const problems: string[] = [];
  if (frame.querySelector(".crashed")) problems.push("crashed");
  if (!frame.innerText.trim() && !frame.querySelector("img, svg, canvas, iframe, video")) problems.push("empty");

  for (const picture of frame.querySelectorAll("img")) {
    if (picture.checkVisibility() && picture.complete && !picture.naturalWidth)
      problems.push(`missing picture: ${picture.src.slice(0, 120)}`);
  }

  const texts = document.createTreeWalker(frame, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    const element = text.parentElement!;
    if (!text.nodeValue!.trim() || !element.checkVisibility({ visibilityProperty: true, opacityProperty: true })) continue;
    const range = document.createRange();
    range.selectNodeContents(text);
    const box = range.getBoundingClientRect();
    const isShortened = getComputedStyle(element).textOverflow === "ellipsis";
    // What scrolls sideways, and decoration, may go on beyond the edge.
    const mayGoOn = element.closest("[data-scroll-x], [role=tablist], [aria-hidden=true]");
    if (!isShortened && !mayGoOn && (box.left < edge.left - 1 || box.right > edge.right + 1)) {
      problems.push(`text cut off: ${text.nodeValue!.trim().slice(0, 30)}`);
    }
  }
  return problems;
}
