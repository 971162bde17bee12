/*
 * Draws backgrounds and decorative surfaces as complete SVG pictures, sized by the caller. Most
 * shapes are fractions of the width and height, so they keep their proportions at other sizes.
 * waves is also the base of banner, which passes its icon and headline in as extra markup to be
 * drawn above the waves. Elements are painted in the order of the string, so the ground has to
 * come before the decoration.
 */
import { place } from "../kit/glyph.mjs";
import { lettering } from "../kit/lettering.mjs";
import { lighter } from "../kit/palette.mjs";
import { gradient, svg } from "../kit/svg.mjs";

/** A coloured background with soft waves, for cards and headers with white text. */
export function waves(width, height, from, to, { corner = 0, more = "" } = {}) {
  const [w, h] = [width, height];
  // A corner above 0 opens a clipping group here, and the same condition must close it at the end.
  // The extra markup stands inside the group, so the round corners cut it, too. The widths of each
  // wave's two curves add up to the full width, 0.6 + 0.4 and 0.7 + 0.3, so that it reaches the
  // right edge.
  const body =
    gradient("a", from, to) +
    (corner ? `<clipPath id="c"><rect width="${w}" height="${h}" rx="${corner}"/></clipPath><g clip-path="url(#c)">` : "") +
    `<path fill="url(#a)" d="M0 0h${w}v${h}H0z"/>` +
    `<g fill="#fff"><circle cx="${r(w * 0.9)}" cy="${r(h * 0.08)}" r="${r(h * 0.5)}" fill-opacity=".07"/>` +
    `<circle cx="${r(w * 0.72)}" cy="${r(h * -0.1)}" r="${r(h * 0.36)}" fill-opacity=".06"/>` +
    `<path fill-opacity=".07" d="M0 ${r(h * 0.72)}c${r(w * 0.2)}-${r(h * 0.22)} ${r(w * 0.38)} ${r(h * 0.2)} ${r(w * 0.6)} 0s${r(w * 0.3)}-${r(h * 0.14)} ${r(w * 0.4)}-${r(h * 0.05)}v${h}H0z"/>` +
    `<path fill-opacity=".08" d="M0 ${r(h * 0.86)}c${r(w * 0.25)}-${r(h * 0.2)} ${r(w * 0.45)} ${r(h * 0.14)} ${r(w * 0.7)}-${r(h * 0.04)}s${r(w * 0.2)}-${r(h * 0.06)} ${r(w * 0.3)} 0v${h}H0z"/>` +
    `</g>` +
    more +
    (corner ? "</g>" : "");
  return svg(w, h, body);
}

/**
 * Rounds to one decimal, which keeps the paths short: 12.34 becomes 12.3. The constant may stand
 * below waves because it is read only when a picture is drawn, after the module has loaded.
 */
const r = (value) => Math.round(value * 10) / 10;

/** A banner with a headline and its subject's icon. */
export function banner(width, height, from, to, icon, title, { corner = 0, size = height * 0.2 } = {}) {
  // All places follow from the height. At a height of 100 the headline has size 20 and its
  // baseline at 57.6, the line below it is at 69 and 32 long, and the icon's centre is 62 from the
  // right edge.
  const more =
    place(icon, "duotone", width - height * 0.62, height * 0.5, height * 0.86, "#fff") +
    lettering(title, r(width * 0.07), r(height * 0.5 + size * 0.38), size, { fill: "#fff", anchor: "start", spacing: size * 0.08 }) +
    `<path d="M${r(width * 0.07)} ${r(height * 0.5 + size * 0.95)}h${r(size * 1.6)}" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-opacity=".7"/>`;
  return waves(width, height, from, to, { corner, more });
}

/** The placeholder for a missing cover, with an icon of the content's kind. */
export function noCover(width, height, icon, tint = "#5b8fd8") {
  // The shorter side decides, so that the icon fits into wide and tall covers alike: 300 by 200
  // gives 84.
  const size = Math.min(width, height) * 0.42;
  const [w, h] = [width, height];
  const body =
    gradient("a", lighter(tint, 0.9), lighter(tint, 0.76)) +
    `<path fill="url(#a)" d="M0 0h${w}v${h}H0z"/>` +
    `<path fill="#fff" fill-opacity=".45" d="M0 ${r(h * 0.8)} ${r(w * 0.3)} ${r(h * 0.52)} ${r(w * 0.5)} ${r(h * 0.72)} ${r(w * 0.72)} ${r(h * 0.44)} ${w} ${r(h * 0.74)}V${h}H0z"/>` +
    place(icon, "duotone", w / 2, h / 2, size, lighter(tint, 0.3));
  return svg(w, h, body);
}

/** A dark gradient for the bottom of a cover, so that white text is readable there. */
export function fade(width, height) {
  // The stops name no colour, and SVG then uses black. Only the opacity changes, from 0 at the top
  // to .6 at the bottom.
  const shade = `<linearGradient id="a" x2="0" y2="1"><stop stop-opacity="0"/><stop offset="1" stop-opacity=".6"/></linearGradient>`;
  return svg(width, height, `${shade}<path fill="url(#a)" d="M0 0h${width}v${height}H0z"/>`);
}

/** A calendar sheet: white paper that hangs on rings. */
export function paper(width, height) {
  // Each ring is a vertical stroke from y 2 to 16. It crosses the sheet's upper edge at 9, so the
  // paper seems to hang on it.
  const rings = [0.2, 0.4, 0.6, 0.8].map((share) => `M${r(width * share)} 2v14`).join("");
  // The sheet keeps 1 unit free at the left, right and bottom, so that its outline isn't cut off.
  const body =
    `<rect x="1" y="9" width="${width - 2}" height="${height - 10}" rx="6" fill="#fff" stroke="#e4e9f1"/>` +
    `<path d="M7 ${height - 5}h${width - 14}" stroke="#eef2f8" stroke-width="2"/>` +
    `<path d="${rings}" stroke="#9fb4d4" stroke-width="4" stroke-linecap="round"/>`;
  return svg(width, height, body);
}

/** The background of the champion's card: rays from behind the portrait in the middle. */
export function podium(width, height) {
  // Twelve rays start 30 degrees apart and are 13 degrees wide, which leaves gaps of 17 degrees.
  const rays = Array.from({ length: 12 }, (_, index) => {
    const [from, to] = [index * 30, index * 30 + 13].map((degrees) => (degrees * Math.PI) / 180);
    // The rays have a fixed length of 260 from the centre. They reach the corners only while half
    // of the card's diagonal is shorter than that, and the clip path cuts off what sticks out.
    const point = (angle) => `${r(width / 2 + 260 * Math.cos(angle))} ${r(height / 2 + 260 * Math.sin(angle))}`;
    return `M${r(width / 2)} ${r(height / 2)} ${point(from)} ${point(to)}z`;
  }).join("");
  const body =
    gradient("a", "#3d95ff", "#1458d6", "down") +
    `<clipPath id="c"><rect width="${width}" height="${height}" rx="8"/></clipPath><g clip-path="url(#c)">` +
    `<path fill="url(#a)" d="M0 0h${width}v${height}H0z"/><path fill="#fff" fill-opacity=".07" d="${rays}"/>` +
    `<ellipse cx="${width / 2}" cy="${height}" rx="130" ry="24" fill="#fff" fill-opacity=".14"/></g>`;
  return svg(width, height, body);
}
