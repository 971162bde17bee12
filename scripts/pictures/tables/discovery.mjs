/*
 * Draws the entries, tags, covers and card previews of the discovery pages once at load, and keeps
 * them by name for `index.mjs` to merge. Entry tiles share one size and differ in icon and colour,
 * while covers and grounds take a width and a height. One key, `common/banner-default`, lies
 * outside the `discovery/` folder, so it must also stay clear of the names in `common.mjs`.
 */
import { cardPreview, changeStyleButton } from "../art/cardPreview.mjs";
import { file } from "../art/file.mjs";
import { noCover, waves, fade } from "../art/ground.mjs";
import { morningPaper, cornerTag } from "../art/lettered.mjs";
import { glassButton } from "../art/player.mjs";
import { line, solid, tile } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

const { brand, grey, white, red, orange, gold, green, teal, violet, pink } = palette;
/**
 * The size of every tile in this table. `studio.mjs` has a constant of its own with the same name
 * and value, so a change here leaves the studio's tiles as they are.
 */
const ENTRY = 40;

/**
 * The argument of `cardPreview` is a key of its own and does not always follow the file name:
 * `no-logo-business-card` is drawn from `noLogoBusiness`. Renaming a picture must leave that
 * argument alone.
 */
export const discovery = {
  "discovery/content": tile("newspaper", ENTRY, brand),
  "discovery/activity": tile("confetti", ENTRY, orange),
  "discovery/leads": tile("binoculars", ENTRY, brand),
  "discovery/strategy": tile("strategy", ENTRY, brand),
  "discovery/wx-circle-helper": tile("aperture", ENTRY, green),
  "discovery/share-helper": tile("share-fat", ENTRY, teal),
  "discovery/poster": tile("image", ENTRY, violet),
  "discovery/marketing": tile("identification-card", ENTRY, pink),
  "discovery/insurance-helper": tile("umbrella", ENTRY, gold),
  "discovery/coming-soon": tile("hourglass-medium", ENTRY, grey),
  "discovery/market-clue": tile("footprints", ENTRY, red),
  "discovery/search": line("magnifying-glass", 20, white),
  "discovery/headline": morningPaper(50),
  "discovery/horn": solid("megaphone", 16, orange),
  "discovery/corner-new": cornerTag("NEW", 30, 16, "#f4333c"),
  "discovery/tag-share": cornerTag("分享", 34, 16, "#ff8739"),
  "discovery/news-default": noCover(320, 180, "newspaper"),
  "discovery/activity-default": noCover(320, 180, "confetti", pink),
  "common/banner-default": waves(375, 185, "#5aa9ff", "#1c6ff2"),

  "discovery/liveShow/gradient": fade(347, 60),
  "discovery/liveShow/play": glassButton("play", 44),
  "discovery/liveShow/pdf": file("pdf", 30, 36),
  "discovery/liveShow/time": line("clock", 14, grey),

  "discovery/marketingPage/change-card-button": changeStyleButton(76, 30),
  "discovery/marketingPage/business-card": cardPreview("business"),
  "discovery/marketingPage/simple-card": cardPreview("simple"),
  "discovery/marketingPage/selfdom-card": cardPreview("selfdom"),
  "discovery/marketingPage/minimalism": cardPreview("minimalism"),
  "discovery/marketingPage/no-logo-business-card": cardPreview("noLogoBusiness"),
};
