import { DateX } from "@/common/DateX";
import { valueOrZero, type LineChartPoint, type LineMap } from "./lineScales";
import type { TimeAxis } from "./timeLabels";

/** Describes the lines for screen readers: the period, and the latest, highest and lowest value of each series. */
export function describeLines(
  data: readonly LineChartPoint[],
  lineMap: LineMap,
  xtype: TimeAxis,
  format: (value: number) => string | number,
): string {
  const last = data.at(-1);
  if (!last) return "暂无数据";
  const date = ({ time }: LineChartPoint) => new DateX(time).format(xtype === "day" ? "YYYY-MM-DD" : "MM-DD HH:mm");
  const series = Object.entries(lineMap).map(([key, { name }]) => {
    const values = data.map((point) => valueOrZero(point, key));
    return `${name}最新${format(valueOrZero(last, key))}，最高${format(Math.max(...values))}，最低${format(Math.min(...values))}`;
  });
  return `${date(data[0]!)}至${date(last)}：${series.join("；")}`;
}
