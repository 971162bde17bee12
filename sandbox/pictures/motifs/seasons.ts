import { around, box, disc, dots, fill, line, oval, placed, shade } from "../shapes";

const blossom = (x: number, y: number, scale: number) =>
  placed(around(5, oval("pink", 0, -11, 9, 11)) + around(5, line("coral", 1.5, "M0 0v-9")) + disc("coral", 0, 0, 4), x, y, scale);

const blossoms =
  blossom(68, 62, 1.3) +
  blossom(112, 84, 1.35) +
  blossom(164, 44, 1.4) +
  blossom(166, 94, 1.1) +
  blossom(138, 150, 1.2) +
  blossom(58, 128, 1.15);

export const blossomingBranch =
  line("wood", 9, "M14 168c40-10 60-38 84-62s44-30 74-66") +
  line("wood", 6, "M72 132c-8-24-10-40-4-62M120 86c14 4 30 8 48 4M96 108c20 12 34 24 40 46") +
  blossoms +
  dots("coral", 10, "84 92 140 58 30 150");

const leaves = (x: number, y: number, length: number) =>
  Array.from({ length: length / 14 }, (_, at) =>
    at % 2
      ? placed(oval("green", 0, 0, 3.5, 9), x + 5, y + at * 14, 1, -28)
      : placed(oval("mint", 0, 0, 3.5, 9), x - 5, y + at * 14, 1, 28),
  ).join("");

const twig = (x: number, y: number, length: number) =>
  line("green", 3, `M124 30Q${x} ${y - 14} ${x} ${y}v${length}`) + leaves(x, y + 8, length);

export const willowInRain =
  line("wood", 10, "M150 180c-8-50 0-100-26-150") +
  twig(120, 30, 112) +
  twig(104, 34, 98) +
  twig(86, 44, 84) +
  twig(66, 58, 70) +
  twig(142, 40, 70) +
  twig(160, 56, 56) +
  line("white", 3, "M30 40l-5 16M46 92l-5 16M22 120l-5 16M182 120l-5 16M40 150l-5 16");

const riceDumpling = (colour: "green" | "pine") =>
  fill(colour, "M0-46c8 0 12 6 18 16l34 52c8 14 2 24-12 24h-80c-14 0-20-10-12-24l34-52c6-10 10-16 18-16z") +
  shade("M0-46c8 0 12 6 18 16l34 52c8 14 2 24-12 24H8C26 20 18-18 0-46z") +
  line("mint", 3, "M-6-34C-14-6-26 18-40 36M2-34C4 0 0 24-8 42") +
  line("gold", 5, "M-30 0Q0 16 32 2M-44 24Q0 40 46 24M-6-46v-22q-10-10-16 0M-6-60q8-12 16-4");

export const riceDumplings =
  placed(riceDumpling("green"), 66, 106, 0.92) +
  placed(riceDumpling("green"), 136, 116, 0.84) +
  oval("silver", 100, 166, 88, 14) +
  oval("white", 100, 162, 88, 14) +
  placed(riceDumpling("pine"), 102, 128, 0.9);

export const lotus =
  line("pine", 5, "M100 120c4 20 0 40-4 56") +
  oval("pine", 54, 164, 44, 13) +
  oval("green", 54, 160, 44, 13) +
  oval("pine", 152, 172, 34, 10) +
  oval("green", 152, 169, 34, 10) +
  [-64, 64, -40, 40]
    .map((turn) => placed(fill(Math.abs(turn) > 50 ? "coral" : "pink", "M0 0c-26-24-22-60 0-84 22 24 26 60 0 84z"), 100, 124, 0.98, turn))
    .join("") +
  fill("white", "M100 124c-30-26-26-66 0-96 26 30 30 70 0 96z") +
  fill("pink", "M100 124c-40-4-56-26-58-52 28 2 50 18 58 52zM100 124c40-4 56-26 58-52-28 2-50 18-58 52z");

const sprig = (x: number, y: number, turn: number) => placed(oval(turn > 0 ? "pine" : "green", 0, 0, 19, 8), x, y, 1, turn);

export const fullMoon =
  disc("gold", 106, 84, 66) +
  shade("M72 56a14 14 0 1 0 28 0 14 14 0 1 0-28 0zM124 44a7 7 0 1 0 14 0 7 7 0 1 0-14 0zM120 86a18 18 0 1 0 36 0 18 18 0 1 0-36 0z") +
  line("wood", 6, "M14 150c30-6 48-24 74-28s40 6 62-4") +
  sprig(44, 136, 28) +
  sprig(70, 118, -34) +
  sprig(96, 126, 28) +
  sprig(122, 112, -34) +
  sprig(148, 122, 28) +
  dots("amber", 8, "49 144 56 140 75 126 82 122 101 134 108 130 127 120 134 116 153 130 160 126") +
  fill("white", "M22 176a11 11 0 0 1 4-20 18 18 0 0 1 34-2 13 13 0 0 1 10 22zM130 180a9 9 0 0 1 2-17 15 15 0 0 1 28-2 11 11 0 0 1 8 19z");

const petals =
  around(16, oval("amber", 0, -42, 8, 22)) + around(14, oval("gold", 0, -28, 8, 20)) + around(10, oval("cream", 0, -14, 6, 12));

export const chrysanthemum =
  line("green", 6, "M100 90c4 34 0 60-2 90") +
  fill("pine", "M98 156c-10-24-34-28-54-20 8 20 30 30 54 20zM100 140c10-22 34-24 52-14-8 18-30 26-52 14z") +
  placed(petals, 100, 82) +
  disc("amber", 100, 82, 7);

const bough = fill("pine", "M0-50 36 0h-72z") + fill("white", "M0-50 15-29q-7 6-11-1-5 8-11 0-5 4-8-1z");
const pine = box("wood", -5, -20, 10, 20) + placed(bough, 0, -14) + placed(bough, 0, -40, 0.82) + placed(bough, 0, -66, 0.64);

export const snowyPines =
  placed(pine, 48, 176) +
  placed(pine, 146, 176, 0.8) +
  placed(pine, 100, 176, 1.3) +
  oval("white", 100, 178, 88, 9) +
  dots("white", 8, "30 40 66 22 154 34 176 70 22 88 130 60");

export const hotBowl =
  [70, 100, 130].map((x) => line("white", 5, `M${x} 74c-9-12 9-18 0-34`)).join("") +
  oval("cream", 100, 104, 76, 18) +
  [62, 92, 122, 140].map((x, at) => disc(at % 2 ? "ice" : "white", x, 98 + (at % 2) * 6, 14)).join("") +
  fill("red", "M22 104c20 14 136 14 156 0 0 38-22 60-50 66H72c-28-6-50-28-50-66z") +
  shade("M146 113c14-2 26-5 32-9 0 38-22 60-50 66h-14c22-12 32-32 32-57z") +
  line("gold", 5, "M40 128c36 12 84 12 120 0") +
  box("red", 68, 166, 64, 14, 4);

const lantern =
  line("amber", 3, "M0-70v34M0 40v30M-6 44v22M6 44v22") +
  oval("coral", 0, 2, 42, 36) +
  line("red", 3, "M-9-32q-22 34 0 68M9-32q22 34 0 68") +
  box("gold", -18, -40, 36, 9, 3) +
  box("gold", -18, 34, 36, 9, 3);

export const lanterns = placed(lantern, 62, 92) + placed(lantern, 142, 112, 0.9) + dots("gold", 9, "108 34 30 156 176 44 100 164");

export const sunrise =
  disc("cream", 100, 96, 74) +
  disc("gold", 100, 96, 52) +
  fill("sky", "M6 180 64 96l34 42 26-30 70 72z") +
  fill("blue", "M6 180 64 96l6 8-22 76z") +
  fill("white", "M64 96l16 20-10 2-8-5-10 6zM124 108l14 15-10 1-6-4-10 4z") +
  fill("navy", "M0 180c30-26 70-20 100-6s70 2 100 6z") +
  line("ink", 3, "M134 44q7-8 11 0 4-8 11 0M32 58q6-7 9 0 3-7 9 0");
