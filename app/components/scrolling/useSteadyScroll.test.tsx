import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { useRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { useSteadyScroll } from "./useSteadyScroll";

/** The heights of the cards in the head. The list follows below it. */
let heights: Record<string, number>;
let resized: () => void;

function Page() {
  const area = useRef<HTMLDivElement>(null);
  const head = useRef<HTMLDivElement>(null);
  const hold = useSteadyScroll(area, head);
  return (
    <div ref={area} data-testid="area" onScroll={hold}>
      <div ref={head}>
        {Object.keys(heights).map((name) => (
          <div key={name} data-card={name} />
        ))}
      </div>
      <ul />
    </div>
  );
}

const heightOf = (element: Element): number => {
  const { card } = (element as HTMLElement).dataset;
  if (element === dom.getByTestId("area")) return 300;
  if (element.tagName === "UL") return 2000;
  return card ? heights[card]! : [...element.children].reduce((sum, child) => sum + heightOf(child), 0);
};

/** Returns the simulated position of an element: below the previous one, and moved up by the scroll offset. */
function topOf(block: Element): number {
  const { previousElementSibling: before, parentElement } = block;
  if (block === dom.getByTestId("area")) return 0;
  if (before) return topOf(before) + heightOf(before);
  return topOf(parentElement!) - (parentElement === dom.getByTestId("area") ? parentElement.scrollTop : 0);
}

beforeEach(() => {
  heights = { 轮播: 100, 热门课程: 300, 广告: 80 };
  vi.spyOn(Element.prototype, "getBoundingClientRect").mockImplementation(function rect(this: Element) {
    return new DOMRect(0, topOf(this), 375, heightOf(this));
  });
  vi.spyOn(Element.prototype, "getClientRects").mockImplementation(() => [new DOMRect()] as unknown as DOMRectList);
  vi.stubGlobal(
    "ResizeObserver",
    class {
      constructor(callback: () => void) {
        resized = callback;
      }
      observe() {}
      disconnect() {}
    },
  );
});

it.each([
  ["at the top, a card that grows moves the others down", 0, "轮播", 0],
  ["keeps the content in place when a card above it grows", 250, "轮播", 290],
  ["keeps the content in place when the card at the upper edge grows", 250, "热门课程", 290],
  ["doesn't scroll when the card that grows fills the view", 100, "热门课程", 100],
  ["doesn't scroll when a card below grows", 250, "广告", 250],
  ["keeps the list in place when a card above it grows", 900, "热门课程", 940],
])("%s", (_, offset, card, expected) => {
  render(<Page />);
  const area = dom.getByTestId("area");
  area.scrollTop = offset;
  fireEvent.scroll(area);
  heights[card]! += 40;
  act(() => resized());
  expect(area.scrollTop).toBe(expected);
});
