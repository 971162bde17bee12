import { expect, it, vi } from "vitest";
import { screenUtil } from "./screenUtil";

vi.mock("@/native/display", () => ({ display: { width: 360, height: 640, pixelRatio: 3 } }));

it("scales the sizes of the design to the phone", () => {
  expect([375, 1, 0].map(screenUtil.autoWidth)).toEqual([360, 1, 0]);
  expect(screenUtil.autoHeight(667)).toBe(640);
  expect([14, 12].map(screenUtil.setSpText)).toEqual([14, 12]);
});
