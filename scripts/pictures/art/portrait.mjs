import { gradient, rounded, svg } from "../kit/svg.mjs";

/** The colours of the disc and the person. The person is darker, so that the disc looks complete on a white page. */
const tones = {
  blue: ["#deebfd", "#8fb7f0"],
  green: ["#daf3e6", "#7fcda6"],
  orange: ["#ffead9", "#f9b184"],
  violet: ["#e8e4fd", "#aa9df2"],
};

const person = `<circle cx="50" cy="39" r="17"/><ellipse cx="50" cy="95" rx="34" ry="33"/>`;

/** The placeholder for a missing portrait. */
export function noPortrait(size, tone = "blue") {
  const [ground, figure] = tones[tone];
  const disc = `<circle cx="50" cy="50" r="50"`;
  const body = `<clipPath id="c">${disc}/></clipPath>${disc} fill="${ground}"/><g clip-path="url(#c)" fill="${figure}">${person}</g>`;
  return svg(size, size, body, { viewBox: "0 0 100 100" });
}

/** The placeholder for the photo on a business card: a person in a suit, upright or in landscape. */
export function cardPortrait(width, height, scale) {
  const [x, y] = [width / 2 - 100 * scale, height - 200 * scale];
  const body =
    gradient("a", "#eaf2fe", "#cadffa", "down") +
    gradient("b", "#6ea1ea", "#4c82d0", "down") +
    `<path fill="url(#a)" d="M0 0h${width}v${height}H0z"/>` +
    `<g transform="translate(${rounded(x)} ${rounded(y)})scale(${scale})">` +
    `<path fill="url(#b)" d="M6 200c0-42 20-60 64-70h60c44 10 64 28 64 70z"/>` +
    `<path fill="#fff" d="M72 128h56l-28 62z"/>` +
    `<path fill="#8fb7f0" d="M84 100h32v28l-16 16-16-16z"/><circle fill="#a8c8f5" cx="100" cy="76" r="39"/>` +
    `<path fill="#457bc9" d="M72 126l28 64v10L60 156l11-7-12-8zM128 126l-28 64v10l40-44-11-7 12-8z"/></g>`;
  return svg(width, height, body);
}
