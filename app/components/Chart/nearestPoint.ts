import type { LineChartPoint } from "./lineScales";

/** A point with its distance from the left end of the plot. */
export type PlacedPoint = LineChartPoint & { px: number };

/** Beside an outermost point a finger still means it this far off. */
const FINGERTIP = 22;

/** The point that a finger at `x` means; on a tie the earlier one. Far outside all points it means none. */
export function nearestPoint(points: readonly PlacedPoint[], x: number): PlacedPoint | undefined {
  const ascending = points.toSorted((one, other) => one.time - other.time);
  const right = ascending.findIndex(({ px }) => px > x);
  const before = ascending.at(right === -1 ? -1 : right - 1);
  const after = ascending[right];
  if (right > 0 && before && after) return x - before.px <= after.px - x ? before : after;
  const end = after ?? before;
  return end && Math.abs(end.px - x) <= FINGERTIP ? end : undefined;
}
