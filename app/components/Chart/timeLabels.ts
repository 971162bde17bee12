import { DateX } from "@/common/DateX";
import type { Scale } from "./lineScales";

export type TimeAxis = "day" | "hour";

export interface TimeLabel {
  x: number;
  text: string;
  anchor: "start" | "middle" | "end";
}

const GAP = 4;
/** Widths of a label with and without the year, in px. */
const LONG_LABEL = 56;
const SHORT_LABEL = 30;

const year = (time = 0) => new Date(time).getFullYear();

/**
 * Returns the labels of the time axis. The first one starts at its tick, and the last one ends at its tick. Labels
 * between them are left out if they would overlap.
 */
export function timeLabels(ticks: readonly number[], scale: Scale, xtype: TimeAxis, isOneDay: boolean): TimeLabel[] {
  const last = ticks.length - 1;
  const hasYears = xtype === "day" && year(ticks[0]) !== year(ticks[last]);
  const width = hasYears ? LONG_LABEL : SHORT_LABEL;
  const pattern = xtype === "hour" ? "HH:mm" : hasYears ? "YYYY-MM-DD" : "MM-DD";

  const format = (time: number, index: number) => {
    const text = new DateX(time).format(pattern);
    return isOneDay && xtype === "hour" && index > 0 && text === "00:00" ? "24:00" : text;
  };
  const labels = ticks.map((time, index): TimeLabel => {
    const anchor = last > 0 && index === 0 ? "start" : last > 0 && index === last ? "end" : "middle";
    return { x: scale(time), text: format(time, index), anchor };
  });

  let free = width + GAP;
  const end = scale.range()[1]! - width - GAP;
  return labels.filter(({ x, anchor }) => {
    if (anchor !== "middle" || last === 0) return true;
    const fits = x - width / 2 >= free && x + width / 2 <= end;
    if (fits) free = x + width / 2 + GAP;
    return fits;
  });
}
