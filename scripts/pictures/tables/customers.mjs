/*
 * Draws the pictures for customer records, plans, search, signing and teams once at load, and
 * exposes them as a plain object from name to drawing. The drawing helper sets the style, and the
 * arguments set the icon, size and colour, so most entries differ only in those. `index.mjs`
 * merges the result with the other tables and accepts a name from one table only. That matters for
 * `marketing/`, a folder that `leads.mjs` and `screens.mjs` also add to.
 */
import { waves } from "../art/ground.mjs";
import { thumb } from "../art/own.mjs";
import { noPortrait } from "../art/portrait.mjs";
import { disc, duo, line, solid, triangle } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * Entries that show two states of one control keep the same size, so one can replace the other in
 * the same space. `investor/checked` and `investor/unchecked` are both 18, solid in `brand`
 * against an outline in `pale`, and `strategy/add-category` differs from its disabled form in
 * colour alone. Grounds made with `waves` take their two colours as literals instead, so a change
 * to the palette does not reach them. The four sign records share 347 by 100 and a corner of 6,
 * and differ only in that colour pair.
 */
const { brand, ink, grey, pale, white, red, orange, gold, green, teal, violet } = palette;

/** Pictures for customers, the plans made for them, and the search. */
export const customers = {
  "investor/mobile": line("phone", 20, brand),
  "investor/add-client": line("user-plus", 22, white),
  "investor/add-communication": line("chat-centered-dots", 20, orange),
  "investor/delete": line("trash", 20, red),
  "investor/switching-client": line("list", 22, white),
  "investor/triangle-blue": triangle(10, brand),
  "investor/selected": line("check", 16, brand),
  "investor/assets": duo("chart-pie-slice", 20, brand),
  "investor/result": duo("clipboard-text", 20, brand),
  "investor/wallet": duo("wallet", 20, brand),
  "investor/attachment": duo("paperclip", 20, violet),
  "investor/tag-delete": solid("x-circle", 16, red),
  "investor/checked": solid("check-square", 18, brand),
  "investor/unchecked": line("square", 18, pale),
  "investor/market-clue": duo("binoculars", 20, brand),
  "investor/add-bank-card": line("plus-circle", 24, brand),
  "investor/authentication": solid("seal-check", 14, gold),
  "investor/bank-card": duo("credit-card", 20, teal),
  "investor/bank-card-ground": waves(347, 110, "#4a8df0", "#2f5fd0", { corner: 6 }),
  "investor/enter": line("caret-right", 12, white),

  "strategy/add": line("plus", 22, white),
  "strategy/investor": duo("user", 20, brand),
  "strategy/add-category": solid("plus-circle", 18, brand),
  "strategy/add-category-disabled": solid("plus-circle", 18, pale),
  "strategy/slider-cursor": thumb(24, brand),
  "strategy/warn": solid("warning-circle", 14, orange),

  "search/investor-avatar": noPortrait(40, "blue"),
  "search/search": line("magnifying-glass", 14, grey),
  "search/clear": solid("x-circle", 13, pale),

  "marketing/analysis": disc("chart-bar", 40, brand),
  "marketing/new": disc("user-plus", 40, orange),
  "marketing/customer": disc("user-check", 40, green),

  "sign/sign-record-1": waves(347, 100, "#ff9a6b", "#f4623a", { corner: 6 }),
  "sign/sign-record-2": waves(347, 100, "#58a6ff", "#2273ec", { corner: 6 }),
  "sign/sign-record-3": waves(347, 100, "#48cfa3", "#16a37c", { corner: 6 }),
  "sign/sign-record-4": waves(347, 100, "#9a8cf8", "#6a55e0", { corner: 6 }),
  "sign/investment": solid("chart-line-up", 20, white),
  "sign/insurance": solid("umbrella", 20, white),
  "sign/affair": solid("scales", 20, white),
  "sign/bank": solid("bank", 20, white),

  "team/department": duo("tree-structure", 20, brand),
  "team/product-sales": duo("chart-bar", 20, brand),
  "team/problem": line("question", 16, grey),
  "team/filter": line("funnel", 18, ink),
  "team/phone": solid("phone", 22, brand),
  "team/search": line("magnifying-glass", 18, ink),
  "team/unfold": line("minus-square", 18, grey),
  "team/fold": line("plus-square", 18, grey),
};
