import { arc } from "d3-shape";
import type { DonutArc } from "./Donut";
import { spread } from "./spread";

interface LeaderLines {
  /** How far from the centre they begin, and how far they have their bend. */
  start: number;
  bend: number;
  labelHeight: number;
  /** Of the drawing; where it is missing the labels keep within the bends. */
  height?: number;
}

function centroid(slice: DonutArc, radius: number) {
  const [x, y] = arc<DonutArc>().innerRadius(radius).outerRadius(radius).centroid(slice);
  // The lowest point counts as left; rounding puts it a hair to the right.
  return { x, y, side: x > 0.001 ? 1 : -1 };
}

/** Every slice with the bend of its leader line, at a height where the labels of one side don't touch. */
export function bends(slices: DonutArc[], { start, bend, labelHeight, height }: LeaderLines) {
  const limit = height ? (height - labelHeight) / 2 : bend;
  const placed = slices.map((slice) => ({ slice, start: centroid(slice, start), ...centroid(slice, bend) }));
  return [-1, 1].flatMap((side) => {
    const labels = spread(
      placed.filter((label) => label.side === side),
      labelHeight,
      limit,
    );
    return labels.map((label) => ({ ...label, x: side * Math.sqrt(Math.max(0, bend ** 2 - label.y ** 2)) }));
  });
}
