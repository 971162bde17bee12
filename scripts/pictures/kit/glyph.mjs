import { readFileSync } from "node:fs";
import { short } from "./svg.mjs";

/** The icon set draws on a square of 256. */
export const GRID = 256;

/** Icons that are all line: the set fills them as a plate with the line cut out, which reads as another icon. */
const bodiless = /^(arrows?-(?!fat)|caret|chart-line|check$|copy|frame|graph|link|list|plus$|sort|text-align|x$)/;

/** The paths of an icon of the set. `weight`: thin, light, regular, bold, fill or duotone. */
export function glyph(name, asked = "regular") {
  const weight = asked === "fill" && bodiless.test(name) ? "bold" : asked;
  const file = weight === "regular" ? name : `${name}-${weight}`;
  const markup = readFileSync(new URL(import.meta.resolve(`@phosphor-icons/core/assets/${weight}/${file}.svg`)), "utf8");
  return markup.slice(markup.indexOf(">") + 1, markup.lastIndexOf("</svg>"));
}

/** An icon inside a larger drawing: its centre, its size and its colour. */
export function place(name, weight, centreX, centreY, size, colour) {
  const scale = Math.round((size / GRID) * 10000) / 10000;
  const corner = `${short(centreX - size / 2)} ${short(centreY - size / 2)}`;
  return `<g transform="translate(${corner})scale(${scale})" fill="${colour}">${glyph(name, weight)}</g>`;
}
