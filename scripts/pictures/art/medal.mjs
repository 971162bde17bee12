/*
 * Draws award medals and crowned portrait rings as SVG, both coloured from one table of metals.
 * Each metal has a light, a middle and a dark tone, in this order, which the functions unpack by
 * position and turn into gradients. The laurels are drawn for the left side only and then
 * mirrored. The order of the joined strings decides what covers what, above all for the medal's
 * ribbon.
 */
import { place } from "../kit/glyph.mjs";
import { lettering } from "../kit/lettering.mjs";
import { gradient, svg } from "../kit/svg.mjs";

const metals = {
  bronze: ["#f6c9a0", "#c9793b", "#8f4c1c"],
  silver: ["#f4f7fb", "#a9b6c8", "#65748c"],
  gold: ["#ffe9a3", "#f2ae2e", "#a8690c"],
  ruby: ["#ffb3bd", "#e3475e", "#95162c"],
  sapphire: ["#b7dcff", "#3f8df0", "#14509f"],
  amethyst: ["#ddd0ff", "#8a6df0", "#4b2fae"],
};

/**
 * Makes the toothed edge by switching between the outer and the inner radius around the fixed
 * centre 120, 100. The start at minus a quarter turn puts the first tooth on top. With 20 teeth
 * there are 40 points, 9 degrees apart, and the first is at 120, 26.
 */
const points = (count, outer, inner) =>
  Array.from({ length: count * 2 }, (_, index) => {
    const angle = (index * Math.PI) / count - Math.PI / 2;
    const radius = index % 2 === 0 ? outer : inner;
    return [120 + radius * Math.cos(angle), 100 + radius * Math.sin(angle)].map((value) => Math.round(value * 10) / 10).join(" ");
  }).join(" ");

/** A medal: rays behind a toothed disc, laurels at its sides, and a ribbon that may carry its title. */
export function medal(metal, emblem, stars, title = "") {
  const [light, base, dark] = metals[metal];
  const leaf = (x, y, turn) => `<ellipse cx="0" cy="0" rx="5" ry="12" transform="translate(${x} ${y})rotate(${turn})"/>`;
  // These leaves are the left side. The matrix in the body maps x to 240 - x, so the leaf at 48
  // appears again at 192.
  const side = [leaf(48, 142, -58), leaf(37, 121, -36), leaf(33, 98, -14), leaf(36, 75, 8), leaf(45, 54, 30)].join("");
  // Centres the row on 120 for any number of stars: three stand at 102, 120 and 138, two at 111
  // and 129, and 0 gives an empty row.
  const starRow = Array.from({ length: stars }, (_, index) =>
    place("star", "fill", 120 + (index - (stars - 1) / 2) * 18, 138, 16, "#fff"),
  ).join("");
  // With a title the ribbon is a band across the medal's foot, and with an empty one it is two
  // hanging tails.
  const ribbon = title
    ? `<path fill="${dark}" d="M38 176h30v34l-14-9-16 9zM202 176h-30v34l14-9 16 9z"/><path fill="url(#r)" d="M52 166h136a6 6 0 0 1 6 6v28a6 6 0 0 1-6 6H52a6 6 0 0 1-6-6v-28a6 6 0 0 1 6-6z"/>${lettering(title, 120, 194, 23, { fill: "#fff", spacing: 3 })}`
    : `<path fill="url(#r)" d="M90 158l-16 58 22-10 14 18 12-54zM150 158l16 58-22-10-14 18-12-54z"/>`;
  // The tails are added before the disc, which hides their upper ends, but the band comes last so
  // that its title stays readable.
  const body =
    gradient("a", light, base, "down") +
    gradient("b", base, dark, "down") +
    gradient("r", "#f2566b", "#c92240", "down") +
    `<radialGradient id="g"><stop stop-color="${light}" stop-opacity=".75"/><stop offset="1" stop-color="${light}" stop-opacity="0"/>` +
    `</radialGradient>` +
    `<circle cx="120" cy="110" r="118" fill="url(#g)"/>` +
    (title ? "" : ribbon) +
    `<g fill="url(#a)">${side}<g transform="matrix(-1 0 0 1 240 0)">${side}</g></g>` +
    `<polygon points="${points(20, 74, 67)}" fill="url(#a)"/><circle cx="120" cy="100" r="60" fill="url(#b)"/>` +
    `<circle cx="120" cy="100" r="53" fill="none" stroke="${light}" stroke-width="2" stroke-dasharray="1 5" stroke-linecap="round"/>` +
    place(emblem, "fill", 120, 92, 66, "#fff") +
    starRow +
    (title ? ribbon : "");
  return svg(240, 240, body);
}

/** A ring with a crown, for an adviser's portrait on the podium. `wreath` adds laurels. */
export function crown(metal, size, { wreath = false } = {}) {
  const [light, base, dark] = metals[metal];
  // The wreath needs room outside the ring, so the ring gets thinner and the view box at the end
  // grows from 80 by 86 to 90 by 92.
  const ring = `<circle cx="45" cy="48" r="${wreath ? 35 : 33}" fill="none" stroke="url(#a)" stroke-width="${wreath ? 4 : 5}"/>`;
  const top =
    `<path fill="url(#a)" stroke="${dark}" stroke-width="1.2" stroke-linejoin="round" ` +
    `d="M29 20 25 4l11 6 9-10 9 10 11-6-4 16c-10-3-22-3-32 0z"/><circle cx="45" cy="12" r="2.4" fill="#fff"/>`;
  const leaf = (x, y, turn) => `<ellipse rx="3.2" ry="8" transform="translate(${x} ${y})rotate(${turn})"/>`;
  // Mirrored as in the medal, but around 45: the leaf at 31 returns at 59.
  const side = [leaf(31, 84, -72), leaf(18, 76, -50), leaf(9, 64, -28), leaf(5, 50, -8)].join("");
  const leaves = wreath ? `<g fill="url(#a)">${side}<g transform="matrix(-1 0 0 1 90 0)">${side}</g></g>` : "";
  return svg(size, size, gradient("a", light, base, "down") + ring + leaves + top, { viewBox: wreath ? "0 -1 90 92" : "5 -1 80 86" });
}
