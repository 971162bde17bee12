/*
 * Draws the pictures for sharing articles and posters, for the clues that visitors leave, and for
 * the morning headline pages. The drawings are made once at load and stored by name, ready for
 * `index.mjs` to merge. The keys spread over several folders, and `leads/headline/` and
 * `headline/` are separate ones, so the same last part under each would be two pictures.
 * `screens.mjs` adds the audio buttons to `leads/headline/`, so a new name there must be checked
 * against that table too.
 */
import { clueGuide } from "../art/clueGuide.mjs";
import { banner, waves, paper } from "../art/ground.mjs";
import { articleGuide } from "../art/guide.mjs";
import { wordMark } from "../art/lettered.mjs";
import { cardPortrait } from "../art/portrait.mjs";
import { scene } from "../art/scene.mjs";
import { disc, line, solid, tinted } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * Pictures used side by side share a size within their group: the poster actions are discs of 36,
 * and the copy, capture, recommend, transform and update icons are tinted at 40. Variants for a
 * dark ground are not always mere recolourings: `leads/headline/circle` is 8 in both colours, but
 * the quotation mark is 16 in `gold` and 12 in `white`. The `wechat-logo` and `aperture` discs
 * pass 0.64 at size 44, the same values as `share/wechat` and `share/moments` in `common.mjs`.
 */
const { brand, ink, grey, pale, white, red, orange, gold, green, wechat, violet } = palette;
/**
 * Red stands for up and green for down, as is usual on Chinese stock charts and the reverse of the
 * Western habit. Swapping the two would turn the meaning round for those readers.
 */
const rise = "#e13d3d";
/**
 * Used with `rise` for the arrows `leads/up` and `leads/down`, both of size 12. The two are kept
 * apart from the palette's `red` and `green`, so a change to those leaves the arrows alone.
 */
const fall = "#2eae72";

/** Pictures for sharing content, and for the visitors who have opened it. */
export const leads = {
  "leads/wx-circle": banner(375, 120, "#39c98a", "#12a06a", "aperture", "朋友圈助手"),
  "leads/poster-download": disc("download-simple", 36, orange),
  "leads/poster-share": disc("share-fat", 36, brand),
  "leads/poster-edit": disc("pencil-simple", 36, violet),
  "leads/poster-close-card": disc("eye-slash", 36, grey),
  "leads/poster-open-card": disc("eye", 36, green),
  "leads/transmit-guide-1": articleGuide("menu"),
  "leads/transmit-guide-2": articleGuide("copy"),
  "leads/marketing-clue-guide": clueGuide(),
  "leads/copy-article": tinted("link-simple", 40, brand),
  "leads/capture-screen": tinted("frame-corners", 40, orange),
  "leads/recommend": tinted("thumbs-up", 40, red),
  "leads/transform": tinted("arrows-left-right", 40, green),
  "leads/today-update": tinted("calendar-star", 40, violet),
  "leads/complete": line("check", 16, brand),
  "leads/like": solid("thumbs-up", 18, red),
  "leads/card-background": waves(347, 176, "#ffffff", "#dfeafb"),
  "leads/share-wechat": disc("wechat-logo", 44, wechat, 0.64),
  "leads/share-moments": disc("aperture", 44, green, 0.64),
  "leads/download": disc("download-simple", 44, orange),
  "leads/default-head": cardPortrait(140, 190, 0.9),
  "leads/default-landscape-head": cardPortrait(350, 280, 1.3),
  "leads/arrow-down": line("caret-down", 14, brand),
  "leads/question": line("question", 14, grey),
  "leads/tag-add": line("plus-circle", 22, brand),
  "leads/origin-ellipsis": line("dots-three", 20, grey),
  "leads/next": line("arrow-right", 14, brand),
  "leads/pie-no-data": waves(375, 240, "#9db7dd", "#7391c2"),
  "leads/up": solid("arrow-fat-up", 12, rise),
  "leads/down": solid("arrow-fat-down", 12, fall),
  "leads/list-share": line("share-fat", 18, brand),
  "marketing/empty": scene("footprints"),

  "leads/helper/add": line("plus", 22, white),
  "leads/helper/edit": line("pencil-simple", 18, grey),
  "leads/helper/history": line("clock-counter-clockwise", 22, white),
  "leads/helper/close": line("x", 18, grey),
  "leads/helper/hot": solid("fire", 14, red),
  "leads/helper/wechat": solid("wechat-logo", 18, wechat),
  "leads/helper/unchecked": line("circle", 18, pale),
  "leads/helper/checked": solid("check-circle", 18, brand),
  "leads/helper/info": line("info", 16, grey),

  "leads/headline/change-module": line("arrows-clockwise", 14, brand),
  "leads/headline/display": line("eye", 14, grey),
  "leads/headline/hidden": line("eye-closed", 14, grey),
  "leads/headline/edit": line("pencil-simple", 15, grey),
  "leads/headline/share": line("share-fat", 15, grey),
  "leads/headline/calendar-ground": paper(345, 151),
  "leads/headline/circle": line("circle", 8, ink),
  "leads/headline/circle-white": line("circle", 8, white),
  "leads/headline/quotation-mark": solid("quotes", 16, gold),
  "leads/headline/quotation-mark-white": solid("quotes", 12, white),
  "leads/headline/product-add": tinted("plus", 34, brand),
  "leads/headline/copy": line("copy", 14, brand),
  "leads/headline/success": disc("check-fat", 60, green),
  "headline/hide-module": line("eye-slash", 14, grey),
  "headline/share-ground": waves(315, 73, "#2f7df0", "#1453c4"),
  "headline/word-mark": wordMark("财经早报", 18),
};
