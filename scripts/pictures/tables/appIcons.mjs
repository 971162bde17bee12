import { blue, mark, sign } from "../art/brand.mjs";
import { gradient, svg } from "../kit/svg.mjs";

export const favicon = mark(64, blue);

/** An icon that the phone crops to its own shape. The colour reaches the edges, and the logo is small enough not to be cropped. */
function uncut(size, scale) {
  const edge = 50 * (1 - scale);
  const placed = `<g transform="translate(${edge} ${edge})scale(${scale})">${sign}</g>`;
  return svg(size, size, `${gradient("a", ...blue)}<path fill="url(#a)" d="M0 0h100v100H0z"/>${placed}`, { viewBox: "0 0 100 100" });
}

export const appIcons = {
  "icon-192.png": mark(192, blue),
  "icon-512.png": mark(512, blue),
  "icon-maskable-512.png": uncut(512, 0.72),
  "icon-apple-180.png": uncut(180, 1),
};
