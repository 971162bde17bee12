import { readFileSync } from "node:fs";
import { rounded } from "./svg.mjs";

/** The side of the square in which the icons are drawn. */
export const GRID = 256;

/** Icons that consist only of lines. Their bold version replaces the filled one, which is a plate with the lines cut out. */
const lineIcons = /^(arrows?-(?!fat)|caret|chart-line|check$|copy|frame|graph|link|list|plus$|sort|text-align|x$)/;

/** Our own filled versions of some icons. Those of the icon set are partly hollow, and look like the outlined ones in the tab bar. */
const filledIcons = {
  "graduation-cap":
    `<path d="M252 89L132 25a8 8 0 0 0-8 0L4 89a8 8 0 0 0 0 14l120 64a8 8 0 0 0 8 0l120-64a8 8 0 0 0 0-14zM232 104v76a8 8 0 0 0 16 0v-76z"/>` +
    `<path d="M124 184L36 137v31a16 16 0 0 0 4 11c13 15 40 37 88 37s75-22 88-37a16 16 0 0 0 4-11v-31l-88 47a8 8 0 0 1-8 0z"/>`,
  "hand-coins":
    `<path d="M128 57a36 36 0 0 1 55-27 4 4 0 0 1 0 7 52 52 0 0 0-31 47v3a4 4 0 0 1-6 4 36 36 0 0 1-18-34z"/><circle cx="204" cy="84" r="36"/>` +
    `<path fill-rule="evenodd" d="M240 161a24 24 0 0 1-14 22l-39 16-65 17H16a16 16 0 0 1-16-16v-40a16 16 0 0 1 16-16h29l22-23a32 32 0 0 1 23-9h50a28 28 0 0 1 27 34l42-9a25 25 0 0 1 31 24zM112 150a7 7 0 0 0 0 14h32l23-17-24 3z"/>`,
};

/** Returns the paths of an icon in one of the weights thin, light, regular, bold, fill and duotone. */
export function glyph(name, requestedWeight = "regular") {
  if (requestedWeight === "fill" && name in filledIcons) return filledIcons[name];
  const weight = requestedWeight === "fill" && lineIcons.test(name) ? "bold" : requestedWeight;
  const file = weight === "regular" ? name : `${name}-${weight}`;
  const markup = readFileSync(new URL(import.meta.resolve(`@phosphor-icons/core/assets/${weight}/${file}.svg`)), "utf8");
  return markup.slice(markup.indexOf(">") + 1, markup.lastIndexOf("</svg>"));
}

/** Returns an icon as a part of a larger drawing. */
export function place(name, weight, centreX, centreY, size, colour) {
  const scale = Math.round((size / GRID) * 10000) / 10000;
  const corner = `${rounded(centreX - size / 2)} ${rounded(centreY - size / 2)}`;
  return `<g transform="translate(${corner})scale(${scale})" fill="${colour}">${glyph(name, weight)}</g>`;
}
