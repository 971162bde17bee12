import { scaleLinear } from "d3-scale";
import { safeParse } from "@/common/safeParse";
import type { NetValue } from "@/net/records/NetValue";

export const HEIGHT = 172;
/** Free above and below the curve, in pixels, and at its sides. */
const [ABOVE, ASIDE] = [2, 5];
/** Free above the highest and below the lowest value, in units of the net value. */
const MARGIN = 0.1;
const STEPS = 4;

/** Where a net value lies in the plot, in pixels from its upper left corner. */
export interface CurvePoint extends NetValue {
  x: number;
  y: number;
}

export interface Curve {
  points: CurvePoint[];
  /** Along the left, from the top to the bottom. */
  valueLabels: string[];
  /** Where the value 0 would lie, mostly far below the plot. */
  zero: number;
}

/** Fits the values into a plot of this width, from the first day to the last. */
export function curveOf(netValues: readonly NetValue[], width: number): Curve {
  const values = netValues.map(({ value }) => safeParse.number(value) ?? 0);
  const top = Math.max(...values) + MARGIN;
  const bottom = Math.min(...values) - MARGIN;
  const time = ({ date }: NetValue) => Date.parse(date);
  const x = scaleLinear([time(netValues[0]!), time(netValues.at(-1)!)], [ASIDE, width - ASIDE]);
  const y = scaleLinear([top, bottom], [ABOVE, HEIGHT - ABOVE]);
  return {
    points: netValues.map((netValue, index) => ({ ...netValue, x: x(time(netValue)), y: y(values[index]!) })),
    valueLabels: Array.from({ length: STEPS + 1 }, (_, step) => (top - (step * (top - bottom)) / STEPS).toFixed(4)),
    zero: y(0),
  };
}

/** The point that a finger at `x` means: between two of them the nearer one. */
export function pointAt(points: readonly CurvePoint[], x: number): CurvePoint | undefined {
  const isMeant = (point: CurvePoint, index: number) => {
    const next = points[index + 1];
    return !next || x < point.x + Math.floor((next.x - point.x) / 2);
  };
  return points.find(isMeant);
}
