import { scaleLinear } from "d3-scale";
import { asNumber } from "@/common/outsideValues";
import type { NetValue } from "@/net/records/NetValue";

export const HEIGHT = 172;
/** The margins of the curve in pixels: above and below it, and at its sides. */
const [MARGIN_Y, MARGIN_X] = [2, 5];
/** The margin above the highest and below the lowest value, in units of the net value. */
const VALUE_MARGIN = 0.1;
const STEPS = 4;

/** A net value with its position in the plot, in pixels from the upper left corner. */
export interface CurvePoint extends NetValue {
  x: number;
  y: number;
}

export interface Curve {
  points: CurvePoint[];
  /** The labels on the left, from top to bottom. */
  valueLabels: string[];
  /** The `y` of the value 0. It is usually far below the plot. */
  zero: number;
}

/** Scales the net values to a plot of this width. `netValues` must be sorted by date. */
export function curveOf(netValues: readonly NetValue[], width: number): Curve {
  const values = netValues.map(({ value }) => asNumber(value) ?? 0);
  const top = Math.max(...values) + VALUE_MARGIN;
  const bottom = Math.min(...values) - VALUE_MARGIN;
  const time = ({ date }: NetValue) => Date.parse(date);
  const x = scaleLinear([time(netValues[0]!), time(netValues.at(-1)!)], [MARGIN_X, width - MARGIN_X]);
  const y = scaleLinear([top, bottom], [MARGIN_Y, HEIGHT - MARGIN_Y]);
  return {
    points: netValues.map((netValue, index) => ({ ...netValue, x: x(time(netValue)), y: y(values[index]!) })),
    valueLabels: Array.from({ length: STEPS + 1 }, (_, step) => (top - (step * (top - bottom)) / STEPS).toFixed(4)),
    zero: y(0),
  };
}

/** Returns the point nearest to `x`. */
export function pointAt(points: readonly CurvePoint[], x: number): CurvePoint | undefined {
  const isNearest = (point: CurvePoint, index: number) => {
    const next = points[index + 1];
    return !next || x < point.x + Math.floor((next.x - point.x) / 2);
  };
  return points.find(isNearest);
}
