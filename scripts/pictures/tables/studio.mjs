/*
 * Draws the pictures of the studio once at load: chat controls, workspace entries and the parts of
 * a business card. They are kept by name, and `index.mjs` copies them into the full list. One
 * subject may be drawn in several styles for different places, so a new icon for it has to be set
 * in each. The assets, for example, appear as a tile, a tinted icon and a plain outline, all from
 * `chart-pie-slice`.
 */
import { file } from "../art/file.mjs";
import { addTile } from "../art/own.mjs";
import { noPortrait } from "../art/portrait.mjs";
import { scene } from "../art/scene.mjs";
import { disc, duo, line, solid, tile, tinted } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * `wechat` is not taken from the palette here: `studio/wechat` has its colour as a literal, so a
 * change to the palette's colour does not reach it. Subjects that appear both as an entry and in a
 * list keep one colour, as with Hong Kong insurance, which is a `pink` umbrella as a tile of 40
 * and as a two-tone icon of 24. The open and closed carets, for the uploads and for the
 * professors, are all 14 in `grey`, so only their direction changes.
 */
const { brand, grey, white, red, orange, gold, green, teal, violet, pink } = palette;
/**
 * The size of the workspace tiles, which are the only tiles in this table. The tinted icons of the
 * business card are also 40 but have the number written out, so they do not follow this constant.
 * Neither do the list icons, which are 24.
 */
const ENTRY = 40;

/** Pictures for the adviser's studio: its entries, the business card's sections, and the files of a reservation. */
export const studio = {
  "studio/im/list-more": line("plus-circle", 22, white),
  "studio/im/im": line("chat-circle-dots", 22, white),
  "studio/im/professor-expand": line("caret-down", 14, grey),
  "studio/im/professor-collapse": line("caret-right", 14, grey),
  "studio/im/list-empty": scene("chats", { sign: "dots-three" }),
  "studio/im/default-avatar": noPortrait(44, "green"),

  "workspace/file-audio": file("audio", 30),
  "workspace/file-pdf": file("pdf", 30),
  "workspace/file-video": file("video", 30),
  "workspace/photo-add": addTile(66),
  "workspace/upload-open": line("caret-down", 14, grey),
  "workspace/upload-close": line("caret-right", 14, grey),
  "workspace/run-man": solid("person-simple-run", 24, brand),

  "workspace/assets": tile("chart-pie-slice", ENTRY, brand),
  "workspace/booking": tile("clipboard-text", ENTRY, orange),
  "workspace/calendar": tile("calendar-check", ENTRY, red),
  "workspace/disclosure": tile("file-magnifying-glass", ENTRY, teal),
  "workspace/invitation": tile("envelope-open", ENTRY, pink),
  "workspace/share": tile("share-fat", ENTRY, green),
  "workspace/support": tile("lifebuoy", ENTRY, violet),
  "workspace/talk": tile("chats-circle", ENTRY, gold),
  "workspace/list-cost": duo("coins", 24, orange),
  "workspace/list-mine": duo("user-circle", 24, brand),
  "workspace/list-policy": duo("shield-check", 24, teal),
  "workspace/list-team": duo("users-three", 24, brand),
  "workspace/list-hongkong-insurance": duo("umbrella", 24, pink),
  "workspace/hongkong-insurance": tile("umbrella", ENTRY, pink),
  "workspace/gift": duo("gift", 24, red),
  "workspace/signing-record": duo("signature", 24, violet),
  "workspace/service-support": duo("headset", 24, green),
  "workspace/unread-message": duo("chat-circle-dots", 24, brand),

  "studio/mail-white": line("envelope-simple", 14, white),
  "studio/address": line("map-pin", 14, white),
  "studio/introduction": tinted("user-circle", 40, brand),
  "studio/good-at": tinted("lightbulb", 40, gold),
  "studio/honor-picture": tinted("trophy", 40, orange),
  "studio/service-number": tinted("users", 40, green),
  "studio/assets-manage": tinted("chart-pie-slice", 40, violet),
  "studio/company-introduction": tinted("buildings", 40, brand),

  "studio/avatar-picture": line("user-circle", 20, brand),
  "studio/wechat": solid("wechat-logo", 20, "#07c160"),
  "studio/location": line("map-pin", 20, brand),
  "studio/education": line("graduation-cap", 20, brand),
  "studio/position": line("briefcase", 20, brand),
  "studio/skill": line("lightbulb", 20, brand),
  "studio/honor": line("medal", 20, brand),
  "studio/asset-management": line("chart-pie-slice", 20, brand),
  "studio/service-customer": line("users", 20, brand),
  "studio/share-save": disc("download-simple", 44, brand),
  "studio/clue-avatar": noPortrait(40, "violet"),
  "studio/arrow": line("caret-right", 14, grey),
  "studio/arrow-light": line("caret-right", 12, white),
  "studio/sop/arrow": solid("arrow-fat-up", 14, red),
};
