/*
 * Tests which touches a button reports as a press, a long press or nothing. Fake timers replace
 * real waiting, so each test sets the time between its events exactly. The mocks are shared by the
 * tests and cleared before each one.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { BaseTouchable } from "./BaseTouchable";

const onPress = vi.fn<() => void>();
const onLongPress = vi.fn<() => void>();
const button = () => screen.getByRole("button");

beforeEach(() => {
  vi.useFakeTimers();
  onPress.mockClear();
  onLongPress.mockClear();
});

it("accepts only the first of several quick presses", () => {
  render(<BaseTouchable debounceMillisecond={1000} onPress={onPress} />);
  const pressAfter = (wait: number) => {
    vi.advanceTimersByTime(wait);
    fireEvent.click(button());
    return onPress.mock.calls.length;
  };
  // The waits add up to presses at 0, 600, 900 and 1100 ms. The last one counts because the time
  // runs from the accepted press at 0; ignored presses don't extend it.
  expect([0, 600, 300, 200].map(pressAfter)).toEqual([1, 1, 1, 2]);
});

it("distinguishes a long press from a press, a scroll and a pinch", () => {
  render(<BaseTouchable onPress={onPress} onLongPress={onLongPress} />);
  const hold = (milliseconds: number, movedTo = 0) => {
    fireEvent.pointerDown(button(), { clientX: 0, clientY: 0 });
    fireEvent.pointerMove(button(), { clientX: 0, clientY: movedTo });
    vi.advanceTimersByTime(milliseconds);
    fireEvent.pointerUp(button());
  };
  hold(600);
  // If the touch end is cancelled, phones send no click. The click would press an element that the long press has opened.
  expect(fireEvent.touchEnd(button())).toBe(false);
  fireEvent.click(button());
  expect([onLongPress, onPress].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  // Moving by 40 pixels makes it a scroll, so the long hold isn't reported.
  hold(600, 40);
  fireEvent.pointerDown(button());
  // A second finger elsewhere on the page ends the wait for a long press.
  fireEvent.pointerDown(document.body);
  vi.advanceTimersByTime(600);
  hold(100);
  fireEvent.click(button());
  expect([onLongPress, onPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
