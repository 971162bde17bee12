/*
 * Composes a picture from layers on a grid of 120 units: background, shadow, small ornaments, the
 * object from two weights of its icon, and the sign on top.
 */
import { glyph, place } from "../kit/glyph.mjs";
import { gradient, svg } from "../kit/svg.mjs";

const outline = "#769fd9";

/** The picture for an empty list or a missing page: an object on a soft background, with a small sign that shows the reason. */
export function scene(object, { sign = "magnifying-glass", signColour = "#5b9cf0", size = 120 } = {}) {
  // Only the first element of the duotone icon is kept, its pale body. The lines come from the
  // thin version.
  const [body] = glyph(object, "duotone").split(/(?<=\/>)/);
  const filled = body.replace(/ opacity="[\d.]+"/, ` fill="url(#b)"`);
  // The scale .3125 turns the icon's 256 units into 80, from 20 to 100 on the grid. A `sign` of
  // null leaves the sign out.
  const drawing =
    gradient("a", "#eaf2fe", "#d9e7fb", "down") +
    gradient("b", "#fff", "#b5d0f6", "down") +
    `<path fill="url(#a)" d="M14 62c-4-20 12-40 34-44 26-5 54 4 60 26 5 20-4 42-26 48-24 6-62 2-68-30z"/>` +
    `<ellipse cx="60" cy="103" rx="38" ry="4" fill="#e3ebf6"/>` +
    `<path d="M20 28h6m-3-3v6M99 22h5m-2.5-2.5v5" stroke="#b9d0f0" stroke-width="1.8" stroke-linecap="round"/>` +
    `<circle cx="104" cy="78" r="2.2" fill="#c6daf5"/><circle cx="15" cy="82" r="1.8" fill="#c6daf5"/>` +
    `<g transform="translate(20 20)scale(.3125)">${filled}<g fill="${outline}">${glyph(object, "thin")}</g></g>` +
    (sign
      ? `<circle cx="88" cy="86" r="12" fill="${signColour}" stroke="#fff" stroke-width="2.5"/>${place(sign, "bold", 88, 86, 14, "#fff")}`
      : "");
  return svg(size, size, drawing, { viewBox: "0 0 120 120" });
}
