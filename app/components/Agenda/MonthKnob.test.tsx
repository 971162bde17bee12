/*
 * Plays whole gestures on the knob, from pointer down to the click that browsers may send
 * afterwards, and checks which state is reported.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { MonthKnob } from "./MonthKnob";

it.each<[what: string, isOpen: boolean, way: number, opens: boolean]>([
  ["opens by a press", false, 0, true],
  ["opens by a pull", false, 60, true],
  ["closes by a pull", true, -60, false],
  ["goes back after a short pull", false, 20, false],
  ["stays open when it is pulled down further", true, 60, true],
])("%s", (_what, isOpen, way, opens) => {
  const [onPull, onChange] = [vi.fn<(part: number) => void>(), vi.fn<(isOpen: boolean) => void>()];
  render(<MonthKnob isOpen={isOpen} onPull={onPull} onChange={onChange} />);
  const knob = screen.getByRole("button", { name: "月历" });
  // The knob captures the pointer on pointer down, so a stub keeps the test independent of the
  // DOM's support for it.
  knob.setPointerCapture = () => {};
  fireEvent.pointerDown(knob, { clientY: 200 });
  fireEvent.pointerMove(knob, { clientY: 200 + way });
  fireEvent.pointerUp(knob, { clientY: 200 + way });
  fireEvent.click(knob);
  // A single call proves that the click after a pull is ignored. A pull of 20 px exceeds the 5 px
  // of a press but not the 40 px needed to open, so the old state `false` is reported.
  expect(onChange.mock.calls).toEqual([[opens]]);
  expect(onPull).toHaveBeenCalledTimes(way === 0 ? 0 : 1);
});
