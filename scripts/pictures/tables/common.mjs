/*
 * Draws the pictures that recur across areas and collects them in one object, keyed by path under
 * `img/` without the extension. The calls run once, when the module loads, and each result is
 * stored under its name until `index.mjs` copies it into the full list. A key's folder does not
 * tell which table holds it: `im/selected` is here, while its partner `im/unselected` is in
 * `screens.mjs`. A new name therefore has to be free in all the merged tables, because `index.mjs`
 * throws on a name that two of them share.
 */
import { blue, mark, violet } from "../art/brand.mjs";
import { file } from "../art/file.mjs";
import { waves } from "../art/ground.mjs";
import { penguin } from "../art/own.mjs";
import { backOver, glassButton } from "../art/player.mjs";
import { noPortrait } from "../art/portrait.mjs";
import { scene } from "../art/scene.mjs";
import { disc, drawnDisc, line, solid } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * The colours for the icons come from the palette, but `violet` for the second logo comes from
 * `brand.mjs`; taking `violet` from the palette here as well would declare the name twice and stop
 * the module from loading. The last number of `disc` is optional and goes with the size: the
 * `wechat-logo` and `aperture` pairs use 0.64 at sizes 44 and 50, and 0.68 at size 32. Change both
 * halves of a pair together so that they keep matching.
 */
const { brand, ink, grey, pale, white, red, orange, green, wechat, qq, teal } = palette;

/** Pictures that several areas use: navigation, share targets and the states of a page. */
export const common = {
  back: line("caret-left", 22, white),
  "back-white": backOver(22),
  "back-black": line("caret-left", 22, ink),
  edit: line("note-pencil", 22, white),
  share: line("share-fat", 22, white),
  "share-blue": line("share-fat", 20, brand),
  download: line("download-simple", 20, grey),
  logo: mark(80, blue),
  "logo-plexa": mark(64, violet),
  avatar: noPortrait(64),
  "business-card": waves(375, 223, "#2b8cff", "#0a5bd3"),
  "water-wave": waves(375, 200, "#3b97ff", "#0a6cf0"),

  "common/arrow": line("caret-right", 14, pale),
  "common/enter": line("caret-right", 14, grey),
  "common/close": line("x", 22, ink),
  "common/remove": solid("x-circle", 15, pale),
  "common/check": solid("check-circle", 18, brand),
  "common/check-blue": line("check", 20, brand),
  "common/uncheck": line("circle", 18, pale),
  "common/search": line("magnifying-glass", 22, white),
  "common/empty": scene("tray"),
  "common/web-error": scene("browser", { sign: "warning" }),
  "common/no-network": scene("wifi-high", { sign: "x", signColour: "#f08a5b" }),
  "common/pdf": file("pdf", 30, 36),
  "common/video": file("video", 30, 36),
  "common/audio": file("audio", 30, 36),
  "common/audio-file": line("file-audio", 20, orange),

  "user/real-name-success": disc("check-fat", 75, green),
  "user/real-name-fail": disc("x", 75, red, 0.5),
  "user/enterprise-code": line("buildings", 20, brand),
  "user/customer": line("users", 14, white),
  "user/specialty": line("lightbulb", 14, white),
  "user/mobile": line("device-mobile", 14, white),
  "user/wechat": solid("wechat-logo", 14, white),
  "user/qr-code": line("qr-code", 22, white),

  "activity/registration": line("clipboard-text", 20, brand),
  "activity/share": disc("share-fat", 44, orange),
  "activity/calendar": line("calendar-plus", 20, brand),
  "activity/phone": line("phone", 14, grey),
  "activity/people": line("users", 14, grey),
  "activity/position": line("map-pin", 14, grey),
  "activity/time": line("clock", 14, grey),
  "activity/search": line("magnifying-glass", 14, grey),
  "activity/poster-share": disc("share-fat", 32, brand),
  "activity/poster-download": disc("download-simple", 32, orange),

  "share/wechat": disc("wechat-logo", 44, wechat, 0.64),
  "share/moments": disc("aperture", 44, green, 0.64),
  "share/qq": drawnDisc(penguin, 44, qq),
  "share/copy": disc("link-simple", 44, teal),
  "share/message": disc("chat-dots", 44, brand),
  "share/popup-wechat": disc("wechat-logo", 50, wechat, 0.64),
  "share/popup-moments": disc("aperture", 50, green, 0.64),
  "share/friend": disc("wechat-logo", 32, wechat, 0.68),
  "share/network": disc("aperture", 32, green, 0.68),
  "share/poster": disc("image", 32, orange, 0.62),

  "im/selected": solid("check-circle", 20, brand),
  "im/unread": disc("chat-circle-dots", 50, brand),
  "shortVideo/play": glassButton("play", 40),
};
