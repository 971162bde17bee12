/**
 * Writes `kit/letters.json`: the outlines of the characters that `lettering` draws, so that a picture looks the same on a phone
 * without the font. If a picture needs a new character, add it to `characters` and run this file. It needs Noto Sans CJK Bold
 * (SIL Open Font License):
 *
 *   node scripts/pictures/letters.mjs NotoSansCJK-Bold.ttc
 */
import { readFileSync, writeFileSync } from "node:fs";
import { create } from "fontkit";

const characters =
  "0123456789%¥:NEWOK" +
  "财经早报初有小成展业新贵能手高大神继续加油点赞太棒了佩服" +
  "更换样式投资者教育学堂朋友圈助手每日精选转发获客" +
  "营销线索三步找到新户分享内容文章海报谁看过时长多久跟进沟通转为" +
  "智能名片我的团队产品提报";

const [fontFile] = process.argv.slice(2);
const font = create(readFileSync(fontFile)).fonts.find((face) => face.postscriptName === "NotoSansCJKsc-Bold");
const letters = Object.fromEntries(
  [...new Set(characters)].toSorted().map((character) => {
    const [drawn] = font.layout(character).glyphs;
    const path = drawn.path.mapPoints((x, y) => [Math.round(x), Math.round(-y)]).toSVG();
    return [character, { width: drawn.advanceWidth, path: path.replaceAll(/ (?=-)/g, "").replaceAll(" ", ",") }];
  }),
);
writeFileSync(new URL("kit/letters.json", import.meta.url), `${JSON.stringify(letters, null, 1)}\n`);
