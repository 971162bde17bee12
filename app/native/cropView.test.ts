/*
 * Checks the geometry of cropping with a landscape photo and a frame of 300 pixels.
 */
import { expect, it } from "vitest";
import { fillFrame, shownPart } from "./cropView";

const photo = { width: 4000, height: 3000 };

it("never shows anything beside the picture, however it is dragged and pinched", () => {
  // The smallest scale is 300 / 3000 = 0.1, which shows a square of 3000 pixels, centred at (4000
  // - 3000) / 2 = 500.
  expect(shownPart(fillFrame({ x: 0, y: 0, scale: 0 }, photo, 300), photo, 300)).toEqual({ left: 500, top: 0, side: 3000 });
  for (const x of [-9999, -30, 0, 30, 9999]) {
    for (const scale of [0.001, 0.1, 0.25, 99]) {
      const { left, top, side } = shownPart(fillFrame({ x, y: -x, scale }, photo, 300), photo, 300);
      // The tolerance allows for rounding in floating-point division.
      expect(Math.min(left, top)).toBeGreaterThanOrEqual(-1e-6);
      expect(left + side).toBeLessThanOrEqual(4000 + 1e-6);
      expect(top + side).toBeLessThanOrEqual(3000 + 1e-6);
    }
  }
});

it("shows what lies to the left when the picture is dragged to the right", () => {
  const { left } = shownPart(fillFrame({ x: 40, y: 0, scale: 0.1 }, photo, 300), photo, 300);
  // At scale 0.1, 40 screen pixels are 400 of the picture's: 500 - 400 = 100.
  expect(left).toBeCloseTo(100);
});
