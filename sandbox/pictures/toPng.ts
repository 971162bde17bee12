import { Resvg } from "@resvg/resvg-js";
import type { Picture } from "./Picture";

/** Turns a drawing into pixels. Reading the machine's fonts takes longer than most drawings, so it's done only for text. */
export function toPng(markup: string, { hasText }: { hasText: boolean }): Picture {
  const drawing = new Resvg(markup, { font: { loadSystemFonts: hasText }, logLevel: "off" });
  return { type: "image/png", body: drawing.render().asPng() };
}
