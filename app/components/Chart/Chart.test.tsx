/*
 * Tests the charts through the SVG they render, and the layout functions `donutArcs`,
 * `spreadLabels` and `barLayout` directly with plain numbers. Helpers build slices and bars from
 * bare values, so that each expectation can be worked out from the values in the test. Several
 * tests render twice in the same container, because what they check is how a chart reacts to
 * changed properties.
 */
import { render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { display } from "@/native/display";
import { barLayout } from "./barLayout";
import { Chart } from "./Chart";
import { donutArcs } from "./Donut";
import { spreadLabels } from "./spreadLabels";

/**
 * Names count from 1 and colours from `#000000`, so a slice can be recognised by either. The
 * colours are valid for up to ten slices.
 */
const slices = (...values: number[]) => values.map((value, index) => ({ name: `第${index + 1}类`, value, color: `#00000${index}` }));
/**
 * Fixed numbers instead of `autoWidth`, so that the results don't depend on the screen. The value
 * axis is 228 - 58 - 27 = 143 high.
 */
const sizes = { itemWidth: 20, yTicksWidth: 43, xTicksWidth: 58, width: 375, height: 228, paddingTop: 27, paddingRight: 2, yticksNum: 4 };
const bars = (...values: number[]) => values.map((value, key) => ({ key, value, text: "指数" }));

it("follows the width of a phone that is turned", () => {
  const width = vi.spyOn(display, "width", "get").mockReturnValue(667);
  // A function, because `display.width` must be read again for the second render. `Bar` gets no
  // width and reads it by itself, while `LineChart` receives it as a property.
  const charts = () => [<Chart.Bar key="bars" data={bars(1, 2)} />, <Chart.LineChart key="line" width={display.width} />];
  const { container, rerender } = render(charts());
  width.mockReturnValue(375);
  rerender(charts());
  const widths = Array.from(container.querySelectorAll("svg"), (chart) => Number(chart.getAttribute("width")));
  expect(Math.max(...widths)).toBeLessThan(667);
});

it("draws slices clockwise by size, and returns them in the order of the list", () => {
  // The total is 8, so 5 covers the angles from 0 to 1.25π, 2 those up to 1.75π, and 1 the rest up
  // to 2π.
  const [one, five, two] = donutArcs({ data: slices(1, 5, 2) });
  expect(five!.startAngle).toBe(0);
  expect(two!.startAngle).toBeCloseTo(five!.endAngle);
  expect(one!.startAngle).toBeCloseTo(two!.endAngle);
  expect(one!.data.color).toBe("#000000");
});

it.each([
  { data: slices(3, 4), sum: "7", rings: 2 },
  { data: slices(0.1, 0.2), sum: "0.3", rings: 2 },
  { data: slices(0, 0), sum: "0", rings: 1 },
  { data: [], sum: "暂无数据", rings: 1 },
])("shows $sum in the middle of the donut", ({ data, sum, rings }) => {
  const { container, rerender } = render(<Chart.Pie data={data} sumText="总访问次数" />);
  expect(screen.getByText(sum)).toBeTruthy();
  expect(screen.getByRole("img", { name: new RegExp(`^总访问次数${sum}`) })).toBeTruthy();
  // There is one path for each slice, but a single full ring if no value is positive.
  expect(container.querySelectorAll("path")).toHaveLength(rings);
  // Without the sum, its caption must disappear too, so no text is left.
  rerender(<Chart.Pie data={data} showSum={false} />);
  expect(container.querySelector("text")).toBeNull();
});

it("labels slices with whole percentages, and also draws a line for slices without a name", () => {
  // 0.237 gives 23%, so percentages are cut off and not rounded. 0.29 must still give 29%,
  // although 0.29 * 100 is slightly less than 29 in floating point.
  const { container } = render(<Chart.PieLabels data={[...slices(0.29, 0.237), { name: "", value: 0.473, color: "#ccc" }]} />);
  expect(Array.from(container.querySelectorAll("text"), (text) => text.textContent).toSorted()).toEqual(["23%", "29%", "第1类", "第2类"]);
  expect(container.querySelectorAll("polyline")).toHaveLength(3);
});

it("draws a line from each slice to its label, except for empty ones and those in the empty ring's colour", () => {
  const [done, half, none] = [
    { name: "已达成", value: 0.255, color: "#1A90FE" },
    { name: "达成过半", value: 0, color: "#30C25D" },
    { name: "未过半", value: 0.745, color: "#E8E8E8", des: "41人,占74.5%" },
  ];
  const { container, rerender } = render(<Chart.AnnularChart data={[done!, half!, none!]} width={347} height={209} startAngle={0} />);
  // Without `des` the percentage is shown, and 0.255 becomes 25%. The grey slice has the default
  // `emptyColor`: it keeps its label but gets no line.
  expect(Array.from(container.querySelectorAll("text"), (text) => text.textContent)).toEqual(["未过半", "41人,占74.5%", "已达成", "25%"]);
  expect(container.querySelectorAll("polyline")).toHaveLength(1);
  rerender(<Chart.AnnularChart data={[half!]} />);
  // The only value is 0, so the one path is the empty ring, which has no label.
  expect(container.querySelectorAll("path")).toHaveLength(1);
  expect(container.querySelectorAll("text, polyline")).toHaveLength(0);
});

it("moves the labels of two small groups apart", () => {
  const small = slices(0.02, 0.02, 0.96).map((slice) => ({ ...slice, des: "1人" }));
  const { container } = render(<Chart.AnnularChart data={small} width={347} height={209} startAngle={-Math.PI / 2} />);
  const heights = Array.from(container.querySelectorAll("text"), (text) => Number(text.getAttribute("y")));
  const ofSmall = heights.slice(0, 4).toSorted((one, other) => one - other);
  // The entries start at the second height, so `ofSmall[index]` is the one just before `y`. Each
  // of the three gaps must exceed 14.
  for (const [index, y] of ofSmall.slice(1).entries()) expect(y - ofSmall[index]!).toBeGreaterThan(14);
});

it("moves labels apart, within the drawing", () => {
  const heights = (labels: number[], limit: number) =>
    spreadLabels(
      labels.map((y) => ({ y })),
      10,
      limit,
    ).map(({ y }) => y);
  // These labels are further apart than 10, so they keep their places. The result is sorted by
  // `y`, not in the order of the input.
  expect(heights([30, -20], 50)).toEqual([-20, 30]);
  // The lowest label stops at the limit of 50, and the others move up in steps of 10.
  expect(heights([48, 47, 49], 50)).toEqual([30, 40, 50]);
});

it("scales bars to an axis with steps of five", () => {
  const { ticks, scaleX, scaleY, axisHeight } = barLayout(bars(12, 30, 7), sizes);
  // 30 / 4 is 7.5, which is rounded up to the next multiple of 5. Four steps of 10 end at 40.
  expect(ticks).toEqual([0, 10, 20, 30, 40]);
  expect(scaleX.domain()).toEqual([-0.5, 2.5]);
  expect(scaleY(30)).toBeCloseTo(0.75 * axisHeight);
  expect(barLayout(bars(20), sizes).ticks).toEqual([0, 5, 10, 15, 20]);
  // The highest bar stays within the axis, even with few steps.
  expect(barLayout(bars(30), { ...sizes, yticksNum: 2 }).ticks).toEqual([0, 15, 30]);
  // Zero must be one of the ticks, because the bars start there. Two steps of 15 on each side
  // include -30.
  expect(barLayout(bars(-30, 10), sizes).ticks).toEqual([-30, -15, 0, 15, 30]);
});

it("keeps the previous bars while the list is empty, and draws only the axes if there are none", () => {
  const { container, rerender } = render(<Chart.Bar />);
  expect(container.querySelectorAll("line")).toHaveLength(2);
  expect(container.querySelector("text")).toBeNull();
  rerender(<Chart.Bar data={bars(1, 2)} />);
  rerender(<Chart.Bar data={[]} />);
  expect(container.querySelectorAll("rect")).toHaveLength(2);
  // The accessible name is also made from the bars that are still shown.
  expect(screen.getByRole("img", { name: "指数1，指数2" })).toBeTruthy();
});
