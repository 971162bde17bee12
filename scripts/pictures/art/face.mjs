/*
 * Draws round yellow emoji faces as SVG, each from a shared head and the features of its mood. The
 * features are strings, joined once while the module loads from helpers for strokes, eyes, mouths,
 * hearts and drops, so these helpers must stay above the table. They use a space of 48 by 48 with
 * the head's centre at 24, 24. face looks up the mood and lays its features over the head; only
 * the partying face has a smaller head, to make room for its hat.
 */
import { gradient, svg } from "../kit/svg.mjs";

const brown = "#6a3d12";
/**
 * Strokes without a fill, so an open curve stays a line and isn't closed to a surface.
 */
const lines = (d, width = 2.6, colour = brown) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * The gap is the distance of each eye from the middle, not between the eyes: 8 puts them at 16 and
 * 32. The cheeky face cuts this string at the first "/>" to keep just the left eye, so the left
 * circle must come first and must close itself.
 */
const dots = (y = 20, r = 2.8, gap = 8) =>
  `<circle cx="${24 - gap}" cy="${y}" r="${r}" fill="${brown}"/><circle cx="${24 + gap}" cy="${y}" r="${r}" fill="${brown}"/>`;
/**
 * Fills the path instead of stroking it, for mouths that stand open.
 */
const open = (d, colour = "#7c2f1d") => `<path d="${d}" fill="${colour}"/>`;
const blush = `<ellipse cx="10.5" cy="28" rx="4" ry="2.6" fill="#ff8a5c" fill-opacity=".6"/><ellipse cx="37.5" cy="28" rx="4" ry="2.6" fill="#ff8a5c" fill-opacity=".6"/>`;
/**
 * The look is a text of two numbers that shifts the pupils, while the whites stay in place. For
 * the haughty face, "2.2 2" moves the left pupil from 15, 19 to 17.2, 21.
 */
const whites = (look = "0 0") => {
  const [dx, dy] = look.split(" ").map(Number);
  return [15, 33]
    .map((x) => `<circle cx="${x}" cy="19" r="5.6" fill="#fff"/><circle cx="${x + dx}" cy="${19 + dy}" r="2.6" fill="${brown}"/>`)
    .join("");
};
/**
 * Drawn around its own origin, so that the scale doesn't shift it: x and y remain the place of its
 * centre at any size.
 */
const heart = (x, y, scale = 1) =>
  `<path transform="translate(${x} ${y})scale(${scale})" d="M0 6C-4 3-6.5.5-6.5-2.5-6.5-5-4.7-6-3.2-6-1.8-6-.6-5 0-3.8.6-5 1.8-6 3.2-6 4.7-6 6.5-5 6.5-2.5 6.5.5 4 3 0 6z" fill="#f0374f"/>`;
const drop = (x, y, scale = 1) =>
  `<path transform="translate(${x} ${y})scale(${scale})" d="M0-6c3 4 4 6 4 8a4 4 0 0 1-8 0c0-2 1-4 4-8z" fill="#3fb2f5"/>`;

const smile = lines("M14 29c4 7 16 7 20 0");
/**
 * The curves bulge upward here, as in laughing eyes, and downward in closedDown, because y grows
 * towards the bottom.
 */
const closedUp = lines("M11 21c2-4 6-4 8 0M29 21c2-4 6-4 8 0");
const closedDown = lines("M11 19c2 3.5 6 3.5 8 0M29 19c2 3.5 6 3.5 8 0");

/** The eyes, mouth and other features of each face, by its mood. */
const features = {
  smile: dots() + smile,
  pout: dots() + lines("M15 36c4-1 7-6 18-4"),
  loving: heart(14.5, 19, 1.05) + heart(33.5, 19, 1.05) + open("M13 28h22c0 6-5 10-11 10s-11-4-11-10z"),
  blank: whites() + lines("M19 33h10"),
  cool:
    `<path d="M5 15h38v3l-2 1c0 6-3 9-8 9s-7-3-8-8h-2c-1 5-3 8-8 8s-8-3-8-9l-2-1z" fill="#2b303b"/>` +
    `<path d="M11 18l4 0-3 6zM30 18h4l-3 6z" fill="#fff" fill-opacity=".35"/>` +
    lines("M16 33c5 4 11 4 16-1"),
  crying: closedDown + lines("M17 35c3-5 11-5 14 0") + `<path d="M12 23h5v17l-5-4zM31 23h5v13l-5 4z" fill="#55bdf8"/>`,
  silent: dots() + lines("M13 32h22") + lines("M17 29.5v5M22 29.5v5M26.5 29.5v5M31 29.5v5", 1.8),
  awkward: lines("M11 20h8M29 20h8") + blush + lines("M14 33c2-3 4-3 5 0s4 3 5 0 4-3 5 0 3 3 5 0", 2.2) + drop(38, 11, 0.8),
  grin:
    closedUp +
    `<path d="M11 27h26c0 7-5 11-13 11s-13-4-13-11z" fill="#fff" stroke="${brown}" stroke-width="2" stroke-linejoin="round"/>` +
    lines("M12.5 32h23M18 27.5v10M24 27.5v10.5M30 27.5v10", 1.1),
  surprised:
    dots(18, 3.2) + lines("M11 11c2-2 5-3 7-2M37 11c-2-2-5-3-7-2", 2) + `<ellipse cx="24" cy="33" rx="5" ry="6.5" fill="#7c2f1d"/>`,
  sad: dots(21) + lines("M10 15c3 0 6-1 8-3M38 15c-3 0-6-1-8-3", 2) + lines("M16 35c4-6 12-6 16 0"),
  pleased: closedUp + blush + open("M15 27h18c0 6-4 10-9 10s-9-4-9-10z"),
  haughty:
    whites("2.2 2") +
    `<path d="M8 13h14v5.5H8zM26 13h14v5.5H26z" fill="#ffd95b"/>` +
    lines("M9 18.5h12M27 18.5h12") +
    lines("M18 34c6 0 10-1 13-4"),
  terrified:
    `<path d="M2.2 21a22 22 0 0 1 43.6 0C38 13 10 13 2.2 21z" fill="#6fa8f0" fill-opacity=".75"/>` +
    whites() +
    open("M15 38c0-7 4-10 9-10s9 3 9 10c-3-2-5-2-9-2s-6 0-9 2z"),
  sweating: dots() + lines("M16 32c5-3 11-3 16 0") + drop(37, 13, 1.25),
  chuckle:
    lines("M11 16l7 4-7 4M37 16l-7 4 7 4") +
    open("M13 28h22c0 7-5 11-11 11s-11-4-11-11z") +
    `<path d="M18 36c3-4 9-4 12 0-3 4-9 4-12 0z" fill="#f2697a"/>`,
  hush:
    dots(19) +
    `<ellipse cx="24" cy="31" rx="4" ry="3.2" fill="#7c2f1d"/>` +
    `<path d="M21.5 27a2.5 2.5 0 0 1 5 0v14c4 0 6 2 6 6H17c0-4 1-6 4.5-8z" fill="#ffdcb0" stroke="${brown}" stroke-width="1.5"/>`,
  smug: lines("M10 14c3-2 6-2 8 0M30 14c2-2 5-2 8 0", 2) + lines("M11 20h8M29 20h8") + lines("M16 31c6 4 13 2 17-4") + blush,
  cheeky:
    dots(20).split("/>")[0] +
    "/>" +
    lines("M29 20c2-3 6-3 8 0") +
    lines("M13 28c5 5 17 5 22 0") +
    `<path d="M22 32h10v4a5 5 0 0 1-10 0z" fill="#f2536b"/>` +
    lines("M27 32v4", 1.4, "#c4344c"),
  partying: closedUp + open("M14 29h20c0 6-4 9-10 9s-10-3-10-9z"),
  content: closedDown + blush + lines("M17 29c3 4 11 4 14 0"),
};

/**
 * The ball on the tip reaches up to y -2.5, outside the usual 48 by 48 space. The hat therefore
 * needs the shifted view box that face gives to the partying mood.
 */
const partyHat =
  `<path d="M24-1 34 14c-6 3-14 3-20 0z" fill="#f0527d"/><path d="M19.5 6l11 4M16.5 10.5 29 15" stroke="#ffe16b" stroke-width="2"/>` +
  `<circle cx="24" cy="0" r="2.5" fill="#5cc8ff"/>` +
  `<path d="M4 8l3 3M43 6l-3 3M6 40l3-2M44 36l-3-2" stroke="#5cc8ff" stroke-width="2.4" stroke-linecap="round"/>` +
  `<circle cx="9" cy="3" r="1.6" fill="#62d191"/><circle cx="40" cy="14" r="1.6" fill="#f0527d"/>`;

/**
 * The mood must be a key of features, because the lookup has no fallback.
 */
export function face(mood, size) {
  // Both branches must include this gradient, since their heads refer to it by its id "a".
  const ground = gradient("a", "#ffe570", "#ffbe2e", "down");
  if (mood !== "partying")
    return svg(size, size, `${ground}<circle cx="24" cy="24" r="22" fill="url(#a)"/>${features[mood]}`, { viewBox: "0 0 48 48" });
  // SVG applies the scale first and then the shift. The features' centre moves from 24 to 24 × .89
  // + 2.6, about 24, and down to about 26.4, near the centre of the smaller head.
  const smaller = `<circle cx="24" cy="27" r="19" fill="url(#a)"/><g transform="translate(2.6 5)scale(.89)">${features[mood]}</g>`;
  // The hat comes last, because its brim at y 14 overlaps the head, which starts at y 8.
  return svg(size, size, ground + smaller + partyHat, { viewBox: "-1 -3 50 50" });
}
