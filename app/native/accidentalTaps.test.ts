/*
 * Sends pointer and click events while a fake clock is moved by hand, and counts the clicks that
 * reach the body past the filter's capture listeners on the window. The filter's state and the
 * clock carry over between tests, so the tests that depend on time first let ten seconds pass,
 * longer than any of its limits.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { ignoreAccidentalTaps, isTappingApp, notifyLayerChange, notifyIframeTap } from "./accidentalTaps";

const pressed = vi.fn<() => void>();
const tap = (x: number, y: number) => {
  document.body.dispatchEvent(new PointerEvent("pointerdown", { clientX: x, clientY: y, bubbles: true }));
  // With `detail` 0 it would count as a keyboard click, which is never ignored.
  document.body.dispatchEvent(new MouseEvent("click", { clientX: x, clientY: y, detail: 1, bubbles: true }));
};

let now = 0;
const pass = (ms: number) => void (now += ms);

beforeAll(() => {
  ignoreAccidentalTaps();
  document.body.addEventListener("click", pressed);
});
afterAll(() => document.body.removeEventListener("click", pressed));
beforeEach(() => void vi.spyOn(performance, "now").mockImplementation(() => now));

it.each([
  { second: "in the same place after a layer has opened or closed", changes: true, wait: 200, x: 105, counts: 1 },
  { second: "in the same place with nothing new under the finger", changes: false, wait: 200, x: 105, counts: 2 },
  { second: "elsewhere on the new layer", changes: true, wait: 200, x: 160, counts: 2 },
  { second: "in the same place after a longer pause", changes: true, wait: 600, x: 105, counts: 2 },
])("counts $counts of two taps, the second $second", ({ changes, wait, x, counts }) => {
  pass(10_000);
  pressed.mockClear();
  tap(100, 300);
  // In the first row, the second tap comes 201 ms later and 5 px away, within 500 ms and 24 px, so
  // it is ignored. A distance of 60 px or a pause of 601 ms is too much.
  pass(1);
  if (changes) notifyLayerChange();
  pass(wait);
  tap(x, 300);
  expect(pressed).toHaveBeenCalledTimes(counts);
});

it.each([
  { wait: 150, removed: "甲乙" },
  { wait: 420, removed: "甲乙丙丁" },
])("removes $removed with four taps in one place, $wait ms apart, if the next button always moves up", ({ wait, removed }) => {
  pass(10_000);
  const list = document.body.appendChild(document.createElement("div"));
  list.innerHTML = [..."甲乙丙丁"].map((name) => `<button>${name}</button>`).join("");
  let names = "";
  list.addEventListener("click", ({ target }) => {
    names += (target as Element).textContent;
    (target as Element).remove();
  });
  // Ignored taps don't restart the 400 ms: at 150 ms apart, those at 150 and 300 are ignored, and
  // the one at 450 removes 乙.
  for (let taps = 0; taps < 4; taps += 1) {
    const button = list.querySelector("button")!;
    button.dispatchEvent(new PointerEvent("pointerdown", { bubbles: true }));
    button.dispatchEvent(new MouseEvent("click", { detail: 1, bubbles: true }));
    pass(wait);
  }
  expect(names).toBe(removed);
});

it("ignores all quick taps that follow an ignored one", () => {
  pass(10_000);
  pressed.mockClear();
  tap(100, 300);
  pass(1);
  notifyLayerChange();
  // The last tap comes 601 ms after the first, but each is measured from the one before, even if
  // that was ignored.
  for (const wait of [200, 200, 200]) {
    pass(wait);
    tap(105, 300);
  }
  expect(pressed).toHaveBeenCalledOnce();
  pass(600);
  tap(105, 300);
  expect(pressed).toHaveBeenCalledTimes(2);
});

it("ignores a quick tap anywhere after a tap in an iframe has opened something", () => {
  pass(10_000);
  pressed.mockClear();
  // This tap has no position, so the next one counts as in the same place wherever it is.
  notifyIframeTap();
  notifyLayerChange();
  pass(200);
  tap(100, 300);
  expect(pressed).not.toHaveBeenCalled();
  pass(600);
  tap(100, 300);
  expect(pressed).toHaveBeenCalledOnce();
});

it("reports a finger on the app until it has caused a click", () => {
  const point = (type: string) => document.body.dispatchEvent(new PointerEvent(type, { bubbles: true }));
  for (const type of ["pointerdown", "pointerup"]) {
    point(type);
    expect(isTappingApp()).toBe(true);
  }
  // This click has `detail` 0, but still ends the touch.
  point("click");
  expect(isTappingApp()).toBe(false);
});
