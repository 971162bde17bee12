/*
 * Checks through the container's handle how bursts start, continue, end and count, using fake
 * timers.
 */
import { act, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { BangContainer, type BangContainerHandle } from "./BangContainer";

const container = createRef<BangContainerHandle>();
const start = (index: number, x = 0) => act(() => container.current!.bangStart(index, { x, y: 0 }));
const end = (index: number) => act(() => container.current!.bangEnd(index));
/**
 * Advances in steps, each in its own `act`, so that React renders and runs effects in between. In
 * one big step, the timer that ends a burst wouldn't restart with each new wave.
 */
const wait = (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 50) act(() => vi.advanceTimersByTime(50));
};
const counts = () => screen.queryAllByAltText(/^连赞/).map((caption) => caption.getAttribute("alt"));
const icons = () => document.querySelectorAll("[style*='--right']").length;

beforeEach(() => {
  vi.useFakeTimers();
  render(<BangContainer ref={container} />);
});

it("fires one wave for a tap, and eleven while a finger is held for a second", () => {
  start(1);
  end(1);
  expect([counts(), icons()]).toEqual([["连赞1次"], 5]);
  wait(1000);
  expect([counts(), icons()]).toEqual([[], 0]);

  start(1);
  // Waves start at 0, 100 and so on up to 1000 ms, which makes eleven. The extra 50 ms keep the
  // check clear of the moment when a timer fires.
  wait(1050);
  expect(counts()).toEqual(["连赞11次"]);
});

it("continues a burst that still shows, and starts a new one elsewhere after it has ended", () => {
  // From the caption's picture, the first parent is the cheer and the second is the burst, which
  // carries the position.
  const left = () => screen.getByAltText(/^连赞/).parentElement!.parentElement!.style.left;
  start(1, 10);
  end(1);
  // After 900 ms the first wave still shows, so the next start keeps the place at 10 px.
  wait(900);
  start(1, 99);
  end(1);
  expect([counts(), left()]).toEqual([["连赞2次"], "10px"]);
  wait(1000);
  start(1, 99);
  expect([counts(), left()]).toEqual([["连赞1次"], "99px"]);
});

it("counts each burst separately", () => {
  // Ending a row that has no burst must change nothing.
  end(3);
  start(1);
  start(2);
  end(1);
  // The held row fires at 0, 100 and 200 ms.
  wait(250);
  expect(counts()).toEqual(["连赞1次", "连赞3次"]);
});
