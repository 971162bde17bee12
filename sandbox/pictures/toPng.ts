import { renderAsync } from "@resvg/resvg-js";
import type { Picture } from "./Picture";

const MAX_KEPT = 200;

/** The latest PNGs of drawings with text, by their markup. They are kept, because each of them takes a tenth of a second. */
const kept = new Map<string, Picture>();

/**
 * Converts a drawing to a PNG without blocking the sandbox. The machine's fonts are loaded only if the drawing has text,
 * because loading them takes longer than most drawings.
 */
export async function toPng(markup: string, { hasText }: { hasText: boolean }): Promise<Picture> {
  const known = kept.get(markup);
  if (known) return known;
  const drawing = await renderAsync(markup, { font: { loadSystemFonts: hasText }, logLevel: "off" });
  const picture = { type: "image/png", body: drawing.asPng() };
  if (hasText) {
    if (kept.size === MAX_KEPT) kept.clear();
    kept.set(markup, picture);
  }
  return picture;
}
