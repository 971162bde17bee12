/*
 * Collects example line charts as React elements, keyed by a description of the case. The data is
 * calculated from fixed start times and formulas, so the charts look the same each time. The ticks
 * of each example are made with the same start as its points, because the first and last tick are
 * the ends of the time axis and points beyond them are cut off.
 */
import { screenUtil } from "@/common/screenUtil";
import { theme } from "@/common/theme";
import { LineChart } from "./LineChart";
import type { LineChartPoint } from "./lineScales";

const DAY = 86_400_000;
const HOUR = 3_600_000;
const { autoWidth } = screenUtil;
/**
 * The values are drawn in the lower 160 of 247 units. The rest is space for the detail board.
 */
const size = { width: autoWidth(325), height: autoWidth(160), outerHeight: autoWidth(247) };
const visitors = { value: { color: theme.color.main, name: "访客人数" } };

const days = (values: readonly number[], start: number): LineChartPoint[] =>
  values.map((value, index) => ({ time: start + index * DAY, value }));
/**
 * Both ends count, so `count` times span `count - 1` steps. That is why 250 points over 365 days
 * are 365 / 249 days apart.
 */
const every = (count: number, start: number, step: number) => Array.from({ length: count }, (_, index) => start + index * step);

/**
 * Months count from 0, so 4 is May. The time is local midnight.
 */
const monday = new Date(2024, 4, 6).getTime();
const week = days([36, 52, 41, 68, 59, 23, 31], monday);
/**
 * Days 0, 2, 4 and 6, so that the last tick is at the last of the seven points.
 */
const weekTicks = every(4, monday, 2 * DAY);

/**
 * The year of the fund starts in July. The dip is deepest at point 150, about 220 days later,
 * where the formula subtracts the full 900.
 */
const newYear = new Date(2023, 6, 3).getTime();
/** A fund on the 250 trading days of a year, with a dip in February, and the index that it is compared with. */
const fundYear = every(250, newYear, (365 * DAY) / 249).map((time, day) => ({
  time,
  fund: Math.round(10_000 + 7.2 * day + 320 * Math.sin(day / 19) + 90 * Math.sin(day / 3.1) - 900 * Math.exp(-(((day - 150) / 22) ** 2))),
  index: Math.round(9_700 + 2.1 * day + 420 * Math.sin(day / 23 + 1) + 120 * Math.sin(day / 2.7)),
}));

/**
 * 25 points, because midnight at both ends of the day is included. The values stay between 1 and
 * 27.
 */
const hours = every(25, monday, HOUR).map((time, hour) => ({ time, value: Math.round(14 + 13 * Math.sin((hour - 8) / 3.4)) }));
const flows = days([320, -150, -480, 90, 610, 240, -60], monday);

export default {
  一周的访客: <LineChart {...size} data={week} lineMap={visitors} ticks={weekTicks} yunit="人数" />,
  "基金一年的净值与基准，每万份": (
    <LineChart
      {...size}
      data={fundYear}
      lineMap={{ fund: { color: theme.color.main, name: "稳健成长混合" }, index: { color: "#f9bc3c", name: "沪深300" } }}
      ticks={every(4, newYear, (365 * DAY) / 3)}
      yunit="元"
      detailFmtFn={(value) => value.toLocaleString("zh-CN")}
    />
  ),
  "一天，按小时": (
    <LineChart {...size} data={hours} lineMap={visitors} ticks={every(4, monday, 8 * HOUR)} xtype="hour" isOneDay yunit="人次" />
  ),
  "净申购，有正有负": (
    <LineChart {...size} data={flows} lineMap={{ value: { color: "#44b758", name: "净申购" } }} ticks={weekTicks} yunit="万元" />
  ),
  很大的数: (
    <LineChart
      {...size}
      data={week.map(({ time, value = 0 }) => ({ time, value: value * 38_654_321 }))}
      lineMap={{ value: { color: theme.color.main, name: "管理规模" } }}
      ticks={weekTicks}
      yunit="元"
    />
  ),
  只有一天: <LineChart {...size} data={week.slice(0, 1)} lineMap={visitors} ticks={[monday]} yunit="人数" />,
  全部为零: <LineChart {...size} data={days([0, 0, 0, 0, 0, 0, 0], monday)} lineMap={visitors} ticks={weekTicks} yunit="人数" />,
  没有数据: <LineChart {...size} lineMap={visitors} ticks={weekTicks} yunit="人数" />,
};
