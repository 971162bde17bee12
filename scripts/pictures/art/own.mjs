/*
 * Builds small pictures as SVG text from hand-written paths. Each function draws on a fixed grid
 * of its own and leaves it to the `viewBox` to scale the result to `size`, so the coordinates stay
 * the same at all sizes. `penguin` is a bare path without a frame, on a grid that fits the 100
 * units of `drawnDisc`.
 */
import { gradient, svg } from "../kit/svg.mjs";

/** A flexed arm, which the icon set doesn't have. */
export function muscle(size) {
  const body =
    gradient("a", "#ffe07a", "#ffc738", "down") +
    `<path fill="url(#a)" stroke="#8a5215" stroke-width="3" stroke-linejoin="round" stroke-linecap="round" ` +
    `d="M14 6l9-2c4 0 5 4 3 7l-5 3-2 9c4-4 10-6 15-4 7 2 10 9 9 16-2 6-9 9-18 9-8 0-15-1-19-4 0-13 2-24 8-34z"/>` +
    `<path fill="none" stroke="#8a5215" stroke-width="2.6" stroke-linecap="round" d="M19 23c-1 4 0 7 3 9M17 14l4 0M33 27c2 1 3 3 3 5"/>`;
  return svg(size, size, body, { viewBox: "1 0 48 48" });
}

/** The penguin of the QQ messenger, in white for a coloured disc. */
export const penguin = `<path fill="#fff" d="M50 22c-11 0-18 8-18 19v7c-5 6-8 12-8 17 0 3 1 5 2 5 2 0 4-2 6-5 1 4 3 7 6 9-3 1-5 3-5 5 0 3 6 4 11 4 3 0 5 0 6-1 1 1 3 1 6 1 5 0 11-1 11-4 0-2-2-4-5-5 3-2 5-5 6-9 2 3 4 5 6 5 1 0 2-2 2-5 0-5-3-11-8-17v-7c0-11-7-19-18-19z"/>`;

/** The knob of a slider. */
export function thumb(size, colour) {
  // The dark disc lies one unit lower and comes first, so the white knob covers all but a thin
  // shadow at the bottom.
  const knob =
    `<circle cx="12" cy="13" r="10" fill="#000" fill-opacity=".08"/>` +
    `<circle cx="12" cy="12" r="10" fill="#fff" stroke="#dfe4ea" stroke-width=".6"/>` +
    `<path d="M9.5 9v6M14.5 9v6" stroke="${colour}" stroke-width="1.6" stroke-linecap="round"/>`;
  return svg(size, size, knob, { viewBox: "0 0 24 24" });
}

/** The tile for adding a picture. */
export function addTile(size) {
  const frame = `<rect x="1" y="1" width="64" height="64" rx="4" fill="#f7f8fa" stroke="#d5d9e0" stroke-dasharray="4 3"/>`;
  return svg(size, size, `${frame}<path d="M33 22v22M22 33h22" stroke="#b3b9c4" stroke-width="2" stroke-linecap="round"/>`, {
    viewBox: "0 0 66 66",
  });
}

export function rainbow(size) {
  // All bows share the centre x = 28: the first starts at 6 with radius 22, the last at 19.6 with
  // radius 8.4. The step of 3.4 is less than the stroke of 3.6, so no gaps show.
  const bows = ["#f5516c", "#ff9d3b", "#ffd23e", "#3fcf8e", "#3f9bff"].map(
    (colour, index) =>
      `<path d="M${6 + index * 3.4} 38a${22 - index * 3.4} ${22 - index * 3.4} 0 0 1 ${44 - index * 6.8} 0" stroke="${colour}"/>`,
  );
  const cloud = (x) =>
    `<path transform="translate(${x} 34)" d="M4 12a4.5 4.5 0 0 1 0-9 6 6 0 0 1 11-1 5 5 0 0 1 1 10z" fill="#fff" stroke="#9db9de" stroke-width="1.5"/>`;
  // The clouds come last, to cover the ends of the bows.
  return svg(size, size, `<g fill="none" stroke-width="3.6">${bows.join("")}</g>${cloud(0)}${cloud(36)}`, { viewBox: "-1 3 58 58" });
}
