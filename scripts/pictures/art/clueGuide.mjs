/*
 * Draws a tall picture, 375 units wide, with a headline and one numbered card for each step. The
 * pictures inside the cards are strings, built once while the module loads, in the coordinates of
 * a panel of 319 by 112. clueGuide maps card over the steps, and card places each one by its
 * index. The small drawing helpers are constants that the pictures call during loading, so they
 * must stay above them.
 */
import { place } from "../kit/glyph.mjs";
import { lettering } from "../kit/lettering.mjs";
import { palette } from "../kit/palette.mjs";
import { gradient, svg } from "../kit/svg.mjs";
import { middle, words } from "../kit/words.mjs";

const { brand, ink, grey, white, orange, green, wechat } = palette;

const sheet = (x, y, width, height, radius = 8) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="#fff"/>`;
const bar = (x, y, width) => `<rect x="${x}" y="${y}" width="${width}" height="6" rx="3" fill="#dfe6f1"/>`;
const bold = `font-weight="600"`;

/**
 * The circle, the icon and the name share x as their centre, so a target moves as a whole.
 */
const target = (icon, name, x, colour) =>
  `<circle cx="${x}" cy="45" r="23" fill="${colour}"/>${place(icon, "fill", x, 45, 30, white)}${words(name, x, 88, 13, "#555", middle)}`;

/** Step 1: the adviser shares the morning paper with one friend or with all. */
const sharing =
  sheet(14, 12, 108, 88) +
  lettering("财经早报", 68, 38, 16, { fill: brand }) +
  bar(28, 52, 80) +
  bar(28, 67, 80) +
  bar(28, 82, 50) +
  place("arrow-right", "bold", 150, 56, 24, "#8fb4ea") +
  target("wechat-logo", "微信好友", 205, wechat) +
  target("aperture", "朋友圈", 276, green);

/**
 * The portrait is drawn around its own origin, and the group moves it to x 46. Only the height
 * differs between its uses: 56 in the visitor's row and 38 in the lower sheet of step 3.
 */
const person = (y) =>
  `<g transform="translate(46 ${y})"><circle r="20" fill="#ffe3cd"/>` +
  `<path d="M-10 8C-13-5-10-16 0-16S13-5 10 8z" fill="#4b3a33"/><path d="M-14 14.3C-12 8-6 7-3 6h6c3 1 9 2 11 8.3a20 20 0 0 1-28 0z" fill="#f39a5f"/>` +
  `<path d="M-3 3h6v4a3 3 0 0 1-6 0z" fill="#f6c9a6"/><ellipse cy="-3" rx="7.5" ry="8.5" fill="#ffe0c6"/>` +
  `<path d="M-8.5-3C-9-11-5-14 0-14S9-11 8.5-3C5-4 2-6 1-9-1-6-4-4-8.5-3z" fill="#4b3a33"/>` +
  `<circle cx="-3" cy="-1.5" r="1" fill="#2b2a33"/><circle cx="3" cy="-1.5" r="1" fill="#2b2a33"/>` +
  `<path d="M-2 2c1 1.3 3 1.3 4 0" fill="none" stroke="#b4573f" stroke-linecap="round"/></g>`;

/** Step 2: the list of visitors shows who has opened the paper. */
const visitor =
  sheet(14, 12, 291, 88) +
  person(56) +
  words("小确幸", 78, 37, 15, ink, bold) +
  words("刚刚", 291, 37, 12, grey, `text-anchor="end"`) +
  words("访问了 财经早报", 78, 62, 13, "#555") +
  words("访问时长：3分12秒", 78, 85, 13, "#555");

/**
 * The text is centred at x + 70.5, half of the width of 141. The buttons at 14 and 164 leave a gap
 * of 9 and end at 305, flush with the sheet above them.
 */
const choice = (text, x) =>
  `<rect x="${x}" y="73" width="141" height="28" rx="14" fill="${brand}" fill-opacity=".1"/>${words(text, x + 70.5, 92, 13, brand, middle)}`;

/** Step 3: the visitor's row with its button, and the two actions that the button offers. */
const conversion =
  sheet(14, 12, 291, 52) +
  person(38) +
  words("小确幸", 78, 43, 15, ink, bold) +
  `<rect x="230" y="24" width="60" height="28" rx="14" fill="none" stroke="${brand}" stroke-width="1.2"/>${words("转化", 260, 43, 13, brand, middle)}` +
  place("hand-pointing", "fill", 282, 58, 28, orange) +
  choice("转化为新客户", 14) +
  choice("合并至已有客户", 164);

/**
 * The order matters: a step's position in this list gives both its printed number and its place in
 * the picture.
 */
const steps = [
  { title: "分享内容", text: "把早报、海报、文章或产品分享到微信", colour: brand, picture: sharing },
  { title: "看到谁看过", text: "有人打开，就会出现在您的营销线索里", colour: orange, picture: visitor },
  { title: "转为客户", text: "聊过以后点“转化”，对方就成为您的客户", colour: green, picture: conversion },
];

/**
 * The first card starts here, below the headline and the subtitle, whose baselines are at 53 and
 * 84.
 */
const TOP = 106;
/**
 * Must hold the panel, which starts at 80 and is 112 high. It ends at 192 and leaves 14 below it.
 */
const HEIGHT = 206;
const GAP = 12;

/**
 * Receives the index from map. The second card, index 1, starts at 106 + 218 = 324. A card of 343
 * leaves a margin of 16 at both sides of the picture.
 */
function card({ title, text, colour, picture }, index) {
  return (
    `<g transform="translate(16 ${TOP + index * (HEIGHT + GAP)})">${sheet(0, 0, 343, HEIGHT, 12)}` +
    `<circle cx="26" cy="28" r="13" fill="${colour}"/>${lettering(String(index + 1), 26, 33.5, 15, { fill: white })}` +
    `${lettering(title, 48, 34.5, 18, { fill: "#292929", anchor: "start" })}${words(text, 13, 66, 14, "#666")}` +
    `<g transform="translate(12 80)"><rect width="319" height="112" rx="10" fill="#eff5fd"/>${picture}</g></g>`
  );
}

/** Explains in three steps how advisers win customers by sharing. */
export function clueGuide() {
  // Each step counts with its gap, so the last gap becomes the bottom margin: 106 + 3 × 218 = 760.
  const height = TOP + steps.length * (HEIGHT + GAP);
  return svg(
    375,
    height,
    `${gradient("a", "#2f8bff", "#8ec2ff", "down")}<path fill="url(#a)" d="M0 0h375v${height}H0z"/>` +
      lettering("三步找到新客户", 187.5, 53, 29, { fill: white, spacing: 2 }) +
      words("分享内容，让感兴趣的人来找您", 187.5, 84, 15, white, middle) +
      steps.map(card).join(""),
  );
}
