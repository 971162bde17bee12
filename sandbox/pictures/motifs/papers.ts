/*
 * Composes sheets, cards and tools into constant strings when the module loads. A sheet comes
 * first, then its text, then whatever lies on it, such as a pen or a lens. The text is only a set
 * of silver strokes, and marks that sit on a certain row or cell have fixed coordinates that must
 * be moved along with it.
 */
import { box, disc, fill, line, placed, shade } from "../shapes";

/**
 * One stroke per width, each `gap` below the last: from 70 with the default gap, three widths give
 * 70, 86 and 102.
 */
const lines = (x: number, y: number, widths: readonly number[], gap = 16) =>
  widths.map((width, index) => line("silver", 5, `M${x} ${y + index * gap}h${width}`)).join("");

/**
 * The origin lies 4 above the tip, so a tilted pen turns around its writing end.
 */
const pen = box("navy", -6, -74, 12, 58, 4) + box("gold", -6, -22, 12, 6) + fill("silver", "M-6-16H6L0 4z") + fill("ink", "M-2-4h4L0 4z");

/**
 * The first m of a path counts as absolute and the pairs after it as relative, so the tick for 74
 * goes from 59 74 to 63 78 and 70 70.
 */
export const checklist =
  box("wood", 34, 34, 124, 146, 10) +
  box("white", 44, 48, 104, 122, 4) +
  box("ink", 74, 24, 44, 22, 7) +
  disc("silver", 96, 32, 4) +
  [74, 104, 134]
    .map((y) => disc("green", 64, y, 10) + line("white", 3.5, `m59 ${y} 4 4 7-8`) + line("silver", 6, `M84 ${y}h${y === 104 ? 34 : 48}`))
    .join("") +
  placed(pen, 152, 168, 1, 24);

/**
 * The smallest coral disc leaves a red ring 3 wide in the seal.
 */
export const contract =
  placed(box("ice", 0, 0, 116, 146, 5), 48, 28, 1, 5) +
  box("white", 32, 30, 118, 150, 5) +
  line("navy", 7, "M48 50h52") +
  lines(48, 70, [86, 86, 60]) +
  line("blue", 4, "M48 142c8-18 14-18 12-4s8 6 12-2 6 8 18 2") +
  disc("coral", 124, 138, 17) +
  disc("red", 124, 138, 11) +
  disc("coral", 124, 138, 8) +
  placed(pen, 152, 176, 1, 28);

/**
 * The beam is 12 lower on the left, and so is the left pan. Each pan hangs 52 below its end of the
 * beam, so tilting the beam means moving strings and pan as well.
 */
export const scales =
  box("navy", 60, 168, 80, 12, 5) +
  box("blue", 74, 156, 52, 14, 4) +
  box("navy", 95, 42, 10, 118, 3) +
  disc("gold", 100, 38, 12) +
  line("navy", 7, "M40 56 160 44") +
  line("silver", 3, "M40 56 20 108M40 56l20 52M160 44l-20 52M160 44l20 52") +
  fill("gold", "M14 108h52a26 22 0 0 1-52 0z") +
  fill("amber", "M134 96h52a26 22 0 0 1-52 0z");

/**
 * The lens hides the upper end of the handle and the text beneath it. The three bars differ in
 * height but all end at 132.
 */
export const magnifier =
  box("white", 24, 24, 112, 146, 6) +
  line("navy", 7, "M40 46h44") +
  lines(40, 68, [78, 60, 78, 50, 70]) +
  line("wood", 15, "m140 142 34 34") +
  disc("navy", 112, 112, 44) +
  disc("ice", 112, 112, 35) +
  box("blue", 92, 114, 10, 18, 2) +
  box("amber", 107, 104, 10, 28, 2) +
  box("coral", 122, 92, 10, 40, 2);

export const newspaper =
  placed(box("silver", 0, 0, 130, 144, 5), 44, 32, 1, 4) +
  box("white", 30, 30, 130, 150, 5) +
  box("navy", 42, 44, 106, 18, 3) +
  box("sky", 42, 74, 52, 40, 3) +
  fill("blue", "M42 114v-10l16-16 12 12 8-8 16 16v6z") +
  disc("gold", 80, 86, 5) +
  lines(104, 80, [42, 42, 30], 14) +
  lines(44, 130, [102, 102, 64], 15);

/**
 * The sheet ends at 140 while the gold dips to 146 in the middle; the amber flap, which peaks near
 * 123.5, covers that gap.
 */
export const letter =
  box("white", 44, 30, 112, 110, 5) +
  lines(60, 52, [80, 80, 54]) +
  fill("coral", "M100 118c-14-9-20-16-20-25 0-12 15-15 20-5 5-10 20-7 20 5 0 9-6 16-20 25z") +
  fill("gold", "M18 90l82 56 82-56v80a10 10 0 0 1-10 10H28a10 10 0 0 1-10-10z") +
  fill("amber", "M18 174l70-46q12-9 24 0l70 46q-3 6-10 6H28q-7 0-10-6z");

/**
 * Four columns and three rows. Day 6 falls in column 2 and row 1, at 104 113, and the tick is
 * placed there by hand.
 */
export const calendar =
  box("silver", 28, 46, 144, 134, 12) +
  box("white", 28, 42, 144, 130, 12) +
  fill("coral", "M28 74V54a12 12 0 0 1 12-12h120a12 12 0 0 1 12 12v20z") +
  [58, 142].map((x) => line("ink", 8, `M${x} 32v22`)).join("") +
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
    .map((day) => box(day === 6 ? "amber" : "sky", 44 + (day % 4) * 30, 86 + Math.floor(day / 4) * 27, 20, 18, 5))
    .join("") +
  line("white", 4, "m109 122 4 4 7-9");

export const idCard =
  box("silver", 16, 56, 168, 112, 12) +
  box("white", 16, 50, 168, 112, 12) +
  fill("blue", "M16 74V62a12 12 0 0 1 12-12h144a12 12 0 0 1 12 12v12z") +
  lines(34, 96, [60, 72, 46], 18) +
  box("sky", 124, 88, 46, 58, 5) +
  disc("skin", 147, 108, 11) +
  fill("navy", "M128 146c0-16 8-22 19-22s19 6 19 22z");

/**
 * Relative moves keep the four groups of digits in one path, each 22 long with a gap of 12.
 */
export const bankCard =
  placed(box("gold", 0, 0, 150, 94, 12) + box("amber", 0, 18, 150, 16), 30, 44, 1, -8) +
  box("navy", 18, 74, 164, 104, 12) +
  shade("M120 74h50a12 12 0 0 1 12 12v80a12 12 0 0 1-12 12H80z") +
  box("gold", 34, 96, 30, 22, 5) +
  line("amber", 2, "M34 107h30M49 96v22") +
  line("sky", 6, "M36 142h22m12 0h22m12 0h22m12 0h22") +
  disc("coral", 150, 104, 11) +
  disc("amber", 163, 104, 11);
