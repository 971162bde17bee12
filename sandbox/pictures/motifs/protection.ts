import { box, disc, fill, line, oval, placed, shade, shine } from "../shapes";

const cottage =
  box("cream", 0, 34, 64, 46, 2) +
  fill("coral", "M32 0 74 36H-10z") +
  shade("M32 0 74 36H52z") +
  box("wood", 10, 50, 16, 30, 2) +
  box("gold", 36, 46, 18, 16, 2) +
  line("wood", 2, "M45 46v16M36 54h18");

export const umbrella =
  placed(cottage, 68, 100) +
  line("ink", 6, "M100 22v72") +
  fill("blue", "M100 30c48 0 80 28 84 72-10-10-32-10-42 0-10-10-32-10-42 0-10-10-32-10-42 0-10-10-32-10-42 0 4-44 36-72 84-72z") +
  fill("sky", "M100 30c24 12 40 38 42 72-10-10-32-10-42 0-10-10-32-10-42 0 2-34 18-60 42-72z") +
  shade("M100 30c48 0 80 28 84 72-10-10-32-10-42 0 0-34-18-60-42-72z") +
  disc("ink", 100, 25, 5);

export const shield =
  fill("navy", "M100 18c26 18 50 24 74 25v52c0 46-32 69-74 85-42-16-74-39-74-85V43c24-1 48-7 74-25z") +
  fill("blue", "M100 32c21 14 41 19 62 21v42c0 38-26 57-62 71-36-14-62-33-62-71V53c21-2 41-7 62-21z") +
  fill("sky", "M100 32v134c-36-14-62-33-62-71V53c21-2 41-7 62-21z") +
  line("white", 13, "m72 98 20 21 38-42");

export const heart =
  fill("coral", "M100 176c-54-34-80-64-80-98 0-25 18-42 41-42 17 0 31 9 39 23 8-14 22-23 39-23 23 0 41 17 41 42 0 34-26 64-80 98z") +
  shade("M100 176V59c8-14 22-23 39-23 23 0 41 17 41 42 0 34-26 64-80 98z") +
  line("white", 7, "M40 100h32l12-24 18 48 14-34 8 10h36") +
  shine("M36 76c0-14 10-24 22-26-8 8-12 16-12 28z");

export const hospital =
  box("blue", 18, 92, 164, 88, 4) +
  box("white", 62, 44, 76, 136, 6) +
  shade("M118 44h14a6 6 0 0 1 6 6v130h-20z") +
  fill("green", "M93 58h14v13h13v14h-13v13H93V85H80V71h13z") +
  [28, 148].map((x) => box("white", x, 106, 24, 18, 3) + box("white", x, 136, 24, 18, 3)).join("") +
  box("blue", 84, 136, 32, 44, 3) +
  line("ice", 3, "M100 138v42") +
  box("navy", 76, 126, 48, 8, 4);

export const medicine =
  placed(
    box("white", 0, 0, 72, 34, 17) +
      fill("coral", "M36 0h19a17 17 0 0 1 0 34H36z") +
      shade("M0 20h72a17 17 0 0 1-17 14H17A17 17 0 0 1 0 20z"),
    16,
    158,
    1,
    -30,
  ) +
  fill("sky", "M102 34h44v44l34 78c6 14 0 24-14 24H82c-14 0-20-10-14-24l34-78z") +
  fill("mint", "M88 118h72l19 42c4 12-1 20-13 20H82c-12 0-17-8-13-20z") +
  shade("M140 118h20l19 42c4 12-1 20-13 20h-22z") +
  box("navy", 96, 26, 56, 12, 6) +
  disc("white", 110, 142, 7) +
  disc("white", 132, 156, 5) +
  disc("white", 124, 128, 4) +
  line("white", 5, "M112 52v24");

export const lifebuoy =
  line("red", 40, "M100 160a56 56 0 1 0 0-112 56 56 0 0 0 0 112z") +
  line("white", 40, "M100 154a56 56 0 1 0 0-112 56 56 0 0 0 0 112z") +
  [45, 135, 225, 315].map((turn) => placed(fill("coral", "M-28-71A76 76 0 0 1 28-71L13-33a36 36 0 0 0-26 0z"), 100, 98, 1, turn)).join("") +
  line("silver", 4, "M34 60c-16 26-16 52 0 76M166 60c16 26 16 52 0 76");

const leafage = (x: number) => oval("pine", x, 168, 20, 12) + oval("green", x - 8, 170, 14, 10);

export const house =
  box("wood", 132, 34, 18, 40, 2) +
  box("cream", 38, 92, 124, 88, 3) +
  shade("M38 92h124v12H38z") +
  fill("coral", "M100 26 184 98H16z") +
  shade("M100 26 184 98h-34z") +
  box("wood", 52, 126, 30, 54, 3) +
  disc("gold", 75, 154, 3) +
  box("sky", 102, 118, 42, 32, 3) +
  line("white", 4, "M123 118v32M102 134h42") +
  disc("sky", 100, 74, 11) +
  leafage(166) +
  leafage(34);
