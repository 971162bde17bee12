/*
 * Collects example charts as React elements, keyed by a description of the case that each one
 * shows. Small helpers turn plain records of names and numbers into the items that the charts
 * expect, so the order of a record is the order of the items. Besides ordinary data, the examples
 * cover the edge cases: no data, only zeros, negative or very large numbers, and labels that
 * compete for space.
 */
import type { CSSProperties } from "react";
import { display } from "@/native/display";
import { PieTheme } from "../Pie/PieTheme";
import { Chart } from "./Chart";

const center: CSSProperties = { display: "flex", justifyContent: "center", padding: 24, background: "#fff" };
/**
 * Colours repeat from the start of the palette if there are more slices than colours.
 */
const slices = (entries: Record<string, number>) =>
  Object.entries(entries).map(([name, value], index) => ({ name, value, color: PieTheme.colors[index % PieTheme.colors.length]! }));
/**
 * The index becomes `key`, which `barLayout` needs as the position on the category axis: 0, 1, 2
 * and so on.
 */
const bars = (entries: Record<string, number>) => Object.entries(entries).map(([text, value], key) => ({ key, text, value }));

const sources = slices({ 财经早报: 186, 产品: 92, 资讯: 64, 名片: 41, 活动: 18 });
/**
 * Fractions that add up to 1, because `PieLabels` writes each value as a percentage without
 * dividing by the total.
 */
const holdings = slices({ 债券基金: 0.38, 混合基金: 0.24, 股票基金: 0.16, 货币基金: 0.12, 保险: 0.1 });
/**
 * The last slices are only 2 to 5 percent of the ring and lie next to each other, so their
 * two-line labels need to be spread.
 */
const manyHoldings = slices({
  债券: 0.42,
  混合: 0.21,
  股票: 0.11,
  货币: 0.08,
  黄金: 0.05,
  保险: 0.04,
  海外: 0.03,
  信托: 0.02,
  私募: 0.02,
  其他: 0.02,
});
const preferences = { 稳健理财: 46, 养老规划: 38, 指数基金: 31, 黄金: 24, 海外资产配置: 17, 保险: 12 };

export default {
  "访问来源，带合计": (
    <div style={center}>
      <Chart.Pie data={sources} sumText="总访问次数" />
    </div>
  ),
  "没有数据、全部为零、很大的合计": (
    <div style={{ ...center, gap: 12, justifyContent: "space-between" }}>
      <Chart.Pie sumText="总访问人数" innerRadius={38} outerRadius={50} />
      <Chart.Pie data={slices({ 产品: 0, 资讯: 0 })} sumText="总访问人数" innerRadius={38} outerRadius={50} />
      <Chart.Pie data={slices({ 债券: 1_286_400_000, 股票: 734_250_000 })} sumText="规模（元）" innerRadius={38} outerRadius={50} />
    </div>
  ),
  "顾问客户的持仓，带引线": <Chart.PieLabels data={holdings} width={display.width} height={250} />,
  "十类持仓，引线不相碰": <Chart.PieLabels data={manyHoldings} width={display.width} height={280} />,
  "引线，没有数据": <Chart.PieLabels width={display.width} height={250} />,
  "成员达成情况，两组很小": (
    <Chart.AnnularChart
      data={[
        { name: "已达成", value: 0.018, color: "#1A90FE", des: "1人,占1.8%" },
        { name: "达成过半", value: 0.018, color: "#30C25D", des: "1人,占1.8%" },
        { name: "未过半", value: 0.964, color: "#13C2C3", des: "53人,占96.4%" },
      ]}
      innerRadius={35}
      outerRadius={70}
      startAngle={-Math.PI / 2}
      width={display.width - 28}
      height={209}
    />
  ),
  投资偏好: <Chart.Bar data={bars(preferences)} />,
  "十二项，名称较长": (
    <Chart.Bar
      data={bars(
        Object.fromEntries(Array.from("子丑寅卯辰巳午未申酉戌亥", (name, index) => [`${name}字号固定收益增强`, 1200 - index * 97])),
      )}
    />
  ),
  很大的数与负数: <Chart.Bar data={bars({ 一季度: 12_800_000, 二季度: -4_200_000, 三季度: 7_350_000, 四季度: 15_100_000 })} />,
  "柱状图，一项": <Chart.Bar data={bars({ 稳健理财: 8 })} />,
  "柱状图，全部为零": <Chart.Bar data={bars({ 稳健理财: 0, 养老规划: 0, 指数基金: 0 })} />,
  "柱状图，没有数据": <Chart.Bar />,
};
