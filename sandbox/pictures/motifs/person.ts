/*
 * Builds a figure from a few filled shapes around its own origin, then has it placed, so scaling
 * leaves its footing at `y`.
 */
import { fill, oval, placed, shade, type Colour } from "../shapes";

interface Look {
  coat: Colour;
  hair?: Colour;
  hasLongHair?: boolean;
}

/** Draws head and shoulders, 64 wide and 96 high. `x` is the middle, `y` the lower edge. */
export function person(x: number, y: number, scale: number, { coat, hair = "ink", hasLongHair = false }: Look): string {
  // Long hair needs two pieces: one first, to fall behind coat and face, and one last, to frame
  // the forehead. Short hair needs only the last.
  return placed(
    (hasLongHair ? fill(hair, "M-19-78c0-14 8-22 19-22s19 8 19 22c0 12 3 22 7 32h-52c4-10 7-20 7-32z") : "") +
      fill(coat, "M-32 0v-20c0-20 10-30 32-30s32 10 32 30V0z") +
      shade("M12-48c14 4 20 13 20 28V0H16z") +
      fill("skin", "M-8-60H8v12c0 10-16 10-16 0z") +
      oval("skin", 0, -74, 15, 18) +
      (hasLongHair
        ? fill(hair, "M-16-74c-2-16 5-23 16-23s18 7 16 23c-8-2-14-6-17-12-3 6-8 10-15 12z")
        : fill(hair, "M-17-74c-2-16 5-24 17-24s19 8 17 24l-3-1c0-6-2-9-4-11-8 3-17 3-21 1-2 3-3 6-3 10z")),
    x,
    y,
    scale,
  );
}
