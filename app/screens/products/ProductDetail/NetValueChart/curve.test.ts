/*
 * Checks the scaling, the search for a point and the date labels with numbers that can be worked
 * out by hand.
 */
import dayjs from "dayjs";
import { expect, it } from "vitest";
import { curveOf, pointAt } from "./curve";
import { periodsUntil } from "./periods";

const onDays = (...values: number[]) => values.map((value, day) => ({ date: `2026-01-0${day + 1}`, value, netValueStr: value.toFixed(4) }));

it("leaves a margin above and below the values, and centres a single one", () => {
  // With margins of 5 in a width of 210, three even days lie at 5, 105 and 205.
  const { points, valueLabels } = curveOf(onDays(1.2345, 1.2345, 1.2345), 210);
  expect(valueLabels).toEqual(["1.3345", "1.2845", "1.2345", "1.1845", "1.1345"]);
  expect(points.map(({ x, y }) => [x, Math.round(y)])).toEqual([5, 105, 205].map((x) => [x, 86]));
  expect(curveOf(onDays(1), 210).points[0]!.x).toBe(105);
});

it("returns the point nearest to the finger", () => {
  // Points lie at 5, 105 and 205. The borders 5 + 50 = 55 and 105 + 50 = 155 already belong to the
  // next point.
  const { points } = curveOf(onDays(1, 2, 3), 210);
  const read = (x: number) => pointAt(points, x)?.value;
  expect([-40, 54, 55, 154, 155, 400].map(read)).toEqual([1, 1, 2, 2, 3, 3]);
});

it("shows the year only if a period spans two years", () => {
  // February has no 31st, so the month begins on the 28th. Its middle is 15 days back, that of the
  // half-year 90.
  const [month, , half] = periodsUntil(dayjs("2026-03-31"));
  expect(month).toMatchObject({ beginDate: "2026-02-28", endDate: "2026-03-31", dateLabels: ["02-28", "03-16", "03-31"] });
  expect(half!.dateLabels).toEqual(["2025-09-30", "2025-12-31", "2026-03-31"]);
});
