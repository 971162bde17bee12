import { scaleLinear, type ScaleLinear } from "d3-scale";
import { valueTicks } from "./valueTicks";

/** `time` is in milliseconds. The other properties are the values of the series. */
export interface LineChartPoint {
  time: number;
  [series: string]: number | undefined;
}

/** The series to draw, by their keys in `LineChartPoint`. */
export type LineMap = Record<string, { color: string; name: string }>;

export type Scale = ScaleLinear<number, number>;

/** Top of the value axis if all values are 0 or missing. */
const EMPTY_TOP = 600;
const VALUE_STEPS = 4;

export const valueOrZero = (point: LineChartPoint, key: string) => (Number.isFinite(point[key]) && point[key]) || 0;

export function valueDomain(values: readonly number[]): [low: number, high: number] {
  const ticks = valueTicks(values.some(Boolean) ? values : [EMPTY_TOP], VALUE_STEPS);
  return [ticks[0]!, ticks.at(-1)!];
}

export const ticksOfDomain = ([low, high]: [number, number]) =>
  Array.from({ length: VALUE_STEPS + 1 }, (_, index) => low + (index * (high - low)) / VALUE_STEPS);

export function timeScale(ticks: readonly number[], data: readonly LineChartPoint[], width: number): Scale {
  const instants = ticks.length > 0 ? ticks : data.map(({ time }) => time);
  const [first = 0] = instants;
  // This domain places a single time in the middle.
  const domain = instants.length > 1 ? [first, instants.at(-1)!] : [0, 2 * first];
  return scaleLinear(domain, [0, width]);
}
