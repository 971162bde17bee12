import type { Page } from "playwright-core";

interface SeenGraph {
  /** When the people behind the last node came. */
  replied: number;
  /** How many milliseconds each frame took in which the graph moved. */
  frames: number[];
}

declare const seen: SeenGraph;

const AREAS = 60;
const STEPS = 80;

/** How many of the last areas count that were opened: the first ones come into a graph that is nearly empty. */
const LAST = 20;

/**
 * Opens 60 areas of a relationship graph and draws a finger across. Answers how long each frame took meanwhile, and
 * each of the last areas from the reply to its people on the screen, in milliseconds.
 */
export async function moveGraph(page: Page, address: string): Promise<{ frames: number[]; waits: number[] }> {
  // Without the flights one area can be opened right after the other.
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
  return { frames: (await page.evaluate(() => seen)).frames, waits: waits.slice(-LAST) };
}

/** Runs in the page: opens one node after the other. Answers when the page was free again, each time since the reply. */
async function openNodes(count: number): Promise<number[]> {
  const nodes = document.getElementsByTagName("button");
  const { port1, port2 } = new MessageChannel();
  port1.start();
  const waits: number[] = [];
  for (let node = 0; node < count; node++) {
    const before = nodes.length;
    nodes[node]!.click();
    while (nodes.length === before) await new Promise(requestAnimationFrame);
    const isFree = new Promise((resolve) => port1.addEventListener("message", resolve, { once: true }));
    requestAnimationFrame(() => port2.postMessage(""));
    await isFree;
    waits.push(performance.now() - seen.replied);
  }
  return waits;
}

/** Runs in the page. A frame lasts until the page is free again. */
function watchGraph(): void {
  seen.frames = [];
  const { port1, port2 } = new MessageChannel();
  port1.addEventListener("message", ({ data: start }: MessageEvent<number>) => seen.frames.push(performance.now() - start));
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
