import { scaleLinear } from "d3-scale";
import { shorten, textWidth } from "./textWidth";
import { valueTicks } from "./valueTicks";

export interface BarChartItem {
  /** Position on the category axis: 0, 1, 2 and so on. */
  key: number;
  text?: string;
  value?: number;
}

export interface BarSizes {
  itemWidth: number;
  yTicksWidth: number;
  xTicksWidth: number;
  width: number;
  height: number;
  paddingTop: number;
  paddingRight: number;
  yticksNum: number;
}

export const LABEL_SIZE = 8;
export const LABEL_GAP = 5;
/** Category labels slope down to the right by this angle, in degrees. */
export const LABEL_ANGLE = 60;
const across = Math.cos((LABEL_ANGLE * Math.PI) / 180);
const down = Math.sin((LABEL_ANGLE * Math.PI) / 180);

/** The steps of the value axis are multiples of this. */
const UNIT = 5;

/** Calculates the positions and sizes of a bar chart. They are relative to the origin of the axes, and y points up. */
export function barLayout(data: readonly BarChartItem[], sizes: BarSizes) {
  const first = (data[0]?.key ?? 0) - 0.5;
  const last = (data.at(-1)?.key ?? 0) + 0.5;
  const labels = data.map(({ key, text = "" }) => ({
    key,
    text: shorten(text, (sizes.xTicksWidth - LABEL_GAP - LABEL_SIZE / 2) / down, LABEL_SIZE),
  }));

  // The bars move closer together if the last labels would otherwise leave the chart.
  const right = sizes.width - sizes.yTicksWidth;
  const ends = labels.map(({ key, text }) => {
    const room = right - textWidth(text, LABEL_SIZE) * across - LABEL_SIZE;
    return (room * (last - first)) / (key - first);
  });
  const length = Math.min(right - sizes.paddingRight, ...ends);

  const ticks = valueTicks(
    data.map(({ value = 0 }) => value),
    sizes.yticksNum,
    UNIT,
  );
  const axisHeight = sizes.height - sizes.xTicksWidth - sizes.paddingTop;
  return {
    labels,
    ticks,
    axisHeight,
    length: right - sizes.paddingRight,
    barWidth: Math.min(sizes.itemWidth, (0.8 * length) / (last - first)),
    scaleX: scaleLinear([first, last], [0, length]),
    scaleY: scaleLinear([ticks[0]!, ticks.at(-1)!], [0, axisHeight]),
  };
}
