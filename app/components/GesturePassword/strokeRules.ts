import { board } from "./board";
import { getMiddlePoint, isEquals, isPointInCircle, type Point } from "./geometry";

const { centres, radius } = board;
const corners = [0, 2, 6, 8];

/** -1 between the dots. */
export const dotAt = (position: Point) => centres.findIndex((centre) => isPointInCircle(position, centre, radius));

/** The dots taken so far, "03", with what a finger at this position adds: nothing, a dot, or a dot and the one on the way to it. */
export function withReached(taken: string, position: Point, allowCross: boolean): string {
  const dot = dotAt(position);
  if (dot === -1 || taken.includes(String(dot))) return taken;
  const between = allowCross ? -1 : dotBetween(Number(taken.at(-1)), dot);
  const isPassed = between !== -1 && !taken.includes(String(between));
  return `${taken}${isPassed ? between : ""}${dot}`;
}

/** Only corners have one between them that counts. */
function dotBetween(from: number, to: number): number {
  if (!corners.includes(from) || !corners.includes(to)) return -1;
  const middle = getMiddlePoint(centres[from]!, centres[to]!);
  return centres.findIndex((centre) => isEquals(centre, middle));
}

/** The pattern as it is told and stored: its dots count from 1. */
export const getRealPassword = (taken: string) => taken.replace(/\d/g, (dot) => String(Number(dot) + 1));
