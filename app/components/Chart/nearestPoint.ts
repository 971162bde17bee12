import type { LineChartPoint } from "./lineScales";

/** A point with its distance in px from the left end of the plot. */
export type PlacedPoint = LineChartPoint & { px: number };

/** A touch to the left or right of the line selects its first or last point if it is at most this far away, in px. */
const FINGERTIP = 22;

/**
 * Returns the point nearest to `x`, the earlier one if two are equally near. Returns undefined if `x` is too far before
 * the first or after the last point.
 */
export function nearestPoint(points: readonly PlacedPoint[], x: number): PlacedPoint | undefined {
  const ascending = points.toSorted((one, other) => one.time - other.time);
  const right = ascending.findIndex(({ px }) => px > x);
  const before = ascending.at(right === -1 ? -1 : right - 1);
  const after = ascending[right];
  if (right > 0 && before && after) return x - before.px <= after.px - x ? before : after;
  const end = after ?? before;
  return end && Math.abs(end.px - x) <= FINGERTIP ? end : undefined;
}
