/*
 * Runs each formatter of `educationTexts` on given values, missing ones included, and compares the
 * whole text.
 */
import { expect, it } from "vitest";
import { chinaDay } from "@/common/serverTime";
import { educationTexts } from "./educationTexts";

/**
 * Taken from `chinaDay()` rather than written out, so that the rows for the current year, whose
 * text drops the year, still hold in later years.
 */
const thisYear = chinaDay().slice(0, 4);

it.each([
  ["duration", 45, "00:45"],
  ["duration", 3725, "01:02:05"],
  ["duration", undefined, ""],
  ["played", 45, "45秒"],
  ["played", 75, "01分15秒"],
  ["played", 0, "未播放"],
  ["played", undefined, "未播放"],
  ["updated", `${thisYear}-03-05 14:30:07`, "03-05"],
  ["updated", "2019-03-05 14:30:07", "2019-03-05"],
  ["updated", undefined, "-"],
  ["updatedInWords", `${thisYear}-03-05 14:30:07`, "03月05日"],
  ["updatedInWords", "2019-03-05 14:30:07", "2019年03月05日"],
  ["updatedInWords", undefined, "-"],
  ["visits", 12, "12人观看"],
  ["visits", undefined, "0人观看"],
  ["favours", undefined, "0人"],
] as const)("writes %s of %s as %s", (name, value, text) => {
  expect(educationTexts[name](value as never)).toBe(text);
});
