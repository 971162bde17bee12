export interface Point {
  x: number;
  y: number;
}

/** Points on the edge count as inside. */
export const isPointInCircle = (point: Point, centre: Point, radius: number) =>
  Math.hypot(point.x - centre.x, point.y - centre.y) <= radius;

export const getMiddlePoint = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

/** Differences up to this size, in px, are rounding errors. */
const TOLERANCE = 0.01;

export const isEquals = (a: Point, b: Point) => Math.abs(a.x - b.x) < TOLERANCE && Math.abs(a.y - b.y) < TOLERANCE;
