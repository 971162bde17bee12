/*
 * Draws icons for chat, short videos, products, courses and marketing once at load, and stores
 * them by name. The folders are largely shared with other tables: `service/` and `product/` also
 * appear in `service.mjs`, and `im/` in `common.mjs`. `index.mjs` joins them all and throws when a
 * name occurs in two tables, so look through those before adding one.
 */
import { addTile } from "../art/own.mjs";
import { glassButton } from "../art/player.mjs";
import { scene } from "../art/scene.mjs";
import { line, solid, tile } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * `im/unselected` is an outline in `pale` at 20 to match the solid `im/selected` in `common.mjs`,
 * so resize the two together. Fold and unfold, audio play and pause, and adding to or removing
 * from a comparison are likewise drawn at equal sizes within each pair.
 */
const { brand, ink, grey, pale, white, red, orange, green, wechat } = palette;

/** Pictures that only one screen shows. */
export const screens = {
  "im/add": line("plus-circle", 26, ink),
  "im/emotion": line("smiley", 26, ink),
  "im/fail": solid("warning-circle", 10, red),
  "im/emotion-delete": line("backspace", 24, grey),
  "im/more": line("dots-three", 22, white),
  "im/picture": tile("image", 56, green),
  "im/wechat": tile("wechat-logo", 56, wechat),
  "im/invite": tile("user-plus", 56, brand),
  "im/report": tile("flag", 56, orange),
  "im/unselected": line("circle", 20, pale),
  "im/member-add": addTile(44),

  "shortVideo/add": glassButton("plus", 44),
  "shortVideo/share": glassButton("share-fat", 44),
  "shortVideo/product": solid("package", 16, white),

  "service/open": line("caret-right", 10, grey),
  "service/empty": scene("package"),
  "service/send-to-investor": line("paper-plane-tilt", 22, brand),
  "service/fold": line("caret-up", 14, grey),
  "service/unfold": line("caret-down", 14, grey),
  "product/compare": line("scales", 22, white),
  "product/compare-add": line("plus-circle", 20, brand),
  "product/compare-remove": line("minus-circle", 20, grey),

  "college/edit": line("note-pencil", 22, white),
  "college/delete": line("trash", 22, white),
  "college/cannot-cache": line("prohibit", 22, pale),
  "college/cached-mark": solid("check-circle", 16, green),
  "college/duration": line("clock", 12, grey),
  "college/topic-play": solid("play-circle", 24, brand),
  "college/topic-article": line("article", 12, grey),
  "college/topic-video": line("video-camera", 12, grey),
  "college/topic-audio": line("headphones", 12, grey),

  "leads/headline/audio-play": solid("play-circle", 36, brand),
  "leads/headline/audio-pause": solid("pause-circle", 36, brand),
  "marketing/graph": scene("graph", { size: 160, sign: "" }),
  "marketing/explain": line("question", 24, brand),
};
