import { blue, mark, sign } from "../art/brand.mjs";
import { gradient, svg } from "../kit/svg.mjs";

export const favicon = mark(64, blue);

/** The system cuts this one to a shape of its own: colour to the edges, the sign well inside. */
const maskable = svg(
  512,
  512,
  `${gradient("a", ...blue)}<path fill="url(#a)" d="M0 0h100v100H0z"/><g transform="translate(14 14)scale(.72)">${sign}</g>`,
  { box: "0 0 100 100" },
);

export const appIcons = {
  "icon-192.png": mark(192, blue),
  "icon-512.png": mark(512, blue),
  "icon-maskable-512.png": maskable,
};
