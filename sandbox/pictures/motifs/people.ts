/*
 * Sets figures from `person` into scenes, again as constant strings built on loading. Whatever is
 * added after a figure stands in front of it, which is how benches, tables and desks hide its
 * straight lower edge.
 */
import { box, disc, fill, line, shade, type Colour } from "../shapes";
import { person } from "./person";

/**
 * All three share the ground at 180, and the child comes last to stand in front. At a scale of
 * 0.86 it is about 83 high, against 139 for the tallest.
 */
export const family =
  person(64, 180, 1.45, { coat: "blue" }) +
  person(136, 180, 1.35, { coat: "coral", hasLongHair: true, hair: "wood" }) +
  person(100, 180, 0.86, { coat: "gold" });

export const couple =
  disc("mint", 86, 62, 34) +
  disc("green", 120, 46, 30) +
  disc("mint", 128, 74, 24) +
  box("wood", 105, 78, 9, 102) +
  person(76, 172, 1.04, { coat: "navy", hair: "silver" }) +
  person(142, 172, 0.98, { coat: "lilac", hair: "silver", hasLongHair: true }) +
  box("wood", 20, 136, 164, 13, 4) +
  box("wood", 20, 154, 164, 13, 4) +
  shade("M20 154h164v13H20z") +
  box("ink", 34, 130, 8, 50, 2) +
  box("ink", 162, 130, 8, 50, 2);

const head = (x: number, colour: Colour) => disc(colour, x, 152, 13) + fill(colour, `M${x - 24} 186c0-16 10-22 24-22s24 6 24 22z`);

/**
 * The arm starts on the speaker's body and the hand covers its far end. The audience comes last,
 * in front of everything.
 */
export const lecture =
  box("navy", 16, 22, 118, 88, 6) +
  box("white", 22, 28, 106, 76, 3) +
  line("sky", 6, "M34 44h48M34 58h30") +
  line("amber", 6, "m36 92 20-16 14 8 28-28") +
  fill("amber", "m88 50 18-4-4 18z") +
  person(154, 148, 1.06, { coat: "coral" }) +
  line("coral", 11, "M134 106l-18-16") +
  disc("skin", 113, 87, 6) +
  [34, 88, 142].map((x, index) => head(x, index === 1 ? "ink" : "navy")).join("");

const cup = (x: number) => box("white", x, 118, 18, 16, 4) + line("white", 3, `M${x + 18} 122c8 0 8 8 0 8`);

/**
 * The cups are 16 high from 118, so they stand on the table top at 134.
 */
export const meeting =
  person(52, 150, 1.2, { coat: "navy" }) +
  person(148, 150, 1.2, { coat: "coral", hasLongHair: true }) +
  box("wood", 16, 134, 168, 12, 5) +
  box("wood", 40, 140, 8, 40) +
  box("wood", 152, 140, 8, 40) +
  shade("M16 140h168l-4 6H20z") +
  cup(72) +
  cup(108);

/**
 * The figure ends at 152, exactly where the desk begins.
 */
export const interview =
  disc("white", 100, 84, 66) +
  disc("sky", 100, 84, 56) +
  person(100, 152, 1.2, { coat: "violet", hasLongHair: true }) +
  box("ink", 12, 152, 176, 28, 8) +
  box("coral", 24, 160, 34, 12, 6) +
  line("white", 3, "M72 166h60") +
  disc("silver", 170, 166, 5);
