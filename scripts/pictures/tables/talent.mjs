/*
 * Draws the talent board once at load: the podium and crowns, the stickers and captions for
 * praise, the digits and the medals. The digits are built first, from a string, and then spread
 * into the main table, so `index.mjs` sees one flat object. Crowns for the first three places
 * share a size of 44 and differ by metal, while the top crown is 90 and has a wreath.
 */
import { face } from "../art/face.mjs";
import { podium } from "../art/ground.mjs";
import { caption, digit } from "../art/lettered.mjs";
import { crown, medal } from "../art/medal.mjs";
import { gesture, sticker } from "../art/object.mjs";
import { rainbow } from "../art/own.mjs";
import { scene } from "../art/scene.mjs";
import { disc, line, solid } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * The captions for praise share a picture of 100 by 40, so the size of the letters, given last,
 * depends on their number. Three full-width characters at 30 need about 90 and fit, but four would
 * need 120, so the longest caption uses 23, which comes to about 92.
 */
const { grey, white, red, green, wechat } = palette;
/**
 * The size of the faces, gestures and stickers for praise, and both the width and the height of
 * the "666" caption, which keeps it square like its neighbours.
 */
const STICKER = 56;

/**
 * Spreading the string gives ten one-character strings, so the keys run from `talent/bang/0` to
 * `talent/bang/9`. Each digit is passed to `digit` as text, at size 32. A whole number such as 25
 * therefore needs two of these pictures side by side.
 */
const digits = Object.fromEntries([..."0123456789"].map((character) => [`talent/bang/${character}`, digit(character, 32)]));

/** Pictures for the talent board: its podium, the stickers that fly when somebody is praised, and the medals. */
export const talent = {
  "talent/card-ground": podium(363, 163),
  "talent/card-explain": line("question", 22, white),
  "talent/top-crown": crown("gold", 90, { wreath: true }),
  "talent/first-crown": crown("gold", 44),
  "talent/second-crown": crown("silver", 44),
  "talent/third-crown": crown("bronze", 44),
  "talent/praised": solid("thumbs-up", 22, red),
  "talent/not-praised": line("thumbs-up", 22, grey),
  "talent/empty": scene("ranking", { size: 160, sign: "" }),
  "talent/folding": line("caret-down", 35, white),
  "talent/friend": disc("wechat-logo", 50, wechat, 0.64),
  "talent/network": disc("aperture", 50, green, 0.64),

  "talent/bang/star-1": sticker("star", STICKER, "#ffc02e", "#c47a06"),
  "talent/bang/star-2": sticker("shooting-star", STICKER, "#ff9d3b", "#b85a0b"),
  "talent/bang/666": caption("666", STICKER, STICKER, "#ff5b4d", 25),
  "talent/bang/applause": gesture("hands-clapping", STICKER),
  "talent/bang/fabulous": gesture("thumbs-up", STICKER),
  "talent/bang/flower": sticker("flower", STICKER, "#ff7fa6", "#b82e5c"),
  "talent/bang/head": face("loving", STICKER),
  "talent/bang/heart": sticker("heart", STICKER, "#f5516c", "#a81d38"),
  "talent/bang/laugh": face("chuckle", STICKER),
  "talent/bang/rainbow": rainbow(STICKER),
  "talent/bang/ye": gesture("hand-peace", STICKER),
  "talent/bang/reward": caption("点赞", 100, 40, "#ff8a2b", 30),
  "talent/bang/strive": caption("加油", 100, 40, "#2f9bff", 30),
  "talent/bang/good": caption("太棒了", 100, 40, "#f0489a", 30),
  "talent/bang/admire": caption("佩服佩服", 100, 40, "#f4333c", 23),
  ...digits,

  "talent/honor/level-1": medal("bronze", "plant", 1, "初有小成"),
  "talent/honor/level-2": medal("bronze", "rocket-launch", 2, "展业新贵"),
  "talent/honor/level-3": medal("silver", "lightning", 1, "展业能手"),
  "talent/honor/level-4": medal("silver", "target", 2, "展业高手"),
  "talent/honor/level-5": medal("gold", "crown-simple", 3, "展业大神"),
  "talent/honor/level-6": medal("ruby", "person-simple-run", 1),
  "talent/honor/level-7": medal("sapphire", "briefcase", 2),
  "talent/honor/level-8": medal("amethyst", "heart", 3),
  "talent/honor/off": line("x", 24, grey),
};
