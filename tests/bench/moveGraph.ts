import type { Page } from "playwright-core";

interface MeasuredGraph {
  /** The time at which the reply for the last opened node arrived. */
  replied: number;
  /** The duration of each frame in which the graph moved, in milliseconds. */
  frames: number[];
}

declare const measured: MeasuredGraph;

const AREAS = 60;
const STEPS = 80;

/** Only the last areas are measured, because the first ones are drawn in a nearly empty graph. */
const MEASURED_AREAS = 20;

/**
 * Opens 60 areas of a relationship graph, each with twenty people, and then moves the graph with a finger. Returns two lists of times in
 * milliseconds: `waits` from the reply for an area until its people were drawn, and `frames` for the duration of each frame during the
 * movement.
 */
export async function moveGraph(page: Page, address: string): Promise<{ frames: number[]; waits: number[] }> {
  // Without animations, the next area can be opened at once.
  await page.emulateMedia({ reducedMotion: "reduce" });
  await page.goto(`${address}/tests/bench/graph.html`);
  await page.getByRole("button", { name: "近1天" }).waitFor();
  const waits = await page.evaluate(openNodes, AREAS - 1);
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await page.evaluate(watchGraph);
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: { x: number; y: number }[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch("touchStart", { x: 340, y: 330 });
  for (let step = 1; step <= STEPS; step++) await touch("touchMove", { x: 340 - step * 4, y: 330 + step * 3 });
  await touch("touchEnd");
  await session.detach();
  return { frames: (await page.evaluate(() => measured)).frames, waits: waits.slice(-MEASURED_AREAS) };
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

/** Runs in the page. Measures how long each frame keeps the page busy while the graph moves. */
function watchGraph(): void {
  measured.frames = [];
  const { port1, port2 } = new MessageChannel();
  port1.addEventListener("message", ({ data: start }: MessageEvent<number>) => measured.frames.push(performance.now() - start));
  port1.start();
  const layer = document.querySelector("svg")!.parentElement!;
  let before = layer.style.transform;
  const look = (start: number) => {
    const now = layer.style.transform;
    if (now !== before) port2.postMessage(start);
    before = now;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}
