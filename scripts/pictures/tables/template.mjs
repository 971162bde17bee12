/*
 * Draws the pictures for configurable pages under flat names, without folders. Subjects become
 * tiles, tabs become pairs of icons, and two local helpers compose the cubes and the headline
 * title from lower-level parts. `index.mjs` does not merge this table, so its names are not
 * covered by the check for duplicates there.
 */
import { banner, waves } from "../art/ground.mjs";
import { place } from "../kit/glyph.mjs";
import { line, solid, tile } from "../kit/icons.mjs";
import { lettering, widthOf } from "../kit/lettering.mjs";
import { palette } from "../kit/palette.mjs";
import { svg } from "../kit/svg.mjs";

const { brand, red, orange, gold, green, teal, violet, pink } = palette;

/** Icons for the pages that an enterprise configures, by the end of their file names: `poster` is shown for "apps_poster.png". */
const subjects = {
  poster: ["image", violet],
  transmit: ["share-fat", teal],
  card: ["identification-card", brand],
  market: ["binoculars", orange],
  atlas: ["graph", violet],
  bi: ["chart-bar", brand],
  content: ["newspaper", red],
  education: ["graduation-cap", green],
  activity: ["confetti", pink],
  talent: ["trophy", gold],
  applications: ["squares-four", brand],
  headline: ["sun-horizon", orange],
  helper: ["umbrella", gold],
  alert: ["footprints", teal],
  fee: ["coins", gold],
  performance: ["trend-up", red],
  team: ["users-three", brand],
  appoint: ["clipboard-text", orange],
  reservation: ["signature", violet],
  insurance: ["shield-check", teal],
  strategy: ["chart-pie-slice", brand],
  tracking: ["chat-centered-text", green],
  invitations: ["envelope-open", pink],
  disclosure: ["file-magnifying-glass", orange],
  cs: ["headset", violet],
  profile: ["user", brand],
  calendar: ["calendar-check", red],
  conversation: ["chats-circle", teal],
  message: ["bell", orange],
  service: ["hand-coins", brand],
  investor: ["users", green],
  trust: ["bank", brand],
  securities: ["chart-line-up", red],
  fund: ["chart-donut", violet],
  affairs: ["scales", teal],
  overseas: ["globe-hemisphere-west", green],
  bank: ["piggy-bank", orange],
  policy: ["umbrella", pink],
};

/**
 * Holds the same five pairs as `icons` in `tabs.mjs`, as a separate copy. A new tab or icon has to
 * be entered in both to keep them alike.
 */
const tabIcons = { home: "house", service: "hand-coins", studio: "briefcase", investor: "users", college: "graduation-cap" };

/**
 * Places a large pale icon and a title on a waved ground, with a layout that depends on the
 * proportions of the cube.
 */
function cube(width, height, from, to, icon, title) {
  // At a width of 154 the limit is 92.4, so a height of 154 counts as tall and one of 72 does not.
  const tall = height > width * 0.6;
  // A tall cube scales both coordinates: 154 by 154 puts an icon of 86 at 95.48 and 101.64. A flat
  // one keeps the icon 34 from the right edge, so 154 by 72 puts an icon of 62 at 120 and 41.76.
  // The ending `66` in the colour makes the white 40% opaque, which lets the ground show through.
  const picture = tall
    ? place(icon, "fill", width * 0.62, height * 0.66, 86, "#ffffff66")
    : place(icon, "fill", width - 34, height * 0.58, 62, "#ffffff66");
  // The title comes after the icon because later SVG elements are painted over earlier ones. It
  // starts at 14 from the left whatever its length.
  return waves(width, height, from, to, { more: picture + lettering(title, 14, 30, 17, { fill: "#fff", anchor: "start" }) });
}

/**
 * Makes a picture just wide enough for its text. `height` is also the size of the letters, so the
 * two grow together.
 */
function titlePicture(text, height, colour) {
  // Measured at the same size as it is drawn, then rounded up so that the picture has a whole
  // width no narrower than the text.
  const width = Math.ceil(widthOf(text, height));
  // The text is set from the middle of the width, and its baseline lies at 87% of the height, 17.4
  // for a height of 20, which leaves room below for strokes that drop under it.
  return svg(width, height, lettering(text, width / 2, height * 0.87, height, { fill: colour }));
}

/**
 * The subject's key is used unchanged as the picture's name, while a tab gets a prefix, as in
 * `tabbar-home` and `tabbar-home-select`. Spreads come first, so an entry written out below would
 * silently win over a generated one of the same name.
 */
export const template = {
  ...Object.fromEntries(Object.entries(subjects).map(([subject, [icon, colour]]) => [subject, tile(icon, 56, colour)])),
  ...Object.fromEntries(
    Object.entries(tabIcons).flatMap(([tab, icon]) => [
      [`tabbar-${tab}`, line(icon, 28, "#b8bdc9")],
      [`tabbar-${tab}-select`, solid(icon, 28, "#547def")],
    ]),
  ),
  "headline-cover": titlePicture("财经早报", 20, "#292929"),
  "activitynotifcation-def": tile("bell-ringing", 40, orange),
  "cube-1": cube(154, 154, "#4b9dff", "#1763e0", "graduation-cap", "投资者教育"),
  "cube-2": cube(154, 72, "#ffae6b", "#ff7f32", "identification-card", "智能名片"),
  "cube-3": cube(154, 72, "#4fd0a5", "#18a47c", "binoculars", "营销线索"),
  "group-cover": banner(347, 70, "#5aa9ff", "#2a6fe8", "users-three", "我的团队", { size: 20 }),
  "adshow-service": banner(347, 70, "#8c7bf4", "#5b46dc", "package", "产品提报", { size: 20 }),
};
