/*
 * Draws small SVG pictures for choosing a card style: a preview of each style and the button that
 * opens the choice. The layouts are strings, built once while the module loads from bars for text,
 * a figure for the photo and an orange block for the logo. cardPreview only looks one up and lays
 * it over a common ground.
 */
import { place } from "../kit/glyph.mjs";
import { lettering } from "../kit/lettering.mjs";
import { gradient, svg } from "../kit/svg.mjs";

const bar = (x, y, width, colour = "#b9c6da", height = 4) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${colour}"/>`;
/**
 * The nested svg has its own 40 by 40 space, and "slice" fills the box and crops the excess. In a
 * box of 32 by 44 the figure grows to 44 by 44 and loses 6 at each side.
 */
const person = (x, y, width, height) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 40 40" preserveAspectRatio="xMidYMid slice">` +
  `<rect width="40" height="40" fill="#deebfd"/>` +
  `<g fill="#8fb7f0"><circle cx="20" cy="15" r="7"/><path d="M6 40c0-10 6-15 14-15s14 5 14 15z"/></g></svg>`;
const logo = (x, y) => `<rect x="${x}" y="${y}" width="16" height="8" rx="2" fill="#ff9d5c"/>`;
const dark = "#5c6f8f";

/** Small previews of the five card styles, with the positions of the photo, the name, the logo and the company. */
const layouts = {
  business:
    person(8, 16, 32, 44) + bar(46, 32, 28, dark, 5) + bar(46, 41, 20) + bar(46, 49, 34) + logo(76, 18) + bar(8, 66, 56) + bar(8, 73, 40),
  simple:
    bar(10, 24, 32, dark, 5) +
    bar(10, 33, 22) +
    bar(10, 41, 36) +
    `<rect x="62" y="24" width="28" height="16" rx="3" fill="#ff9d5c"/>` +
    bar(10, 64, 60) +
    bar(10, 71, 44),
  selfdom: `<path fill="#deebfd" d="M0 8h100v52H0z"/>${person(24, 8, 52, 52)}` + bar(10, 66, 30, dark, 5) + bar(10, 75, 40) + logo(74, 67),
  minimalism:
    bar(10, 34, 34, dark, 5) +
    bar(10, 44, 24) +
    bar(10, 52, 38) +
    `<clipPath id="p"><circle cx="74" cy="45" r="16"/></clipPath><g clip-path="url(#p)">${person(58, 29, 32, 32)}</g>`,
  noLogoBusiness: person(0, 8, 44, 74) + bar(62, 20, 30, dark, 5) + bar(70, 29, 22) + bar(56, 37, 36) + bar(52, 66, 40) + bar(62, 73, 30),
};

/**
 * The style must be a key of layouts, because the lookup has no fallback.
 */
export function cardPreview(style) {
  // The white card spans y 8 to 82, so the layouts must stay within that band.
  const ground = `<path fill="#f1f5fb" d="M0 0h100v90H0z"/><path fill="#fff" d="M0 8h100v74H0z"/>`;
  return svg(100, 90, ground + layouts[style]);
}

/** The button in the card's corner that opens the list of styles. */
export function changeStyleButton(width, height) {
  const body =
    gradient("a", "#ffa15c", "#ff7a26", "right") +
    `<path fill="url(#a)" d="M15 0h61v30H15a15 15 0 0 1 0-30z"/>` +
    place("t-shirt", "fill", 16, 15, 14, "#fff") +
    lettering("更换样式", 48, 19, 11, { fill: "#fff" });
  return svg(width, height, body);
}
