import { lettering, widthOf } from "../kit/lettering.mjs";
import { lighter } from "../kit/palette.mjs";
import { gradient, svg } from "../kit/svg.mjs";

/** Lettering with a thick white rim and a coloured one around it, as on a sticker. */
function rimmed(text, x, y, size, colour) {
  const edge = (stroke, width) =>
    lettering(text, x, y, size, {
      fill: stroke,
      more: `stroke="${stroke}" stroke-width="${width * (1000 / size)}" stroke-linejoin="round"`,
    });
  return `${gradient("a", lighter(colour, 0.25), colour, "down")}${edge(colour, 5)}${edge("#fff", 2.6)}${lettering(text, x, y, size, { fill: colour })}`;
}

/** Words of praise in large letters. */
export function caption(text, width, height, colour, size) {
  return svg(
    width,
    height,
    `<g transform="rotate(-4 ${width / 2} ${height / 2})">${rimmed(text, width / 2, height / 2 + size * 0.37, size, colour)}</g>`,
  );
}

/** A digit of the praise counter. */
export function digit(character, size) {
  return svg(size, size, rimmed(character, size / 2, size * 0.82, size * 0.82, "#ff7a1f"));
}

/** A tag for the corner of a card. */
export function cornerTag(text, width, height, colour) {
  const ground = `<path fill="${colour}" d="M${height / 2} 0h${width - height / 2}v${height / 2}a${height / 2} ${height / 2} 0 0 1-${height / 2} ${height / 2}H0V${height / 2}a${height / 2} ${height / 2} 0 0 1 ${height / 2}-${height / 2}z"/>`;
  return svg(width, height, ground + lettering(text, width / 2, height * 0.72, height * 0.62, { fill: "#fff" }));
}

/** A name in white letters. The picture is as wide as the text. */
export function wordMark(text, size) {
  const width = Math.ceil(widthOf(text, size, 1)) + 2;
  return svg(width, size + 4, lettering(text, width / 2, size * 0.92, size, { fill: "#fff", spacing: 1 }));
}

/** The front page of the morning paper. */
export function morningPaper(size) {
  const body =
    gradient("a", "#5aa9ff", "#0a6cf0", "down") +
    `<rect width="50" height="50" rx="10" fill="url(#a)"/>` +
    `<path fill="#ffd76a" d="M25 6a8 8 0 0 1 8 8H17a8 8 0 0 1 8-8z"/>` +
    `<path fill="#fff" d="M10 14h30a2 2 0 0 1 2 2v24a3 3 0 0 1-3 3H11a3 3 0 0 1-3-3V16a2 2 0 0 1 2-2z"/>` +
    lettering("早报", 25, 29, 13, { fill: "#0a6cf0" }) +
    `<path d="M12 34h26M12 38h17" stroke="#b7d3f7" stroke-width="2" stroke-linecap="round"/>`;
  return svg(size, size, body, { viewBox: "0 0 50 50" });
}
