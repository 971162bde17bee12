import type { Page } from "playwright-core";
import { watchFrames, type MeasuredFrames } from "./scrollList";

/** `replied` is the time at which the reply for the last opened node arrived. */
declare const measured: MeasuredFrames & { replied: number };

const AREAS = 60;
const STEPS = 80;

/** Only the last areas are measured, because the first ones are drawn in a nearly empty graph. */
const MEASURED_AREAS = 20;

/**
 * Opens 60 areas of a relationship graph, each with twenty people. Returns the times from the reply for an area until its people were
 * drawn, in milliseconds.
 */
export async function openAreas(page: Page, address: string): Promise<number[]> {
  // Without animations, the next area can be opened at once.
  await page.emulateMedia({ reducedMotion: "reduce" });
  await page.goto(`${address}/tests/bench/graph.html`);
  await page.getByRole("button", { name: "近1天" }).waitFor();
  const waits = await page.evaluate(openNodes, AREAS - 1);
  await page.emulateMedia({ reducedMotion: "no-preference" });
  return waits.slice(-MEASURED_AREAS);
}

/** Moves the graph with a finger. Returns how long each frame kept the page busy, in milliseconds. */
export async function moveGraph(page: Page): Promise<number[]> {
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: { x: number; y: number }[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch("touchStart", { x: 340, y: 330 });
  await page.evaluate(watchFrames);
  for (let step = 1; step <= STEPS; step++) await touch("touchMove", { x: 340 - step * 4, y: 330 + step * 3 });
  const { frames } = await page.evaluate(() => measured);
  await touch("touchEnd");
  await session.detach();
  return frames;
}

/** Runs in the page. Opens one node after the other. Returns the time from each reply until the page was idle again. */
async function openNodes(count: number): Promise<number[]> {
  const nodes = document.getElementsByTagName("button");
  const { port1, port2 } = new MessageChannel();
  port1.start();
  const waits: number[] = [];
  for (let node = 0; node < count; node++) {
    const before = nodes.length;
    nodes[node]!.click();
    while (nodes.length === before) await new Promise(requestAnimationFrame);
    const nextTask = new Promise((resolve) => port1.addEventListener("message", resolve, { once: true }));
    requestAnimationFrame(() => port2.postMessage(""));
    await nextTask;
    waits.push(performance.now() - measured.replied);
  }
  return waits;
}
