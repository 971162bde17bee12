import { randomInt } from "node:crypto";
import { greyPng } from "./png";

const WIDTH = 200;
const HEIGHT = 80;
/** The size of one dot of a digit, in pixels. */
const DOT = 7;

/** The digits as dots, in seven rows of five columns. */
const digits = [
  " ### #   ##  ### # ###  ##   # ### ",
  "  #   ##    #    #    #    #   ### ",
  " ### #   #    #   #   #   #   #####",
  "#####   #   #     #     ##   # ### ",
  "   #   ##  # # #  # #####   #    # ",
  "######    ####     #    ##   # ### ",
  "  ##  #   #    #### #   ##   # ### ",
  "#####    #   #   #   #    #    #   ",
  " ### #   ##   # ### #   ##   # ### ",
  " ### #   ##   # ####    #   #  ##  ",
];

/** Draws the digits for a person to read. Returns a PNG file in Base64, to be shown at half its size. */
export function captchaPicture(code: string): string {
  const pixels = new Uint8Array(WIDTH * HEIGHT).fill(255);
  const dot = (x: number, y: number, size: number, shade: number) => {
    for (let row = Math.max(y, 0); row < Math.min(y + size, HEIGHT); row++) {
      pixels.fill(shade, row * WIDTH + Math.max(x, 0), row * WIDTH + Math.min(x + size, WIDTH));
    }
  };

  for (let speck = 0; speck < 160; speck++) dot(randomInt(WIDTH), randomInt(HEIGHT), 3, randomInt(170, 230));
  for (const [place, digit] of [...code].entries()) {
    const left = 10 + place * 47 + randomInt(6);
    const top = 8 + randomInt(16);
    const shade = randomInt(20, 90);
    for (const [point, mark] of [...digits[Number(digit)]!].entries()) {
      if (mark === "#") dot(left + (point % 5) * DOT, top + Math.floor(point / 5) * DOT, DOT, shade);
    }
  }
  return greyPng(WIDTH, HEIGHT, pixels).toString("base64");
}
