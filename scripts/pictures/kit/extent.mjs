import { Resvg } from "@resvg/resvg-js";

/** Returns the `viewBox` of a square around the whole drawing. It is at least `side` wide, and as near to the grid's centre as possible. */
export function frameOf(markup, grid, side) {
  const { x, y, width, height } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${grid} ${grid}">${markup}</svg>`,
  ).getBBox();
  const reaches = [
    [x, x + width],
    [y, y + height],
  ].map((reach) => reach.map(Math.round));
  const needed = Math.max(side, ...reaches.map(([from, to]) => to - from));
  const corner = reaches.map(([from, to]) => Math.max(to - needed, Math.min(from, (grid - needed) / 2)));
  return [...corner, needed, needed].join(" ");
}
