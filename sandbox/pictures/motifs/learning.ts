/*
 * Builds each picture once, when the module loads, as a plain string of joined shapes. Unlike a
 * motif that takes a generator, these constants never vary. The coordinates lie in a field 200
 * wide, so a mirrored part sits at 200 - x. Shapes are added from back to front, and several rely
 * on a later one to hide their ends.
 */
import { box, disc, fill, line, placed, shade, shine } from "../shapes";

/**
 * The pages start 12 in from the left, which leaves a spine, and reach the right edge of the
 * cover: with x 32 and width 136 they run from 44 to 168.
 */
const book = (colour: "blue" | "coral" | "green" | "amber", x: number, y: number, width: number) =>
  box(colour, x, y, width, 24, 5) + box("white", x + 12, y + 5, width - 12, 14) + line("silver", 2, `M${x + 16} ${y + 12}h${width - 22}`);

/**
 * The books are 24 high and their tops are 24 apart, so they touch, with the lowest ending at 180.
 * The board of the cap comes after its body to cover the upper edge.
 */
export const graduation =
  book("blue", 32, 156, 136) +
  book("coral", 44, 132, 120) +
  book("green", 36, 108, 122) +
  fill("navy", "M62 66v28c10 16 66 16 76 0V66z") +
  fill("ink", "m100 28 78 32-78 32-78-32z") +
  line("gold", 4, "M100 60l62 10v26") +
  fill("amber", "M156 94h12l3 18h-18z");

/**
 * The pages mirror each other around x 100, and their different tints keep the fold visible. The
 * right page has one line fewer because the ribbon hangs over its top.
 */
export const openBook =
  fill("navy", "M12 66h176v108H12z") +
  fill("white", "M100 70c-22-16-52-18-80-12v104c28-6 58-4 80 12z") +
  fill("ice", "M100 70c22-16 52-18 80-12v104c-28-6-58-4-80 12z") +
  line("silver", 4, "M34 82c18-3 34-1 50 7M34 102c18-3 34-1 50 7M34 122c18-3 34-1 50 7M116 109c16-8 32-10 50-7M116 129c16-8 32-10 50-7") +
  fill("coral", "M134 53l22 0v40l-11-9-11 11z") +
  disc("gold", 66, 34, 9) +
  disc("mint", 100, 26, 6) +
  disc("amber", 128, 36, 5);

/**
 * The shadow repeats the right half of the glass outline, so change both together. The glass ends
 * at 148 and the first ring starts at 146 to hide the seam.
 */
export const lightBulb =
  line("amber", 6, "M100 14v10M36 40l8 8M164 40l-8 8M14 98h12M174 98h12") +
  fill("gold", "M100 36c34 0 56 24 56 54 0 26-20 34-24 58H68c-4-24-24-32-24-58 0-30 22-54 56-54z") +
  shade("M100 36c34 0 56 24 56 54 0 26-20 34-24 58h-24c8-40 22-80-8-112z") +
  line("white", 5, "M84 146l-6-40 12 8 10-10 10 10 12-8-6 40") +
  box("navy", 70, 146, 60, 11, 5) +
  box("navy", 74, 158, 52, 10, 5) +
  fill("ink", "M84 168h32l-6 12H90z");

/**
 * The inner sound bars are shorter than the outer ones, 40 against 68, but both are centred on y
 * 86.
 */
export const microphone =
  [26, 46]
    .map((x, index) => line("white", 6, `M${x} ${index ? 66 : 52}v${index ? 40 : 68}M${200 - x} ${index ? 66 : 52}v${index ? 40 : 68}`))
    .join("") +
  line("ink", 7, "M62 88v10a38 38 0 0 0 76 0V88M100 136v36") +
  box("ink", 66, 170, 68, 10, 5) +
  box("coral", 74, 22, 52, 100, 26) +
  shade("M104 22a26 26 0 0 1 22 26v48a26 26 0 0 1-22 26z") +
  line("white", 4, "M84 52h32M84 66h32M84 80h32");

/**
 * The ear pieces follow the band and hide its ends. Their shadows both lie on the right, so they
 * are moved across and not mirrored.
 */
export const headphones =
  line("ink", 13, "M38 124V98a62 62 0 0 1 124 0v26") +
  box("blue", 22, 104, 38, 68, 16) +
  box("blue", 140, 104, 38, 68, 16) +
  shade("M46 104h-2a16 16 0 0 1 16 16v36a16 16 0 0 1-16 16h2zM164 104h-2a16 16 0 0 1 16 16v36a16 16 0 0 1-16 16h2z") +
  line("amber", 6, "M78 132v16M92 118v44M106 126v28M120 134v12");

/**
 * The striped bar is drawn flat at the origin first, so that its stripes move and tilt with it.
 */
export const film =
  placed(box("white", 0, 0, 150, 24, 4) + [8, 52, 96].map((x) => fill("ink", `M${x + 14} 0h22l-14 24H${x}z`)).join(""), 24, 58, 1, -14) +
  box("ink", 22, 66, 156, 114, 10) +
  box("white", 22, 66, 156, 22, 4) +
  [30, 74, 118].map((x) => fill("ink", `M${x} 66h22l14 22h-22z`)).join("") +
  disc("coral", 100, 134, 27) +
  fill("white", "m92 119 25 15-25 15z");

export const speech =
  fill("blue", "M30 28h96a16 16 0 0 1 16 16v48a16 16 0 0 1-16 16H66l-26 24v-24H30a16 16 0 0 1-16-16V44a16 16 0 0 1 16-16z") +
  line("white", 7, "M38 56h78M38 78h48") +
  fill("white", "M92 86h78a14 14 0 0 1 14 14v42a14 14 0 0 1-14 14h-6v24l-26-24H92a14 14 0 0 1-14-14v-42a14 14 0 0 1 14-14z") +
  disc("amber", 108, 121, 7) +
  disc("coral", 131, 121, 7) +
  disc("green", 154, 121, 7);

/**
 * The messages keep 7 clear of the screen's sides: the blue ones start at 66, the white one ends
 * at 130.
 */
export const phone =
  box("ink", 52, 18, 92, 162, 16) +
  box("ice", 59, 28, 78, 142, 9) +
  box("blue", 66, 40, 52, 22, 8) +
  box("white", 80, 70, 50, 22, 8) +
  box("blue", 66, 100, 40, 22, 8) +
  box("silver", 66, 146, 64, 16, 8) +
  disc("coral", 148, 44, 24) +
  fill("white", "M148 57c-10-7-14-11-14-17 0-8 10-10 14-3 4-7 14-5 14 3 0 6-4 10-14 17z");

export const laptop =
  box("ink", 32, 46, 136, 100, 9) +
  box("white", 40, 54, 120, 84, 3) +
  line("blue", 5, "M48 118c12-30 20-30 32-14s18 4 26-18 22-20 46-22") +
  line("amber", 4, "M48 100c16 0 22 16 40 18s30-18 64-10") +
  fill("silver", "M14 150h172l-8 20a10 10 0 0 1-9 6H31a10 10 0 0 1-9-6z") +
  box("ice", 14, 146, 172, 10, 4) +
  box("ink", 80, 146, 40, 5, 2.5);

/**
 * Handles come first so that the cup covers their upper ends, and the stem overlaps both cup and
 * base.
 */
export const trophy =
  line("amber", 9, "M56 48H30c0 34 12 48 32 50M144 48h26c0 34-12 48-32 50") +
  fill("gold", "M50 30h100v46c0 34-20 52-50 52s-50-18-50-52z") +
  shade("M112 30h38v46c0 30-16 48-42 52 8-30 8-66 4-98z") +
  box("amber", 92, 126, 16, 28) +
  box("navy", 62, 150, 76, 30, 6) +
  box("gold", 82, 160, 36, 10, 3) +
  fill("white", "m96 50 7 14 15 2-11 11 3 15-14-7-14 7 3-15-11-11 15-2z") +
  shine("M60 38h10v36q0 14 5 22-15-8-15-24z");
