import { expect, it, vi } from "vitest";
import { screenUtil } from "./screenUtil";

vi.mock("@/native/display", () => ({ display: { width: 360 } }));

it("scales the sizes of the design to the phone", () => {
  expect([375, 1, 0].map(screenUtil.autoWidth)).toEqual([360, 1, 0]);
});
