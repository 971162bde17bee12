/*
 * Builds constant strings when the module loads, adding shapes from back to front. Coins, bars,
 * columns, candles, steps and baskets come from small helpers, so one change there reaches each
 * picture that uses them. Many things stand on a ground line at y 180, and several positions are
 * worked out from it by hand.
 */
import { box, disc, fill, line, oval, placed, shade, shine } from "../shapes";

/**
 * The lower amber disc gives the coin its thickness. The innermost gold disc sits 1 to the right
 * and down, so the ring looks thicker at the upper left.
 */
const coin = (x: number, y: number) =>
  disc("amber", x, y + 3, 20) + disc("gold", x, y, 20) + disc("amber", x, y, 13) + disc("gold", x + 1, y + 1, 12);

/**
 * Level 0 ends at 180 and each further coin lies 13 higher, leaving a gap of 1. The gold covers 8
 * of the 12, and the rest shows as an edge. A count of 0 gives an empty string.
 */
const stack = (x: number, count: number) =>
  Array.from(
    { length: count },
    (_, level) => box("amber", x, 168 - level * 13, 40, 12, 6) + box("gold", x, 168 - level * 13, 40, 8, 4),
  ).join("");

/**
 * Grows upwards from the origin, so placing it sets the foot of the stem.
 */
const sprout =
  line("green", 5, "M0 0c0-16 1-24 3-36") +
  fill("mint", "M2-20c-22 2-30-10-32-26 18-2 32 6 32 26z") +
  fill("green", "M3-30c0-20 12-30 32-30 0 20-12 32-32 30z");

/**
 * The seventh coin starts at 168 - 6 * 13 = 90, which is where the sprout stands. Change that
 * count and the sprout has to move too.
 */
export const savings = stack(26, 3) + stack(80, 5) + stack(134, 7) + placed(sprout, 152, 90);

/**
 * The coin ends at 71, just above the back, which starts at 72.
 */
export const piggyBank =
  coin(98, 48) +
  box("coral", 62, 146, 22, 34, 8) +
  box("coral", 118, 146, 22, 34, 8) +
  line("coral", 6, "M40 112c-16 2-20-12-10-18") +
  oval("pink", 98, 118, 62, 46) +
  shade("M40 134c16 14 96 14 116 0-8 20-32 30-58 30s-48-10-58-30z") +
  fill("coral", "M120 78c2-14 12-22 26-22 2 12-2 24-10 32z") +
  box("coral", 148, 106, 26, 30, 11) +
  disc("red", 157, 120, 2.5) +
  disc("red", 166, 120, 2.5) +
  disc("ink", 136, 108, 4.5) +
  line("red", 5, "M82 78h32") +
  shine("M52 108c4-14 16-24 28-26-6 8-18 14-28 26z");

const bar = fill("gold", "M14 0h52l14 46H0z") + fill("cream", "M14 0h52l-6 10H20z") + shade("M66 0l14 46H66L60 10z");

/**
 * A bar is 80 by 46, so the upper one at 84 ends at 130, where the lower two begin, and its middle
 * lies over the gap between them.
 */
export const goldBars =
  placed(bar, 17, 130) +
  placed(bar, 103, 130) +
  placed(bar, 60, 84) +
  box("wood", 10, 174, 180, 6, 3) +
  line("white", 5, "M100 34v30m-15-15h30") +
  line("white", 4, "M152 70v18m-9-9h18") +
  disc("white", 48, 74, 4);

/**
 * The blue slice is simply what the other three leave uncovered. The arcs repeat the radii 80 and
 * 52 of the oval, so a new size means changing every slice.
 */
export const allocation =
  oval("navy", 100, 122, 80, 52) +
  oval("blue", 100, 104, 80, 52) +
  fill("sky", "M100 104V52a80 52 0 0 1 80 52z") +
  fill("mint", "M100 104 32 131a80 52 0 0 1-12-27 80 52 0 0 1 10-26z") +
  placed(
    fill("amber", "M100 104 30 78a80 52 0 0 1 70-26z") +
      fill("gold", "M100 92 30 66a80 52 0 0 1 70-26z") +
      fill("amber", "M30 66v12l70 26V92z"),
    -6,
    -8,
  );

/**
 * `map` also passes the index and the array, which are ignored here; a second parameter would
 * receive the index.
 */
const column = (x: number) => box("white", x, 92, 16, 62, 2) + shade(`M${x + 10} 92h6v62h-6z`);

export const bank =
  box("navy", 30, 88, 140, 70) +
  [36, 64, 120, 148].map(column).join("") +
  box("ink", 90, 112, 20, 46, 3) +
  box("silver", 24, 152, 152, 14, 2) +
  box("ice", 16, 166, 168, 14, 2) +
  fill("blue", "M100 30 180 78v14H20V78z") +
  shade("M20 82h160v10H20z") +
  disc("gold", 100, 66, 13) +
  disc("amber", 100, 66, 7);

/**
 * The wick reaches 9 beyond the body at both ends: for y 66 and height 30 it runs from 57 to 105.
 */
const candle = (colour: "coral" | "green", x: number, y: number, height: number) =>
  line(colour, 3, `M${x + 6} ${y - 9}v${height + 18}`) + box(colour, x, y, 12, height, 3);

/** Rising prices are red, as usual in China. */
export const market =
  fill("navy", "M84 146h32l6 30H78z") +
  box("ink", 62, 174, 76, 6, 3) +
  box("ink", 18, 34, 164, 116, 10) +
  box("white", 26, 42, 148, 100, 5) +
  line("ice", 2, "M34 66h132M34 92h132M34 118h132") +
  candle("green", 38, 96, 20) +
  candle("coral", 58, 88, 28) +
  candle("coral", 78, 78, 22) +
  candle("green", 98, 84, 18) +
  candle("coral", 118, 66, 30) +
  candle("coral", 138, 60, 18);

/**
 * The height follows from `top`, so that each step ends at 180. The corner of the shadow repeats
 * the box radius of 4.
 */
const step = (x: number, top: number) => box("blue", x, top, 30, 180 - top, 4) + shade(`M${x + 19} ${top}h7a4 4 0 0 1 4 4V180h-11z`);

export const growth =
  step(22, 142) +
  step(62, 122) +
  step(102, 96) +
  step(142, 70) +
  line("amber", 8, "M24 112 66 90l28 8 62-58") +
  fill("amber", "M138 26l36-2-4 36z");

/**
 * The coins keep their footing after scaling: their ground at 180 becomes 180 * 0.8 + 36 = 180.
 */
export const safe =
  box("ink", 34, 168, 26, 12, 3) +
  box("ink", 132, 168, 26, 12, 3) +
  box("navy", 22, 44, 148, 128, 12) +
  box("blue", 34, 56, 124, 104, 8) +
  shade("M124 56h26a8 8 0 0 1 8 8v88a8 8 0 0 1-8 8h-26z") +
  disc("navy", 90, 108, 32) +
  disc("silver", 90, 104, 32) +
  disc("white", 90, 104, 22) +
  line("gold", 7, "M90 82v44M68 104h44") +
  disc("amber", 90, 104, 8) +
  box("gold", 140, 88, 8, 34, 4) +
  placed(stack(0, 3), 146, 36, 0.8);

/**
 * The cards come first so that the wallet hides their lower parts.
 */
export const wallet =
  placed(box("mint", 0, 0, 84, 54, 6) + line("white", 5, "M10 18h34M10 30h20"), 52, 40, 1, -10) +
  placed(box("gold", 0, 0, 84, 54, 6) + box("amber", 0, 12, 84, 10), 78, 48, 1, 8) +
  box("wood", 20, 76, 152, 104, 14) +
  shade("M20 150h152v16a14 14 0 0 1-14 14H34a14 14 0 0 1-14-14z") +
  line("cream", 2, "M30 88h132") +
  box("ink", 124, 110, 58, 38, 12) +
  disc("gold", 142, 129, 7);

/**
 * The eggs precede the basket, which hides their lower halves. It ends 62 below its origin, so one
 * placed at 118 stands on 180.
 */
const basket = (x: number, y: number) =>
  placed(
    oval("skin", 24, 8, 12, 16) +
      oval("cream", 44, 4, 12, 16) +
      oval("skin", 62, 9, 12, 16) +
      fill("wood", "M0 14h86l-9 40a10 10 0 0 1-10 8H19a10 10 0 0 1-10-8z") +
      line("gold", 3, "M6 30h74M11 44h64") +
      box("amber", -4, 10, 94, 9, 4.5),
    x,
    y,
  );

/** Eggs in several baskets, for diversification. */
export const baskets = basket(56, 56) + basket(12, 118) + basket(102, 118);
