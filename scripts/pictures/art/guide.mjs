/*
 * Draws the two pictures that show how to copy an article's link. Both start from the same article
 * page; the second darkens it and lays the menu over its lower part. A red ring marks the place to
 * tap, at fixed coordinates that must match the drawn icons.
 */
import { place } from "../kit/glyph.mjs";
import { svg } from "../kit/svg.mjs";
import { middle, words } from "../kit/words.mjs";

const bar = (x, y, width, height = 7, colour = "#e3e8f0") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${colour}"/>`;

/**
 * The radius stops at 17, so a ring of 34 by 34 is a circle and a taller one a rounded frame.
 */
const ring = (x, y, width, height) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${Math.min(height / 2, 17)}" fill="none" stroke="#f4333c" stroke-width="2.5"/>`;

const article =
  `<path fill="#f1f5fb" d="M0 0h319v190H0z"/><path fill="#fff" d="M40 18h239v172H40z"/>` +
  `<path fill="#f7f8fa" d="M40 18h239v34H40z"/>${place("x", "regular", 58, 35, 16, "#333")}${place("dots-three", "bold", 259, 35, 22, "#333")}` +
  words("公众号文章", 159.5, 40, 14, "#333", middle) +
  bar(56, 66, 170, 11, "#c9d3e2") +
  bar(56, 84, 90) +
  `<path fill="#dbe8fb" d="M56 100h207v62H56z"/>${place("image", "duotone", 159, 131, 40, "#7fa9e6")}` +
  bar(56, 170, 207);

const menu = [
  ["paper-plane-tilt", "发送"],
  ["aperture", "朋友圈"],
  ["star", "收藏"],
  ["link-simple", "复制链接"],
]
  .map(([icon, name], index) => {
    // The centres are 74, 131, 188 and 245. The ring of the second step is centred on 245, so the
    // link's entry must stay the fourth.
    const x = 74 + index * 57;
    return `<rect x="${x - 18}" y="118" width="36" height="36" rx="9" fill="#fff"/>${place(icon, "regular", x, 136, 22, "#444")}${words(name, x, 170, 10, "#777", middle)}`;
  })
  .join("");

/** Shows how to copy the link of an article. Step "menu" opens the page's menu, and the other step copies the link. */
export function articleGuide(step) {
  // Any step other than "menu" gives the second picture.
  const body =
    step === "menu"
      ? article + ring(242, 18, 34, 34) + place("hand-pointing", "fill", 268, 62, 34, "#ff8739")
      : `${article}<path fill-opacity=".35" d="M40 18h239v172H40z"/><path fill="#f2f3f5" d="M40 104h239v86H40z"/>${menu}${ring(218, 111, 54, 67)}`;
  return svg(319, 190, body);
}
