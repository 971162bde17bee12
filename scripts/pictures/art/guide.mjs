import { place } from "../kit/glyph.mjs";
import { lettering } from "../kit/lettering.mjs";
import { gradient, svg } from "../kit/svg.mjs";

const bar = (x, y, width, height = 7, colour = "#e3e8f0") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${colour}"/>`;
const words = (text, x, y, size, colour, more = "") =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${colour}" font-family="PingFang SC,Noto Sans CJK SC,Microsoft YaHei,sans-serif"${more && ` ${more}`}>${text}</text>`;
const middle = `text-anchor="middle"`;

const ring = (x, y, width, height) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${Math.min(height / 2, 17)}" fill="none" stroke="#f4333c" stroke-width="2.5"/>`;

const article =
  `<path fill="#f1f5fb" d="M0 0h319v190H0z"/><path fill="#fff" d="M40 18h239v172H40z"/>` +
  `<path fill="#f7f8fa" d="M40 18h239v34H40z"/>${place("x", "regular", 58, 35, 16, "#333")}${place("dots-three", "bold", 259, 35, 22, "#333")}` +
  words("公众号文章", 159.5, 40, 14, "#333", middle) +
  bar(56, 66, 170, 11, "#c9d3e2") +
  bar(56, 84, 90) +
  `<path fill="#dbe8fb" d="M56 100h207v62H56z"/>${place("image", "duotone", 159, 131, 40, "#7fa9e6")}` +
  bar(56, 170, 207);

const menu = [
  ["paper-plane-tilt", "发送"],
  ["aperture", "朋友圈"],
  ["star", "收藏"],
  ["link-simple", "复制链接"],
]
  .map(([icon, name], index) => {
    const x = 74 + index * 57;
    return `<rect x="${x - 18}" y="118" width="36" height="36" rx="9" fill="#fff"/>${place(icon, "regular", x, 136, 22, "#444")}${words(name, x, 170, 10, "#777", middle)}`;
  })
  .join("");

/** How to take over an article: the menu of its page, then the link in that menu. */
export function articleGuide(step) {
  const body =
    step === "menu"
      ? article + ring(242, 18, 34, 34) + place("hand-pointing", "fill", 268, 62, 34, "#ff8739")
      : `${article}<path fill-opacity=".35" d="M40 18h239v172H40z"/><path fill="#f2f3f5" d="M40 104h239v86H40z"/>${menu}${ring(218, 111, 54, 67)}`;
  return svg(319, 190, body);
}

const steps = [
  ["share-fat", "分享", "把早报、海报、文章或活动", "分享给微信好友或朋友圈", "#3f95ff"],
  ["eye", "看到谁看过", "客户打开后，您会看到他是谁、", "看了什么、看了多久", "#ff9147"],
  ["chats-circle", "跟进沟通", "在“营销线索”里联系他，", "把线索转为您的客户", "#2fbd85"],
];

/** The tutorial on winning clues, as one tall picture. */
export function clueGuide() {
  const cards = steps.map(([icon, title, first, second, colour], index) => {
    const y = 190 + index * 190;
    const arrow = index < 2 ? place("caret-double-down", "bold", 187.5, y + 170, 22, "#a9c5ef") : "";
    return (
      `<rect x="20" y="${y}" width="335" height="150" rx="12" fill="#fff"/>` +
      `<circle cx="78" cy="${y + 75}" r="36" fill="${colour}" fill-opacity=".13"/>${place(icon, "fill", 78, y + 75, 42, colour)}` +
      `<circle cx="44" cy="${y + 26}" r="12" fill="${colour}"/>${lettering(String(index + 1), 44, y + 31, 14, { fill: "#fff" })}` +
      `${lettering(title, 134, y + 56, 20, { fill: "#292929", anchor: "start" })}${words(first, 134, y + 86, 14, "#666")}${words(second, 134, y + 108, 14, "#666")}${arrow}`
    );
  });
  const body =
    `${gradient("a", "#2f8bff", "#8ec2ff", "down")}<path fill="url(#a)" d="M0 0h375v780H0z"/>` +
    `${lettering("三步找到新客户", 187.5, 86, 32, { fill: "#fff", spacing: 2 })}${words("分享内容，让感兴趣的人来找您", 187.5, 124, 15, "#fff", `${middle} fill-opacity=".85"`)}${cards.join("")}`;
  return svg(375, 780, body);
}
