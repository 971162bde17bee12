import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { ignoreAccidentalTaps, isTappingApp, notifyLayerChange, notifyIframeTap } from "./accidentalTaps";

const pressed = vi.fn<() => void>();
const tap = (x: number, y: number) => {
  document.body.dispatchEvent(new PointerEvent("pointerdown", { clientX: x, clientY: y, bubbles: true }));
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
  { second: "at the same place after a layer has come or gone", changes: true, wait: 200, x: 105, counts: 1 },
  { second: "there, with nothing new beneath the finger", changes: false, wait: 200, x: 105, counts: 2 },
  { second: "elsewhere on the new layer", changes: true, wait: 200, x: 160, counts: 2 },
  { second: "after somebody has had a look", changes: true, wait: 600, x: 105, counts: 2 },
])("counts $counts of two taps, the second $second", ({ changes, wait, x, counts }) => {
  pass(10_000);
  pressed.mockClear();
  tap(100, 300);
  pass(1);
  if (changes) notifyLayerChange();
  pass(wait);
  tap(x, 300);
  expect(pressed).toHaveBeenCalledTimes(counts);
});

it.each([
  { wait: 150, removed: "甲乙" },
  { wait: 420, removed: "甲乙丙丁" },
])(
  "removes $removed if somebody taps four times, every $wait ms, where the next button takes the place of the last",
  ({ wait, removed }) => {
    pass(10_000);
    const list = document.body.appendChild(document.createElement("div"));
    list.innerHTML = [..."甲乙丙丁"].map((name) => `<button>${name}</button>`).join("");
    let names = "";
    list.addEventListener("click", ({ target }) => {
      names += (target as Element).textContent;
      (target as Element).remove();
    });
    for (let taps = 0; taps < 4; taps += 1) {
      const button = list.querySelector("button")!;
      button.dispatchEvent(new PointerEvent("pointerdown", { bubbles: true }));
      button.dispatchEvent(new MouseEvent("click", { detail: 1, bubbles: true }));
      pass(wait);
    }
    expect(names).toBe(removed);
  },
);

it("counts none of the taps that follow an astray one at once", () => {
  pass(10_000);
  pressed.mockClear();
  tap(100, 300);
  pass(1);
  notifyLayerChange();
  for (const wait of [200, 200, 200]) {
    pass(wait);
    tap(105, 300);
  }
  expect(pressed).toHaveBeenCalledOnce();
  pass(600);
  tap(105, 300);
  expect(pressed).toHaveBeenCalledTimes(2);
});

it("counts no second tap on what a page has opened, wherever it was tapped", () => {
  pass(10_000);
  pressed.mockClear();
  notifyIframeTap();
  notifyLayerChange();
  pass(200);
  tap(100, 300);
  expect(pressed).not.toHaveBeenCalled();
  pass(600);
  tap(100, 300);
  expect(pressed).toHaveBeenCalledOnce();
});

it("knows a finger that is on the app, until it has pressed something there", () => {
  const point = (type: string) => document.body.dispatchEvent(new PointerEvent(type, { bubbles: true }));
  for (const type of ["pointerdown", "pointerup"]) {
    point(type);
    expect(isTappingApp()).toBe(true);
  }
  point("click");
  expect(isTappingApp()).toBe(false);
});
