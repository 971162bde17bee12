/*
 * Checks the crop arithmetic on a photo of 4000 by 3000 pixels. Views pass through `fillFrame` or
 * `moveBy`, which keep them within limits, and most are then translated back into photo pixels,
 * where the expected values are easy to state.
 */
import { expect, it } from "vitest";
import { fillFrame, moveBy, shownPart } from "./cropView";

const photo = { width: 4000, height: 3000 };
const start = { x: 0, y: 0, scale: 0 };
const still = { x: 0, y: 0 };

it.each([
  ["a square", { width: 300, height: 300 }, { left: 500, top: 0, width: 3000, height: 3000 }],
  ["a tall frame", { width: 245, height: 350 }, { left: 950, top: 0, width: 2100, height: 3000 }],
  ["a wide frame", { width: 400, height: 100 }, { left: 0, top: 1000, width: 4000, height: 1000 }],
])("fills %s, and never shows anything beside the picture", (_, frame, middle) => {
  // Scale 0 is raised to the smallest that fills the frame. For the tall frame this is 350 / 3000
  // = 0.1167, so 245 / 0.1167 = 2100 pixels of width show, from (4000 - 2100) / 2 = 950.
  const first = shownPart(fillFrame(start, photo, frame), photo, frame);
  for (const side of ["left", "top", "width", "height"] as const) expect(first[side]).toBeCloseTo(middle[side]);
  for (const x of [-9999, -30, 0, 30, 9999]) {
    for (const scale of [0.001, 0.1, 0.25, 99]) {
      const { left, top, width, height } = shownPart(fillFrame({ x, y: -x, scale }, photo, frame), photo, frame);
      expect(width / height).toBeCloseTo(frame.width / frame.height);
      expect(Math.min(left, top)).toBeGreaterThanOrEqual(-1e-6);
      expect(left + width).toBeLessThanOrEqual(4000 + 1e-6);
      expect(top + height).toBeLessThanOrEqual(3000 + 1e-6);
    }
  }
});

const frame = { width: 245, height: 350 };
const filling = fillFrame(start, photo, frame);
/** Returns the point of the photo that is shown at this point of the frame. */
const under = ({ x, y }: { x: number; y: number }, view = filling) => [(x - view.x) / view.scale, (y - view.y) / view.scale];

it("keeps the same part of the photo under the fingers while they drag and pinch", () => {
  const [from, to] = [
    { x: 30, y: -40 },
    { x: 45, y: -50 },
  ];
  // The gesture has to stay clear of the edges, or clamping would shift the photo under the
  // fingers. Here x becomes 45 - 30 * 1.5 = 0 and y becomes -50 + 40 * 1.5 = 10, with room for
  // 227.5 and 87.5.
  const moved = moveBy({ from, to, zoom: 1.5 }, filling, photo, frame);
  expect(moved.scale).toBeCloseTo(filling.scale * 1.5);
  for (const [axis, place] of under(to, moved).entries()) expect(place).toBeCloseTo(under(from)[axis]!);
});

it("doesn't move when it is pinched beyond its limits", () => {
  const closest = moveBy({ from: still, to: still, zoom: 99 }, filling, photo, frame);
  const corner = { x: 100, y: 100 };
  // The scale is already at its limit, so the growth is 1 and x stays 100 - 100 = 0. With the
  // requested zoom of 2 it would become -100.
  expect(moveBy({ from: corner, to: corner, zoom: 2 }, closest, photo, frame)).toEqual(closest);
  expect(moveBy({ from: corner, to: corner, zoom: 0.5 }, filling, photo, frame)).toEqual(filling);
});
