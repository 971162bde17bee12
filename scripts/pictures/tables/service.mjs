/*
 * Draws the icons for product details, audio and the files of a deal once at load, and hands them
 * by name to `index.mjs`, which merges them with the pictures that `screens.mjs` adds to the same
 * folders.
 */
import { file } from "../art/file.mjs";
import { noCover } from "../art/ground.mjs";
import { disc, duo, line, solid } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * Showing and hiding a rate use `eye` and `eye-slash` at one size, 16 in `brand` for the insurance
 * rate and 22 in `white` in the list. The file pictures pass only a width of 50 and leave the
 * height to `file`, unlike the 30 by 36 ones in `common.mjs`.
 */
const { brand, white, teal } = palette;

/** Pictures for products, their details, and the files of a deal. */
export const service = {
  "product/show-insurance-rate": line("eye", 16, brand),
  "product/hide-insurance-rate": line("eye-slash", 16, brand),
  "product/marketing-copy": line("pen-nib", 20, brand),
  "product/expire-time": line("hourglass-medium", 20, brand),
  "product/repayment-plan": line("calendar-dots", 20, brand),
  "product/user-name": line("user", 20, brand),
  "product/mobile": line("device-mobile", 20, brand),
  "product/collect-account": duo("bank", 20, teal),
  "product/announce": duo("megaphone", 20, brand),
  "product/reservation-money": line("coins", 20, brand),
  "service/audio": disc("headphones", 100, brand),
  "service/audio-play": solid("play-circle", 50, white),
  "service/audio-pause": solid("pause-circle", 50, white),
  "service/list/rate-show": line("eye", 22, white),
  "service/list/rate-hide": line("eye-slash", 22, white),
  "service/news/empty": noCover(319, 128, "newspaper"),

  "product/transaction/pdf": file("pdf", 50),
  "product/transaction/picture": file("picture", 50),
  "product/transaction/audio": file("audio", 50),
  "product/transaction/video": file("video", 50),
};
