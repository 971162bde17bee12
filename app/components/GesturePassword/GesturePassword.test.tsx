/*
 * Tests `GesturePassword` through pointer events on its board. The helpers turn dot numbers into
 * touches, `owner` records the callbacks in `calls`, and `links` reads the lines drawn. Most
 * strokes go through `draw`; tests of unusual strokes fire the single events themselves.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { Profiler, type ComponentProps } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { board } from "./board";
import { GesturePassword } from "./GesturePassword";

type Props = ComponentProps<typeof GesturePassword>;

/** The calls of the callbacks, in order. */
let calls: string[];
/**
 * The callbacks read the variable `calls` when they run, so the new array from `beforeEach` is
 * used.
 */
const owner: Props = {
  onStart: () => calls.push("start"),
  onEnd: (pattern) => calls.push(pattern),
  onReset: () => calls.push("reset"),
};

const area = () => dom.getByRole("application");
/**
 * The last line is the one that follows the finger. It is always there and joins no two dots.
 */
const links = () => [...area().querySelectorAll("line")].slice(0, -1);

/** Returns a touch on a dot, 1 to 9, or at a point between the dots. */
function at(place: number | { x: number; y: number }) {
  // Dots are numbered from 1 here, as in the finished pattern, but `centres` starts at 0.
  const { x, y } = typeof place === "number" ? board.centres[place - 1]! : place;
  return { pointerId: 1, isPrimary: true, clientX: x, clientY: y };
}

function draw(first: Parameters<typeof at>[0], ...others: Parameters<typeof at>[0][]): void {
  fireEvent.pointerDown(area(), at(first));
  for (const place of others) fireEvent.pointerMove(area(), at(place));
  fireEvent.pointerUp(area(), at(others.at(-1) ?? first));
}

/**
 * The centres are at x 75 and 187.5, so this point is at 131.25. It is 56.25 from both, outside
 * the radius of 37.5.
 */
const between = { x: (board.centres[0]!.x + board.centres[1]!.x) / 2, y: board.centres[0]!.y };

beforeEach(() => {
  calls = [];
  // With a rectangle as large as the board in its own units, client coordinates equal board
  // coordinates.
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockReturnValue(new DOMRect(0, 0, board.size, board.size));
});

// From 3 to 7 the middle is 5, which is added: "357". From 1 to 9 after 5 it isn't added twice.
// The way from 7 back to 1 adds nothing, not even 4, because 1 is already taken. Dots 2 and 8
// aren't corners, so 5 is left out.
it.each<[way: string, dots: number[], pattern: string, allowCross?: boolean]>([
  ["one dot", [5], "5"],
  ["back over a dot", [1, 2, 1, 4], "124"],
  ["between two corners", [1, 3, 9, 7, 1], "1236987"],
  ["across the centre from corner to corner", [3, 7], "357"],
  ["over a dot that is taken already", [5, 1, 9], "519"],
  ["from edge to edge", [2, 8], "28"],
  ["between two corners, where crossing is allowed", [1, 3], "13", true],
])("takes the dots of a stroke: %s", (_way, [first, ...others], pattern, allowCross) => {
  render(<GesturePassword {...owner} allowCross={allowCross} />);
  draw(first!, ...others);
  expect(calls).toEqual(["reset", "start", pattern]);
});

it("takes the dots that a quick finger passed between two frames", () => {
  render(<GesturePassword {...owner} />);
  fireEvent.pointerDown(area(), at(2));
  const frame = new PointerEvent("pointermove", { ...at(8), bubbles: true });
  // The event itself is only at 8. Without these earlier positions the result would be "28",
  // because no dot is added between edges.
  frame.getCoalescedEvents = () => [5, 8].map((dot) => new PointerEvent("pointermove", at(dot)));
  fireEvent(area(), frame);
  fireEvent.pointerUp(area(), at(8));
  expect(calls.at(-1)).toBe("258");
});

it("starts only on a dot, and ends at the ninth dot even if the finger is still down", () => {
  render(<GesturePassword {...owner} />);
  // The ninth dot has already reported the pattern, so the last two moves and lifting the finger
  // add no call.
  draw(1, 2, 3, 6, 5, 4, 7, 8, 9, between, 1);
  expect(calls).toEqual(["reset", "start", "123654789"]);
  // This stroke begins beside the dots, so passing 1 and 2 later takes nothing and the eight old
  // lines remain.
  draw(between, 1, 2);
  expect(calls).toHaveLength(3);
  expect(links()).toHaveLength(8);
});

it("moves the line without rendering, and renders only for a new dot", () => {
  const onRender = vi.fn<() => void>();
  render(
    <Profiler id="view" onRender={onRender}>
      <GesturePassword />
    </Profiler>,
  );
  fireEvent.pointerDown(area(), at(1));
  // Forgets the renders for mounting and for taking the first dot.
  onRender.mockClear();
  for (let step = 1; step <= 20; step++) fireEvent.pointerMove(area(), at({ x: between.x, y: between.y + step / 10 }));
  expect(onRender).not.toHaveBeenCalled();
  // With only one dot taken there are no links yet, so the first line is the moving one.
  const line = area().querySelector("line")!;
  // The line starts at the centre of dot 1 and ends at the last move, 20 / 10 = 2 below `between`.
  expect(["x1", "y1", "x2", "y2"].map((end) => Number(line.getAttribute(end)))).toEqual([
    board.centres[0]!.x,
    board.centres[0]!.y,
    between.x,
    between.y + 2,
  ]);
  fireEvent.pointerMove(area(), at(2));
  expect(onRender).toHaveBeenCalledOnce();
});

it("clears a finished pattern after the interval, unless the next stroke starts first", () => {
  vi.useFakeTimers();
  render(<GesturePassword {...owner} interval={2000} />);
  const wait = (time: number) => act(() => void vi.advanceTimersByTime(time));
  draw(1, 2);
  wait(1500);
  draw(4, 5, 6);
  wait(1999);
  // The first pattern was due to be cleared 500 ms into this wait. Two links show that the second
  // stroke cancelled that.
  expect(links()).toHaveLength(2);
  wait(1);
  expect(links()).toHaveLength(0);
  wait(5000);
  // Two resets come from the starts of strokes and the third from the interval. The further 5000
  // ms add none.
  expect(calls).toEqual(["reset", "start", "12", "reset", "start", "456", "reset"]);
});

it("ignores interrupted strokes and a second finger", () => {
  render(<GesturePassword {...owner} />);
  fireEvent.pointerDown(area(), at(1));
  // If this finger counted, it would add dots 5 and 9 to the stroke.
  fireEvent.pointerDown(area(), { ...at(9), pointerId: 2, isPrimary: false });
  fireEvent.pointerUp(area(), { ...at(9), pointerId: 2, isPrimary: false });
  fireEvent.pointerMove(area(), at(2));
  fireEvent.pointerCancel(area(), at(2));
  // A cancelled stroke ends with a reset, and no pattern is reported.
  expect(calls).toEqual(["reset", "start", "reset"]);
  expect(links()).toHaveLength(0);
});

it("colours the pattern that is already drawn by its status", () => {
  const view = (status: Props["status"]) => <GesturePassword status={status} rightColor="green" wrongColor="red" message="密码错误" />;
  const { rerender } = render(view("normal"));
  draw(1, 2);
  const colours = () => [links()[0]!.style.stroke, dom.getByRole("status").style.color];
  expect(colours()).toEqual(["green", "green"]);
  // Only the status changes here. The lines drawn before must take the new colour without another
  // stroke.
  rerender(view("wrong"));
  expect(colours()).toEqual(["red", "red"]);
});
