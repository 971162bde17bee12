/*
 * Runs `pinched` and `moved` on fixed starting placements and compares the results with values
 * worked out for one view size.
 */
import { expect, it } from "vitest";
import { fitted, moved, pinched } from "./zoom";

const view = { width: 300, height: 600 };
/**
 * Centred at zoom 2, the picture measures 600 by 1200, so half the excess, 150 and 300, lies
 * beyond each edge.
 */
const twice = { zoom: 2, left: -150, top: -300 };

it.each([
  ["never smaller than its view", pinched(fitted, 0.5, view), fitted],
  ["around its centre", pinched(fitted, 1.5, view), { zoom: 1.5, left: -75, top: -150 }],
  ["at most twice as large", pinched(fitted, 5, view), twice],
  ["back into its view from a corner", pinched({ zoom: 2, left: -300, top: 0 }, 0.5, view), fitted],
  ["with the finger", moved(twice, { x: 40, y: -100 }, view), { zoom: 2, left: -110, top: -400 }],
  ["no further than its edges", moved(twice, { x: 999, y: -999 }, view), { zoom: 2, left: 0, top: -600 }],
  ["unmoved while it fits", moved(fitted, { x: 40, y: 40 }, view), fitted],
])("places a picture %s", (_, placement, expected) => {
  expect(placement.zoom).toBe(expected.zoom);
  // `Math.round` can return -0, which `toEqual` tells apart from 0; adding 0 removes the sign.
  expect([placement.left, placement.top].map(Math.round).map((offset) => offset + 0)).toEqual([expected.left, expected.top]);
});
