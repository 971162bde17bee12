import { glyph } from "../kit/glyph.mjs";
import { lighter } from "../kit/palette.mjs";
import { gradient, rounded, svg } from "../kit/svg.mjs";

/** An icon as a sticker: a pale shape, a coloured body and an outline in another colour. */
export function sticker(name, size, body, outline) {
  const [area, ...drawn] = glyph(name, "duotone").split(/(?<=\/>)/);
  const coloured = area.replace(/ opacity="[\d.]+"/, ` fill="url(#a)"`);
  const whole = `<g fill="${lighter(body, 0.62)}">${glyph(name, "fill")}</g>`;
  return svg(size, size, gradient("a", lighter(body), body, "down") + whole + coloured + drawn.join(""), {
    viewBox: "2 2 252 252",
    attributes: `fill="${outline}"`,
  });
}

/** Splits an icon into one path for each outline, so that the inner outlines don't cut holes into a fill. */
function outlines(paths) {
  let [x, y] = [0, 0];
  return [...paths.matchAll(/([Mm])(-?[\d.]+)[ ,]?(-?[\d.]+)([^Zz]*)[Zz]/g)].map(([, command, toX, toY, rest]) => {
    const relative = command === "m";
    // A relative `m` starts from the beginning of the previous outline, because `z` has returned there.
    [x, y] = relative ? [x + Number(toX), y + Number(toY)] : [Number(toX), Number(toY)];
    const lineFollows = /^[ ,\d.-]/.test(rest);
    return `<path d="M${rounded(x)} ${rounded(y)}${lineFollows ? (relative ? "l" : "L") : ""}${rest.replace(/^,/, "")}z"/>`;
  });
}

/** The icon of a hand, filled with one colour and with a dark outline. */
export function gesture(name, size) {
  const line = glyph(name);
  const body = `<g fill="url(#a)">${outlines(line).join("")}</g>`;
  return svg(size, size, gradient("a", "#ffe07a", "#ffc738", "down") + body + line, {
    viewBox: "0 0 256 256",
    attributes: `fill="#8a5215"`,
  });
}
