/*
 * Tests `LineChart` through what a user can read: the labels of the axes and the text of the
 * detail board. The axis labels are in an SVG with `aria-hidden`, the five value labels first and
 * the time labels after them. The selection is tested by lifting a pointer over the plot and by
 * rendering again with other data.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { LineChart } from "./LineChart";

const DAY = 86_400_000;
const visitors = { value: { color: "#007aff", name: "访客人数" } };
const start = new Date(2024, 4, 6).getTime();
const days = (...values: number[]) => values.map((value, index) => ({ time: start + index * DAY, value }));
/**
 * The ends of the axis are four days apart, so at a width of 400 each day is 100 px wide.
 */
const ticks = [start, start + 4 * DAY];

const texts = (selector: string) => Array.from(document.querySelectorAll(selector), (element) => element.textContent);
/**
 * Returns `undefined` if there is no board.
 */
const board = () => document.querySelector("output")?.textContent;

it.each([
  { name: "no points", values: [], labels: ["0", "150", "300", "450", "600"] },
  { name: "only zeros", values: [0, 0], labels: ["0", "150", "300", "450", "600"] },
  { name: "a small maximum", values: [3, 7], labels: ["0", "2", "4", "6", "8"] },
  { name: "a maximum that isn't a multiple of four", values: [601, 12], labels: ["0", "151", "302", "453", "604"] },
  { name: "losses and gains", values: [-5, 4], labels: ["-6", "-3", "0", "3", "6"] },
  { name: "more than fits beside the axis", values: [400_000_000], labels: ["0", "1亿", "2亿", "3亿", "4亿"] },
])("labels the value axis in four steps for $name", ({ values, labels }) => {
  // Without `ticks` there are no time labels, so the list holds only the value labels. For 601, a
  // quarter is 150.25, which is rounded up to steps of 151.
  render(<LineChart data={days(...values)} lineMap={visitors} />);
  expect(texts("svg[aria-hidden] text")).toEqual(labels);
});

it("writes years only if they differ, writes midnight at the end of a day as 24:00, and leaves out overlapping labels", () => {
  // Days 32 and 33 of December run over into January, so the labels span two years.
  const turn = [30, 31, 32, 33].map((day) => new Date(2023, 11, day).getTime());
  const { rerender } = render(<LineChart ticks={turn} />);
  expect(texts("svg[aria-hidden] text").slice(5)).toEqual(["2023-12-30", "2023-12-31", "2024-01-01", "2024-01-02"]);

  rerender(<LineChart ticks={[start, start + DAY / 2, start + DAY]} xtype="hour" isOneDay />);
  expect(texts("svg[aria-hidden] text").slice(5)).toEqual(["00:00", "12:00", "24:00"]);

  rerender(<LineChart ticks={Array.from({ length: 31 }, (_, index) => start + index * DAY)} />);
  // 31 labels don't fit into the default width, so some are left out.
  expect(texts("svg[aria-hidden] text").length - 5).toBeLessThan(10);
});

it("shows the latest point at first, then the one nearest to where the finger is lifted", () => {
  render(<LineChart width={400} data={days(10, 20, 30, 40, 50)} lineMap={visitors} ticks={ticks} detailFmtFn={(value) => `${value}人`} />);
  expect(board()).toBe("2024-05-10访客人数：50人");

  const plot = screen.getByRole("img").parentElement!;
  const lift = (clientX: number) => fireEvent.pointerUp(plot, { clientX });
  // Moving alone must not change the selection. Only lifting does.
  fireEvent.pointerMove(plot, { clientX: 10 });
  expect(board()).toContain("50人");
  // The points are 100 px apart. Halfway between two, the earlier one is chosen.
  lift(150);
  expect(board()).toContain("20人");
  lift(151);
  expect(board()).toContain("30人");
  // Beyond the last point, the last one is chosen.
  lift(401);
  expect(board()).toContain("50人");
});

it("selects the latest point of new data, keeps the selection if only the unit changes, and shows no board without points", () => {
  const chart = (values: number[], yunit = "人数") => (
    <LineChart width={400} data={days(...values)} lineMap={visitors} ticks={ticks} yunit={yunit} />
  );
  const { rerender } = render(chart([1, 2, 3, 4, 5]));
  fireEvent.pointerUp(screen.getByRole("img").parentElement!, { clientX: 100 });
  // The data is a new array with the same content. `LineChart` compares it as JSON, so the second
  // point stays selected.
  rerender(chart([1, 2, 3, 4, 5], "人次"));
  expect(board()).toContain("：2");
  rerender(chart([7, 8]));
  expect(board()).toContain("：8");
  rerender(chart([]));
  expect(board()).toBeUndefined();
});
