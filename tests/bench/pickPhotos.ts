import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";

declare const longestGap: () => number;

const PHOTOS = 9;

/** A form with photos. */
const FORM = "tests/look/index.html?screen=studio.appoint.attachment.add@none";

/**
 * Shows nine photos of 12 megapixels in a form of the app, which shrinks them, and on a plain page, which draws the original files in
 * tiles of the same size. Returns the ratio between the longest times without a new frame.
 */
export async function pickPhotos(page: Page, address: string): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), "photos-"));
  await page.goto(`${address}/${FORM}`);
  const photo = Buffer.from(await page.evaluate(takePhoto), "base64");
  const files = Array.from({ length: PHOTOS }, (_, index) => join(folder, `${index + 1}.jpg`));
  for (const file of files) writeFileSync(file, photo);

  await page.goto(`${address}/${FORM}`);
  await page.getByRole("button", { name: "添加图片" }).tap();
  const choosing = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: "从手机相册选择" }).tap();
  const chooser = await choosing;
  await page.evaluate(watchGaps);
  await chooser.setFiles(files);
  const picked = await untilDrawn(page);

  await page.setContent("<input type=file multiple><main style='display:grid;grid-template-columns:repeat(4,82px);gap:6px'></main>");
  await page.evaluate(watchGaps);
  await page.evaluate(drawWhole);
  await page.setInputFiles("input", files);
  const whole = await untilDrawn(page);
  rmSync(folder, { recursive: true });
  return picked / whole;
}

async function untilDrawn(page: Page): Promise<number> {
  await page.waitForFunction((photos) => {
    const tiles = [...document.images].filter(({ src, complete }) => src.startsWith("blob:") && complete);
    return tiles.length === photos;
  }, PHOTOS);
  // Pictures may be decoded later, which blocks the page again.
  await page.waitForTimeout(3000);
  return page.evaluate(() => longestGap());
}

/** Runs in the page. Returns a JPEG of 12 megapixels with enough detail for a realistic size, as Base64. */
async function takePhoto(): Promise<string> {
  const canvas = Object.assign(document.createElement("canvas"), { width: 4000, height: 3000 });
  const context = canvas.getContext("2d")!;
  for (let spot = 0; spot < 20_000; spot++) {
    context.fillStyle = `hsl(${(spot * 137) % 360} 60% ${30 + (spot % 50)}%)`;
    context.fillRect((spot * 7919) % 4000, (spot * 6007) % 3000, 90, 60);
  }
  const address = canvas.toDataURL("image/jpeg", 0.9);
  return address.slice(address.indexOf(",") + 1);
}

/** Runs in the page. Shows the original files of the chosen photos. */
function drawWhole(): void {
  document.querySelector("input")!.addEventListener("change", ({ target }) => {
    const tiles = [...(target as HTMLInputElement).files!].map((file) => {
      const tile = Object.assign(new Image(82, 82), { src: URL.createObjectURL(file) });
      tile.style.objectFit = "cover";
      return tile;
    });
    document.querySelector("main")!.append(...tiles);
  });
}

/** Runs in the page. Measures the time between frames, including the browser's work outside the page's code. */
export function watchGaps(): void {
  let longest = 0;
  let last = performance.now();
  const look = () => {
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(window, { longestGap: () => longest });
}
