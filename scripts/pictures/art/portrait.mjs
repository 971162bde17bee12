import { gradient, svg } from "../kit/svg.mjs";

/** The disc's colour and the person's, which is darker so that the disc stays whole on a white page. */
const tones = {
  blue: ["#deebfd", "#8fb7f0"],
  green: ["#daf3e6", "#7fcda6"],
  orange: ["#ffead9", "#f9b184"],
  violet: ["#e8e4fd", "#aa9df2"],
};

const person = `<circle cx="50" cy="39" r="17"/><ellipse cx="50" cy="95" rx="34" ry="33"/>`;

/** A person without a picture. */
export function noPortrait(size, tone = "blue") {
  const [ground, figure] = tones[tone];
  const disc = `<circle cx="50" cy="50" r="50"`;
  const body = `<clipPath id="c">${disc}/></clipPath>${disc} fill="${ground}"/><g clip-path="url(#c)" fill="${figure}">${person}</g>`;
  return svg(size, size, body, { box: "0 0 100 100" });
}

/** The adviser in a suit that a business card shows until there is a photo, upright or lying. */
export function cardPortrait(width, height, scale) {
  const [x, y] = [width / 2 - 100 * scale, height - 200 * scale];
  const body =
    gradient("a", "#dcebff", "#a9ccf8", "down") +
    gradient("b", "#3f6fb5", "#28518f", "down") +
    `<path fill="url(#a)" d="M0 0h${width}v${height}H0z"/>` +
    `<circle cx="${width * 0.82}" cy="${height * 0.18}" r="${height * 0.3}" fill="#fff" fill-opacity=".25"/>` +
    `<circle cx="${width * 0.1}" cy="${height * 0.62}" r="${height * 0.2}" fill="#fff" fill-opacity=".2"/>` +
    `<g transform="translate(${x} ${y})scale(${scale})">` +
    `<path fill="url(#b)" d="M18 200c2-40 22-60 58-68h48c36 8 56 28 58 68z"/>` +
    `<path fill="#fff" d="m78 130 22 42 22-42-22-6z"/><path fill="#e3603f" d="m94 146h12l-3 9 6 26-9 12-9-12 6-26z"/>` +
    `<path fill="#f7c9a6" d="M84 108h32v22c0 8-8 14-16 14s-16-6-16-14z"/>` +
    `<path fill="#ffdcc0" d="M70 68c0-24 12-36 30-36s30 12 30 36c0 30-14 48-30 48S70 98 70 68z"/>` +
    `<path fill="#33415c" d="M66 72c-6-30 8-50 36-50 26 0 40 18 32 50l-5 2c0-14-4-22-12-26-14 6-32 6-40 0-5 6-6 14-6 26z"/>` +
    `<path fill="none" stroke="#a8694a" stroke-width="2.5" stroke-linecap="round" d="M92 98c5 4 11 4 16 0"/>` +
    `<circle cx="87" cy="78" r="2.6" fill="#33415c"/><circle cx="113" cy="78" r="2.6" fill="#33415c"/></g>`;
  return svg(width, height, body);
}
