import { renderAsync } from "@resvg/resvg-js";
import type { Picture } from "./Picture";

/**
 * Converts a drawing to a PNG without blocking the sandbox. The machine's fonts are loaded only if the drawing has text,
 * because loading them takes longer than most drawings.
 */
export async function toPng(markup: string, { hasText }: { hasText: boolean }): Promise<Picture> {
  const drawing = await renderAsync(markup, { font: { loadSystemFonts: hasText }, logLevel: "off" });
  return { type: "image/png", body: drawing.asPng() };
}
