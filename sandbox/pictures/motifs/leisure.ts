/*
 * Joins shapes into constant strings, back to front, when the module loads. Parts that recur or
 * need turning are drawn around their own origin and then put in place, while the rest uses
 * picture coordinates directly. The small helpers must stand above the constants that call them,
 * because those calls run during loading.
 */
import { around, box, disc, dots, fill, line, oval, placed, shade, shine, type Colour } from "../shapes";

/**
 * `x` and `y` give the lower end; the curl ends 26 higher at the same x.
 */
const steam = (x: number, y: number) => line("white", 5, `M${x} ${y}c-8-10 8-14 0-26`);

/**
 * The rim lies on y 0 from 0 to 48, so `x` and `y` place its left end. The tea comes last and
 * leaves 3 of white showing at either side.
 */
const teacup = (x: number, y: number) =>
  placed(
    oval("silver", 24, 33, 30, 5) +
      fill("white", "M0 0h48c0 20-8 32-24 32S0 20 0 0z") +
      shade("M34 0h14c0 20-8 32-24 32 8-6 11-16 10-32z") +
      oval("amber", 24, 1, 21, 4),
    x,
    y,
  );

/**
 * Handle and spout precede the pot, which hides where they join it. The table comes after the cup
 * and covers the lower part of the saucer.
 */
export const tea =
  steam(146, 122) +
  steam(96, 52) +
  line("pine", 8, "M34 98c-22 2-18 40 8 42") +
  fill("green", "M120 104c20 0 20-26 38-28l4 9c-14 6-14 38-40 48z") +
  fill("green", "M36 92c6-18 28-26 46-26s40 8 46 26c8 38-4 66-22 74H58C40 158 28 130 36 92z") +
  shade("M104 72c12 4 20 10 24 20 8 38-4 66-22 74H90c22-20 26-60 14-94z") +
  oval("pine", 82, 72, 28, 7) +
  disc("gold", 82, 61, 7) +
  line("mint", 4, "M52 124c10-8 18-8 28 0s18 8 28 0") +
  teacup(130, 136) +
  box("wood", 20, 168, 164, 12, 5);

/**
 * The lid covers 66 to 96, so of the shadow from 86 to 100 only a strip of 4 shows beneath it.
 */
export const gift =
  box("coral", 34, 86, 132, 94, 6) +
  shade("M34 86h132v14H34z") +
  box("gold", 88, 86, 24, 94) +
  box("red", 24, 66, 152, 30, 6) +
  box("amber", 86, 66, 28, 30) +
  line("gold", 9, "M100 64C80 60 54 52 62 36s34 6 38 28c4-22 30-44 38-28s-18 24-38 28");

/**
 * The petal spans -26 to 0 and so touches the origin, where the disc hides the joint. Placing
 * comes last, which makes `x` and `y` the middle of the flower.
 */
const bloom = (petal: Colour, x: number, y: number, scale = 1, heart: Colour = "gold") =>
  placed(around(5, oval(petal, 0, -13, 10, 13)) + disc(heart, 0, 0, 7), x, y, scale);

/**
 * The stems meet at 130, which must stay behind the paper: its upper edge dips by half of 34, from
 * 102 to 119 in the middle.
 */
export const bouquet =
  line("green", 5, "M100 130 60 74M100 130V50M100 130l40-56") +
  oval("pine", 44, 96, 22, 10) +
  oval("green", 158, 98, 22, 10) +
  bloom("coral", 100, 46, 1.15) +
  bloom("white", 58, 72, 1.1) +
  bloom("lilac", 142, 72, 1.1) +
  bloom("pink", 100, 92, 1.1, "amber") +
  fill("cream", "M48 102q52 34 104 0l-38 78H86z") +
  shade("M152 102l-38 78h-14l14-58q20-6 38-20z") +
  line("coral", 9, "M82 148h36") +
  line("coral", 6, "M100 148l-14 22M100 148l14 22");

/**
 * The lens is a set of discs around one centre, largest first; any other order would hide the
 * smaller ones.
 */
export const camera =
  box("navy", 62, 42, 64, 34, 8) +
  box("coral", 142, 56, 22, 14, 4) +
  box("ink", 18, 66, 164, 112, 14) +
  box("blue", 18, 86, 164, 66) +
  disc("white", 100, 120, 46) +
  disc("ink", 100, 120, 38) +
  disc("blue", 100, 120, 26) +
  disc("navy", 100, 120, 15) +
  shine("M82 110a22 22 0 0 1 20-12l-4 10a14 14 0 0 0-10 8z") +
  disc("gold", 160, 78, 5);

/**
 * Only two quarters are painted over the coral, which stays visible in the other two. The bars
 * cross at the origin, so the kite turns around that crossing.
 */
const flyingKite =
  fill("coral", "M0-60 40 0 0 66-40 0z") +
  fill("gold", "M0-60 40 0H0z") +
  fill("blue", "M0 66-40 0H0z") +
  line("white", 3, "M0-60V66M-40 0h80");

/**
 * The tail and the string don't follow the kite by themselves. Its lower tip, 66 below the
 * crossing, lands near 102 117 after scaling by 0.82 and turning by 24, and the tail starts at 100
 * 118. Move them together.
 */
export const kite =
  line("white", 3, "M112 92C96 120 60 110 48 148") +
  placed(flyingKite, 124, 68, 0.82, 24) +
  line("amber", 4, "M100 118c-4 14 14 16 8 30s14 14 8 26") +
  fill("coral", "m98 142 10 4 10-6 2 12-12-4-8 4z") +
  disc("skin", 42, 128, 11) +
  fill("ink", "M30 128c-2-12 4-18 12-18s14 6 12 16c-8 0-14-2-18-6z") +
  fill("green", "M28 180v-24c0-10 6-16 14-16s14 6 14 16v24z") +
  line("green", 7, "M50 152l-2-6");

/**
 * Five strips of 32 fill the awning from 20 to 180, and the radius of 16 is half a strip. An odd
 * count gives both ends the same colour.
 */
export const shop =
  box("cream", 30, 74, 140, 106, 3) +
  box("sky", 44, 112, 62, 42, 3) +
  shine("M44 112h30l-20 42H44z") +
  box("wood", 120, 112, 34, 68, 3) +
  disc("gold", 146, 148, 3) +
  [0, 1, 2, 3, 4].map((at) => fill(at % 2 ? "white" : "coral", `M${20 + at * 32} 58h32v30a16 16 0 0 1-32 0z`)).join("") +
  box("red", 20, 50, 160, 14, 4) +
  box("navy", 62, 22, 76, 28, 6) +
  line("gold", 5, "M76 36h48") +
  shade("M30 164h90v16H30z");

/**
 * Each handle comes before its own bag so that its ends vanish behind it; the gold bag as a whole
 * lies behind the coral one.
 */
export const shoppingBag =
  line("navy", 7, "M104 66V50a22 22 0 0 1 44 0v16") +
  fill("gold", "M82 64h88l10 116H72z") +
  shade("M146 64h24l10 116h-26z") +
  line("ink", 7, "M46 96V78a20 20 0 0 1 40 0v18") +
  fill("coral", "M24 94h84l10 86H14z") +
  fill("white", "M66 158c-14-9-19-15-19-23 0-11 14-14 19-4 5-10 19-7 19 4 0 8-5 14-19 23z");

/**
 * All four marks run from 40 to 46 away from the centre at 100 106. The last disc hides where the
 * hands meet.
 */
export const clock =
  line("ink", 8, "M58 164l-12 14M142 164l12 14") +
  oval("coral", 54, 46, 24, 17) +
  oval("coral", 146, 46, 24, 17) +
  box("ink", 94, 18, 12, 20, 4) +
  disc("navy", 100, 106, 68) +
  disc("white", 100, 106, 55) +
  line("silver", 5, "M100 60v6M100 146v6M54 106h6M140 106h6") +
  line("ink", 8, "M100 106V76") +
  line("coral", 6, "M100 106l24 14") +
  disc("ink", 100, 106, 7);

/**
 * The glass is 28 wide at its waist and ends at 40 and 160, exactly where the two boards begin.
 */
export const hourglass =
  fill("ice", "M52 40h96c0 40-34 44-34 60s34 20 34 60H52c0-40 34-44 34-60S52 80 52 40z") +
  fill("gold", "M64 66h72c-8 18-26 22-32 32h-8c-6-10-24-14-32-32z") +
  line("gold", 4, "M100 96v44") +
  fill("amber", "M58 160c4-16 26-24 42-24s38 8 42 24z") +
  box("navy", 36, 22, 128, 18, 6) +
  box("navy", 36, 160, 128, 20, 6) +
  box("wood", 42, 40, 8, 120) +
  box("wood", 150, 40, 8, 120) +
  shine("M62 46h12c0 24 12 34 20 44-16-8-30-18-32-44z");

/**
 * Six pairs of x and y, shared so that both layers of fruit match.
 */
const fruits = "66 78 104 42 132 76 96 100 50 106 150 108";

/**
 * The gold fruits are the amber ones again, 2 higher, which leaves an amber rim below each.
 */
export const tree =
  fill("wood", "M88 180c6-24 6-50 4-80h16c-2 30-2 56 6 80z") +
  disc("pine", 64, 94, 38) +
  disc("pine", 136, 94, 38) +
  disc("green", 100, 64, 46) +
  disc("green", 76, 92, 30) +
  disc("mint", 86, 52, 22) +
  dots("amber", 18, fruits) +
  placed(dots("gold", 18, fruits), 0, -2);

/**
 * Three envelopes share the top point and the lower edge at 140. Each is narrower than the one
 * before, so the wider ones remain as stripes.
 */
export const balloon =
  fill("coral", "M100 16c40 0 64 28 64 58 0 28-30 44-42 66H78C66 118 36 102 36 74c0-30 24-58 64-58z") +
  fill("gold", "M100 16c20 8 32 32 32 58 0 28-14 46-20 66H88c-6-20-20-38-20-66 0-26 12-50 32-58z") +
  fill("white", "M100 16c8 12 12 36 12 58 0 26-4 46-6 66H94c-2-20-6-40-6-66 0-22 4-46 12-58z") +
  shade("M100 16c40 0 64 28 64 58 0 28-30 44-42 66h-12c16-30 34-80-10-124z") +
  line("wood", 3, "M82 140l4 16M118 140l-4 16") +
  box("wood", 80, 154, 40, 24, 6) +
  line("gold", 3, "M84 164h32");
