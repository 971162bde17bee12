import { board } from "./board";
import { getMiddlePoint, isEquals, isPointInCircle, type Point } from "./geometry";

const { centres, radius } = board;
const corners = [0, 2, 6, 8];

/** Returns the dot at this position, or -1 if there is none. */
export const dotAt = (position: Point) => centres.findIndex((centre) => isPointInCircle(position, centre, radius));

/**
 * Adds the dot at this position to the dots taken so far, such as "03". If the stroke has passed a dot between two
 * corners, that dot is added, too.
 */
export function addReachedDots(taken: string, position: Point, allowCross: boolean): string {
  const dot = dotAt(position);
  if (dot === -1 || taken.includes(String(dot))) return taken;
  const between = allowCross ? -1 : dotBetween(Number(taken.at(-1)), dot);
  const isPassed = between !== -1 && !taken.includes(String(between));
  return `${taken}${isPassed ? between : ""}${dot}`;
}

/** Returns the dot between two corners, or -1 for all other pairs. */
function dotBetween(from: number, to: number): number {
  if (!corners.includes(from) || !corners.includes(to)) return -1;
  const middle = getMiddlePoint(centres[from]!, centres[to]!);
  return centres.findIndex((centre) => isEquals(centre, middle));
}

/** Returns the pattern as it is stored, with dots counted from 1. */
export const getRealPassword = (taken: string) => taken.replace(/\d/g, (dot) => String(Number(dot) + 1));
