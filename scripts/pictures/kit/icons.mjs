import { frameOf } from "./extent.mjs";
import { GRID, glyph, place } from "./glyph.mjs";
import { lighter, palette } from "./palette.mjs";
import { gradient, svg } from "./svg.mjs";

/** The side of the visible part of an icon's square. The margin is cut off, because it would be too wide for small icons. */
const BODY = 224;

/** Returns the weight with lines about 1.5 units thick at this size, so that icons of all sizes have the same style. */
function weightFor(size) {
  if (size <= 18) return "bold";
  if (size <= 30) return "regular";
  return size <= 44 ? "light" : "thin";
}

function single(name, weight, size, colour) {
  const drawing = glyph(name, weight);
  return svg(size, size, drawing, { viewBox: frameOf(drawing, GRID, BODY), attributes: `fill="${colour}"` });
}

/** An outlined icon. */
export const line = (name, size, colour) => single(name, weightFor(size), size, colour);

/** A filled icon. */
export const solid = (name, size, colour) => single(name, "fill", size, colour);

/** An outlined icon with a pale body, for the larger rows and sections. */
export const duo = (name, size, colour) => single(name, "duotone", size, colour);

/** A white drawing on a coloured disc. The drawing's coordinates go from 0 to 100. */
export function drawnDisc(drawing, size, colour) {
  const body = `${gradient("a", lighter(colour), colour)}<circle cx="50" cy="50" r="50" fill="url(#a)"/>${drawing}`;
  return svg(size, size, body, { viewBox: "0 0 100 100" });
}

/** A white icon on a coloured disc. */
export function disc(name, size, colour, share = 0.58) {
  return drawnDisc(place(name, "fill", 50, 50, share * 100, palette.white), size, colour);
}

/** A white icon on a coloured tile with round corners. */
export function tile(name, size, colour, share = 0.62) {
  const half = size / 2;
  const corner = Math.round(size * 0.28);
  const body = `${gradient("a", lighter(colour), colour)}<rect width="${size}" height="${size}" rx="${corner}" fill="url(#a)"/>`;
  return svg(size, size, body + place(name, "fill", half, half, size * share, palette.white));
}

/** A coloured icon on a pale disc of the same colour. */
export function tinted(name, size, colour, share = 0.56) {
  const half = size / 2;
  const ground = `<circle cx="${half}" cy="${half}" r="${half}" fill="${colour}" fill-opacity=".12"/>`;
  return svg(size, size, ground + place(name, "fill", half, half, size * share, colour));
}

/** The small triangle of a menu heading. */
export function triangle(size, colour) {
  const shape = `<path d="M0 1h10L5 9z" stroke="${colour}" stroke-width="1.2" stroke-linejoin="round"/>`;
  return svg(size, size, shape, { viewBox: "-1 0 12 10", attributes: `fill="${colour}"` });
}

/** The sign of the content's kind, for the lower right corner of a cover. */
export function cornerKind(name, size, colour) {
  const ground = `<path d="M8 0h10v18H0V8a8 8 0 0 1 8-8z" fill="${colour}"/>`;
  return svg(size, size, ground + place(name, "fill", 9.5, 9.5, 12, palette.white), { viewBox: "0 0 18 18" });
}
