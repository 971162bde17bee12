/*
 * Builds a table of finished SVG texts when the module loads. The keys are paths without an
 * ending, the form that `withEnding` in `draw.mjs` expects. The size given to `line` also selects
 * the weight: icons up to 18 get bold lines, those of 20 to 26 regular ones.
 */
import { waves } from "../art/ground.mjs";
import { noPortrait } from "../art/portrait.mjs";
import { line, solid } from "../kit/icons.mjs";
import { lighter, palette } from "../kit/palette.mjs";

/**
 * `brand` colours most rows, and with `lighter` it also gives the profile's ground its first
 * colour: #007aff mixed with 32% white is #52a5ff.
 */
const { brand, grey, pale, white } = palette;

/** Pictures for the sign-in, the profile's rows, and the cards of the home page that show the adviser. */
export const account = {
  "profile/hand": line("hand-tap", 20, brand),
  "profile/lock": line("lock", 20, brand),
  "profile/mail": line("envelope-simple", 20, brand),
  "profile/phone": line("device-mobile", 20, brand),
  "profile/team": line("users-three", 20, brand),
  "profile/version": line("info", 20, brand),
  "profile/notification": line("bell", 20, brand),
  "profile/default-avatar": noPortrait(52),

  "login/mobile": line("device-mobile", 20, brand),
  "login/password": line("lock", 20, brand),
  "login/confirm-password": line("lock-key", 20, brand),
  "login/sms-code": line("chat-dots", 20, brand),
  "login/picture-code": line("shield-check", 20, brand),
  "login/back-blue": line("caret-left", 22, brand),
  "login/check": solid("check-circle", 15, brand),
  "login/check-blank": line("circle", 15, pale),

  "workspace/next": line("caret-right", 14, brand),
  "card/searchbar/search": line("magnifying-glass", 18, grey),
  "card/searchbar/message": line("bell", 26, white),
  "card/profile/ground": waves(375, 172, lighter(brand), brand),
};
