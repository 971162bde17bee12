/*
 * Checks what `captureView` passes to `toPng`, which is mocked: the pixel ratio, and the pictures
 * after their addresses were replaced with content. Failed loads come from a mocked `fetch`.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { markMissingPictures } from "../markMissingPictures";
import { captureView } from "./captureView";

const draw = vi.fn<(view: HTMLElement, options: { pixelRatio: number }) => Promise<string>>();
// Vitest moves this call above `draw`, so the factory may only read `draw` once `toPng` is called.
vi.mock("html-to-image", () => ({ toPng: (...order: Parameters<typeof draw>) => draw(...order) }));

/**
 * Sets the size by hand, because `captureView` computes the pixel ratio from it.
 */
function viewOf(html: string, [width, height] = [375, 800]): HTMLElement {
  const view = document.createElement("div");
  view.innerHTML = html;
  return Object.defineProperties(view, { offsetWidth: { value: width }, offsetHeight: { value: height } });
}

beforeEach(() => {
  draw.mockReset().mockResolvedValue("data:image/png;base64,AAAA");
  // "portrait" and "AAAA" aren't real pictures, so decoding them has to be skipped.
  vi.spyOn(HTMLImageElement.prototype, "decode").mockResolvedValue();
});

it("limits the picture of a long view to the size that iPhones support, and rejects if it is empty", async () => {
  await captureView(viewOf(""));
  await captureView(viewOf("", [375, 12_000]));
  // 375 × 800 stays under the limit even at ratio 3. 375 × 12,000 is 4.5 million, so the ratio
  // falls to about 1.93.
  const [usual, long] = draw.mock.calls.map(([, { pixelRatio }]) => pixelRatio);
  expect(usual).toBe(3);
  expect(375 * long! * (12_000 * long!)).toBeCloseTo(4096 ** 2);
  draw.mockResolvedValue("data:,");
  await expect(captureView(viewOf(""))).rejects.toThrow("图片生成失败");
});

it("loads a missing picture once more, and keeps its fallback if that fails", async () => {
  vi.spyOn(globalThis, "fetch").mockImplementation(async (address) => {
    if (address === "https://oss.example/gone.png") throw new TypeError("Failed to fetch");
    return new Response("portrait");
  });
  const fallback = "data:image/png;base64,AAAA";
  const pictures = ["late", "gone"].map((name) => `<img src="${fallback}" data-original-src="https://oss.example/${name}.png">`);
  const view = viewOf(pictures.join(""));
  document.body.append(view);
  markMissingPictures();
  // The fallbacks themselves have loaded, so only `data-original-src` still tells that the
  // originals are missing.
  for (const picture of view.querySelectorAll("img")) picture.dispatchEvent(new Event("load"));
  await captureView(view);
  const [late, gone] = Array.from(draw.mock.lastCall![0].querySelectorAll("img"), ({ src }) => src);
  expect(late).toContain(btoa("portrait"));
  expect(gone).toBe(fallback);
});

it("leaves out an optional picture that can't be loaded, and rejects for any other", async () => {
  vi.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  const picture = '<img src="https://elsewhere.example/1.png">';
  const view = viewOf(`<p data-optional>公司介绍${picture}</p>`);
  await captureView(view);
  expect(draw.mock.lastCall![0].innerHTML).not.toContain("img");
  await expect(captureView(viewOf(picture))).rejects.toThrow("Failed to fetch");
  // The second call rejects while loading its picture, before anything is drawn.
  expect(draw).toHaveBeenCalledOnce();
});
