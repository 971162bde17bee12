/*
 * Turns text into outlines from `letters.json`, so that no font is needed to show it. Widths and
 * outlines are in thousandths of the font size, and a character without an outline throws.
 */
import { readFileSync } from "node:fs";
import { rounded } from "./svg.mjs";

const letters = JSON.parse(readFileSync(new URL("letters.json", import.meta.url), "utf8"));

function letter(character) {
  if (!letters[character]) throw new Error(`No outline for "${character}": add it in letters.mjs`);
  return letters[character];
}

export function widthOf(text, size, spacing = 0) {
  const ems = [...text].reduce((sum, character) => sum + letter(character).width, 0);
  // Spacing counts only between characters, so the last one adds none.
  return (ems * size) / 1000 + spacing * ([...text].length - 1);
}

/** Draws a text as shapes, centred on `x` or starting there, with its baseline at `y`. */
export function lettering(text, x, y, size, { fill, anchor = "middle", spacing = 0, more = "" }) {
  let pen = 0;
  const path = [...text].map((character) => {
    const { width, path: outline } = letter(character);
    const moved = pen === 0 ? `<path d="${outline}"/>` : `<path transform="translate(${rounded(pen)})" d="${outline}"/>`;
    // The group's scale also shrinks the spacing, so it is enlarged first: at size 20, a spacing
    // of 2 becomes 100 units, and the scale .02 turns it back into 2.
    pen += width + (spacing * 1000) / size;
    return moved;
  });
  const start = anchor === "middle" ? x - widthOf(text, size, spacing) / 2 : x;
  return `<g transform="translate(${rounded(start)} ${rounded(y)})scale(${size / 1000})" fill="${fill}"${more && ` ${more}`}>${path.join("")}</g>`;
}
