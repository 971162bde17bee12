import { arc } from "d3-shape";
import type { DonutArc } from "./Donut";
import { spreadLabels } from "./spreadLabels";

interface LeaderLines {
  /** Distances of the line's start and of its bend from the centre. */
  start: number;
  bend: number;
  labelHeight: number;
  /** Height of the drawing. If missing, the labels stay between the highest and the lowest possible bend. */
  height?: number;
}

function centroid(slice: DonutArc, radius: number) {
  const [x, y] = arc<DonutArc>().innerRadius(radius).outerRadius(radius).centroid(slice);
  // Points exactly above or below the centre count as left, even if rounding moves them slightly to the right.
  return { x, y, side: x > 0.001 ? 1 : -1 };
}

/**
 * Returns the slices with the positions of their leader lines. The bends are moved up or down, so that labels on the
 * same side don't overlap.
 */
export function placeLeaderLines(slices: DonutArc[], { start, bend, labelHeight, height }: LeaderLines) {
  const limit = height ? (height - labelHeight) / 2 : bend;
  const placed = slices.map((slice) => ({ slice, start: centroid(slice, start), ...centroid(slice, bend) }));
  return [-1, 1].flatMap((side) => {
    const labels = spreadLabels(
      placed.filter((label) => label.side === side),
      labelHeight,
      limit,
    );
    return labels.map((label) => ({ ...label, x: side * Math.sqrt(Math.max(0, bend ** 2 - label.y ** 2)) }));
  });
}
