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

const target = (icon, name, x, colour) =>
  `<circle cx="${x}" cy="46" r="22" fill="${colour}"/>${place(icon, "fill", x, 46, 28, white)}${words(name, x, 87, 13, "#555", middle)}`;

/** This morning's paper goes to a friend or to all of them. */
const sharing =
  sheet(14, 12, 104, 84) +
  lettering("财经早报", 66, 36, 15, { fill: brand }) +
  bar(26, 48, 80) +
  bar(26, 62, 80) +
  bar(26, 76, 50) +
  place("arrow-right", "bold", 143, 54, 22, "#8fb4ea") +
  target("wechat-logo", "微信好友", 196, wechat) +
  target("aperture", "朋友圈", 268, green);

const person = (x, y) => `<circle cx="${x}" cy="${y}" r="19" fill="#ffe3cd"/>${place("user", "fill", x, y, 24, "#f39a5f")}`;

/** Who has opened it, as the list of visitors tells. */
const visitor =
  sheet(14, 12, 291, 84) +
  person(44, 54) +
  words("小确幸", 74, 36, 15, ink, bold) +
  words("刚刚", 293, 36, 12, grey, `text-anchor="end"`) +
  words("访问了 财经早报", 74, 60, 13, "#555") +
  words("访问时长：3分12秒", 74, 82, 13, "#555");

const choice = (text, x) =>
  `<rect x="${x}" y="74" width="140" height="28" rx="14" fill="${brand}" fill-opacity=".1"/>${words(text, x + 70, 93, 13, brand, middle)}`;

/** The clue's row, its button and what that offers. */
const conversion =
  sheet(14, 8, 291, 56) +
  person(44, 36) +
  words("小确幸", 74, 41, 15, ink, bold) +
  `<rect x="230" y="22" width="60" height="28" rx="14" fill="none" stroke="${brand}" stroke-width="1.2"/>${words("转化", 260, 41, 13, brand, middle)}` +
  place("hand-pointing", "fill", 282, 58, 28, orange) +
  choice("转化为新客户", 14) +
  choice("合并至已有客户", 165);

const steps = [
  { title: "分享内容", text: "把早报、海报、文章或产品分享到微信", colour: brand, picture: sharing },
  { title: "看到谁看过", text: "有人打开，就会出现在您的营销线索里", colour: orange, picture: visitor },
  { title: "转为客户", text: "聊过以后点“转化”，他就成为您的客户", colour: green, picture: conversion },
];

const TOP = 112;
const HEIGHT = 202;
const GAP = 14;

function card({ title, text, colour, picture }, index) {
  return (
    `<g transform="translate(16 ${TOP + index * (HEIGHT + GAP)})">${sheet(0, 0, 343, HEIGHT, 12)}` +
    `<circle cx="26" cy="28" r="13" fill="${colour}"/>${lettering(String(index + 1), 26, 33.5, 15, { fill: white })}` +
    `${lettering(title, 48, 34.5, 18, { fill: "#292929", anchor: "start" })}${words(text, 13, 66, 14, "#666")}` +
    `<g transform="translate(12 80)"><rect width="319" height="108" rx="10" fill="#eff5fd"/>${picture}</g></g>`
  );
}

/** How sharing wins customers: three steps, each with what the adviser sees there. */
export function clueGuide() {
  const height = TOP + steps.length * (HEIGHT + GAP) + 10;
  return svg(
    375,
    height,
    `${gradient("a", "#2f8bff", "#8ec2ff", "down")}<path fill="url(#a)" d="M0 0h375v${height}H0z"/>` +
      lettering("三步找到新客户", 187.5, 56, 29, { fill: white, spacing: 2 }) +
      words("分享内容，让感兴趣的人来找您", 187.5, 88, 15, white, middle) +
      steps.map(card).join(""),
  );
}
