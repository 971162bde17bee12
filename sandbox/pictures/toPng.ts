import { renderAsync } from "@resvg/resvg-js";
import type { Picture } from "./Picture";

/**
 * Turns a drawing into pixels, while the sandbox goes on answering. Reading the machine's fonts takes longer than
 * most drawings, so it's done only for text.
 */
export async function toPng(markup: string, { hasText }: { hasText: boolean }): Promise<Picture> {
  const drawing = await renderAsync(markup, { font: { loadSystemFonts: hasText }, logLevel: "off" });
  return { type: "image/png", body: drawing.asPng() };
}
