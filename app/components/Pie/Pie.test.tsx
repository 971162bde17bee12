/*
 * Tests the pie through its rendered paths and texts, and the layout functions directly. The
 * expected outlines come from the same layout functions that the component uses, so the tests
 * check the transitions and not the exact geometry. Fake timers let them stop in the middle of an
 * animation.
 */
import { act, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { Pie, type PieHandle } from "./Pie";
import { outerLabels, outlineOf, placeInside, placeSlices } from "./pieLayout";

const style = { width: 375, height: 214 };
const plan = [20, 50, 30].map((number) => ({ number, name: `${number}号` }));

beforeEach(() => void vi.useFakeTimers());

it("animates the selected slice and the previous one", () => {
  const ref = createRef<PieHandle>();
  const onItemSelected = vi.fn<(index: number) => void>();
  const { container } = render(<Pie ref={ref} style={style} data={plan} onItemSelected={onItemSelected} />);
  const outlines = () => Array.from(container.querySelectorAll("path"), (path) => path.getAttribute("d"));
  // 60 and 30 are the default radii of Pie, so these outlines are what it draws once no animation
  // is running.
  const settled = (highlighted: number) => placeSlices(plan, 60, 30, highlighted).map(outlineOf);
  expect(outlines()).toEqual(settled(0));

  act(() => ref.current!.selectItem(2));
  expect(onItemSelected).toHaveBeenCalledExactlyOnceWith(2);
  // 120 of the 250 ms have passed, so the slice must match neither its old outline nor its new
  // one.
  act(() => void vi.advanceTimersByTime(120));
  expect(outlines()[2]).not.toBe(settled(0)[2]);
  expect(outlines()[2]).not.toBe(settled(2)[2]);
  // This makes 320 ms in total, which is past the end.
  act(() => void vi.advanceTimersByTime(200));
  expect(outlines()).toEqual(settled(2));
});

it("doesn't animate if the phone is set to reduced motion", () => {
  vi.spyOn(window, "matchMedia").mockReturnValue({ ...window.matchMedia("all"), matches: true });
  const ref = createRef<PieHandle>();
  const { container } = render(<Pie ref={ref} style={style} data={plan} />);
  act(() => ref.current!.selectItem(1));
  // No time has passed since the selection, so the final outline must be there at once.
  expect(container.querySelectorAll("path")[1]!.getAttribute("d")).toBe(outlineOf(placeSlices(plan, 60, 30, 1)[1]!));
});

it("labels every slice, narrow ones beside the pie", () => {
  const slices = placeSlices(
    [90, 4, 3, 2, 1].map((number) => ({ number })),
    80,
    10,
    0,
  );
  // The four small slices lie between 324° and 360°, so their labels compete for space on the left
  // side.
  const narrow = slices.filter((slice) => !placeInside(slice));
  expect(narrow.map(({ text }) => text)).toEqual(["4%", "3%", "2%", "1%"]);
  const heights = outerLabels(narrow, 80, 214).map(({ y }) => y);
  // 14 is the label size of 13 plus 1, the least distance at which the texts don't overlap.
  for (const [index, y] of heights.slice(1).entries()) expect(y - heights[index]!).toBeGreaterThanOrEqual(14);
  expect(Math.max(...heights.map(Math.abs))).toBeLessThan(214 / 2);

  render(<Pie style={style} data={plan} />);
  expect(screen.getByRole("img", { name: "20号20%，50号50%，30号30%" }).textContent).toBe("20%50%30%");
});

it("repeats the colours after the last one, and stays empty without slices", () => {
  // There are 12 colours, so index 12 starts again with the first.
  const slices = placeSlices(
    Array.from({ length: 13 }, () => ({ number: 1 })),
    60,
    30,
    0,
  );
  expect(slices[12]!.color).toBe(slices[0]!.color);
  const { container } = render(<Pie style={style} />);
  expect(container.querySelector("svg")).toBeNull();
});
