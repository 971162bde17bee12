import { box, cloudPath, colours, disc, dots, fill, line, placed, shade } from "../shapes";

const cloud = (x: number, y: number, scale = 1) => placed(fill("white", cloudPath), x, y, scale);

const airliner =
  fill("navy", "M30 10 8-20h16L56 8zM78 12 58-26h16l40 36z") +
  fill("white", "M0-2C14 8 40 6 116 6c22 0 34 8 34 16s-14 12-34 12H40C18 34 4 18 0-2z") +
  shade("M8 16c8 12 18 18 32 18h76c20 0 34-4 34-12z") +
  fill("blue", "M78 20h36L66 62H50z") +
  fill("coral", "M0-2l-10-26h14L28 5z") +
  dots("blue", 6, "48 14 62 14 76 14 90 14 104 14") +
  fill("ink", "M126 10c8 1 13 4 16 7h-16z");

export const plane = cloud(16, 130, 1.1) + cloud(120, 146, 0.8) + placed(airliner, 30, 92, 0.98, -14) + cloud(118, 40, 0.6);

export const globe =
  line("amber", 7, "M136 24a76 76 0 0 1-72 132") +
  box("ink", 60, 170, 80, 10, 5) +
  box("amber", 95, 154, 10, 20) +
  disc("blue", 100, 88, 62) +
  fill(
    "mint",
    "M60 42c14-2 30 0 34 10s-8 14-10 24-14 4-20 14-20 2-24-6c0-16 8-32 20-42zM112 84c14-6 34-4 44 6 4 16-6 34-20 44-12-2-10-16-18-22s-18-18-6-28zM116 32c10 2 20 8 28 16-8 6-20 4-26-2s-6-10-2-14z",
  ) +
  shade("M134 36a62 62 0 0 1-80 94 62 62 0 0 0 80-94z");

export const suitcase =
  line("ink", 7, "M78 60V28h44v32") +
  box("coral", 32, 56, 136, 112, 14) +
  shade("M132 56h22a14 14 0 0 1 14 14v84a14 14 0 0 1-14 14h-22z") +
  box("red", 56, 56, 9, 112) +
  box("red", 135, 56, 9, 112) +
  disc("white", 100, 104, 22) +
  fill("blue", "m86 106 28-12-8 28-5-10z") +
  disc("ink", 56, 172, 8) +
  disc("ink", 144, 172, 8) +
  placed(box("gold", 0, 0, 30, 20, 3), 74, 138, 1, -12);

/** Draws lit windows in rows of `count`. */
const windows = (x: number, y: number, count: number, rows: number) =>
  line("gold", 7, Array.from({ length: rows }, (_, row) => `M${x} ${y + row * 16}h.1` + "m13 0h.1".repeat(count - 1)).join(""));

export const officeTower =
  fill("navy", "M26 180V96l44-18v102z") +
  fill("sky", "M58 180V40l50-20v160z") +
  fill("blue", "M108 20l38 22v138h-38z") +
  fill("mint", "M140 180v-76h40v76z") +
  shade("M108 20l38 22v138h-38z") +
  [56, 80, 104, 128].map((y) => line("white", 5, `M68 ${y}l30-${(150 - y) / 12}`)).join("") +
  [60, 84, 108, 132].map((y) => line("sky", 4, `M116 ${y}l22 ${(150 - y) / 14}`)).join("") +
  [118, 136, 154].map((y) => box("white", 152, y, 18, 7, 2)).join("") +
  box("gold", 72, 152, 22, 28, 2) +
  disc("green", 34, 170, 13) +
  disc("pine", 18, 174, 10);

const water = box("sky", 6, 148, 188, 32, 14) + line("white", 4, "M24 168h26M146 164h28");

/** A city by the sea, with a boat in front. */
export const harbour =
  box("blue", 22, 64, 34, 94, 3) +
  windows(33, 78, 2, 4) +
  box("navy", 60, 34, 38, 124, 3) +
  windows(73, 50, 2, 6) +
  fill("sky", "M102 60l34-16v114h-34z") +
  box("navy", 140, 78, 40, 80, 3) +
  windows(154, 92, 2, 3) +
  line("navy", 4, "M79 34V18") +
  water +
  fill("wood", "M62 154h80l-12 20H76z") +
  line("ink", 4, "M100 154V88") +
  fill("red", "M104 90c24 10 32 32 30 56h-30z") +
  fill("coral", "M96 100c-16 8-24 26-24 46h24z");

export const sailingBoat =
  line("wood", 5, "M98 146V24") +
  fill("white", "M104 28c34 24 54 62 58 108h-58z") +
  shade("M104 100c18 4 36 6 54 6q3 14 4 30h-58z") +
  fill("coral", "M92 48c-24 22-44 54-50 88h50z") +
  fill("gold", "M98 18l22 8-22 8z") +
  fill("navy", "M24 142h152c-8 22-20 32-38 32H62c-18 0-30-10-38-32z") +
  box("white", 28, 148, 144, 5) +
  line("sky", 7, "M16 174c14-10 28-10 42 0s28 10 42 0 28-10 42 0 28 10 42 0");

/** The beam fades out to the left. */
const beam =
  `<linearGradient id="beam"><stop stop-color="${colours.gold}" stop-opacity="0"/><stop offset="1" stop-color="${colours.gold}"/></linearGradient>` +
  `<path fill="url(#beam)" d="M90 40-30 4v90L90 58z"/>`;

export const lighthouse =
  beam +
  fill("white", "M78 66h44l12 104H66z") +
  fill("coral", "M75 92h50l3 26H72zM69 144h62l3 26H66z") +
  shade("M108 66h14l12 104h-20z") +
  box("ink", 72, 60, 56, 8, 3) +
  box("gold", 84, 38, 32, 22, 2) +
  fill("red", "M78 40h44l-22-20z") +
  fill("pine", "M30 180c10-16 36-18 70-18s62 4 72 18z");

export const tent =
  fill("pine", "M40 40 64 100H16zM40 72l30 62H10z") +
  fill("green", "M160 52l22 50h-44zM160 80l28 56h-56z") +
  box("wood", 36, 134, 8, 40) +
  box("wood", 156, 136, 8, 38) +
  fill("amber", "M100 62 182 178H18z") +
  shade("M100 62l82 116h-46z") +
  fill("ink", "M100 100l34 78H66z") +
  fill("gold", "M100 100l-34 78h18z") +
  line("wood", 4, "M100 62l-7-12M100 62l7-12");

export const compass =
  disc("amber", 100, 108, 72) +
  disc("gold", 100, 104, 72) +
  disc("white", 100, 104, 58) +
  box("amber", 90, 14, 20, 20, 6) +
  disc("amber", 100, 30, 9) +
  line("silver", 5, "M100 54v8M100 146v8M50 104h8M142 104h8") +
  fill("coral", "M132 68 110 114 90 94z") +
  fill("navy", "M68 140l22-46 20 20z") +
  disc("white", 100, 104, 6);

export const bridge =
  box("navy", 44, 30, 12, 146, 2) +
  box("navy", 144, 30, 12, 146, 2) +
  line("coral", 4, "M10 112Q44 90 50 40q50 120 100 0 6 50 40 72") +
  line("coral", 2, "M66 70v46M82 92v24M100 100v16M118 92v24M134 70v46M30 94v22M170 94v22") +
  box("ink", 6, 114, 188, 10, 3) +
  box("silver", 6, 112, 188, 5, 2) +
  water;

const sail = fill("white", "M-5 0C-8-20-4-44 0-58 5-44 6-20 5 0z");
const windmill =
  fill("white", "M-4 0h8l3 100H-7z") +
  shade("M0 0h4l3 100H0z") +
  [20, 140, 260].map((turn) => placed(sail, 0, 0, 1, turn)).join("") +
  disc("coral", 0, 0, 7);

export const windmills =
  placed(windmill, 62, 70) + placed(windmill, 142, 107, 0.68) + fill("green", "M10 180c20-26 60-30 90-14s60 2 90 14z");

export const factory =
  box("coral", 34, 38, 20, 70, 2) +
  box("coral", 66, 54, 20, 60, 2) +
  box("white", 34, 50, 20, 9) +
  box("white", 66, 66, 20, 9) +
  cloud(50, 20, 0.6) +
  fill("blue", "M18 180V96l44 24V96l44 24V96l44 24h32v60z") +
  shade("M18 150h164v30H18z") +
  [34, 70, 106, 142].map((x) => box("gold", x, 134, 22, 16, 2)).join("") +
  box("ink", 84, 158, 30, 22, 2);

const spaceship =
  fill("amber", "M-14 50H14L0 92z") +
  fill("gold", "M-8 50H8L0 74z") +
  fill("coral", "M-22 8-44 50l22-6zM22 8l22 42-22-6z") +
  fill("white", "M0-74c22 20 30 54 22 124h-44C-30-20-22-54 0-74z") +
  shade("M0-74c22 20 30 54 22 124H4C12-4 12-44 0-74z") +
  fill("coral", "M0-74c9 8 16 19 20 32h-40c4-13 11-24 20-32z") +
  disc("navy", 0, -14, 13) +
  disc("sky", 0, -14, 8);

export const rocket = cloud(14, 144, 0.9) + cloud(122, 150, 0.8) + placed(spaceship, 100, 90, 0.95, 18);
