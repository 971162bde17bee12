/*
 * Tests folding with made-up heights, since jsdom does no layout and would report 0 for both.
 */
import { cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { FoldItem } from "./FoldItem";

/** Renders a folded text of this height. Three lines of 20 px are visible. */
function renderItem(height: number) {
  vi.spyOn(HTMLElement.prototype, "scrollHeight", "get").mockReturnValue(height);
  vi.spyOn(HTMLElement.prototype, "clientHeight", "get").mockReturnValue(60);
  class Observer {
    readonly observe: () => void;
    disconnect() {}
    constructor(callback: () => void) {
      // Runs the callback as soon as an element is observed, which replaces the browser's first
      // notification.
      this.observe = callback;
    }
  }
  vi.stubGlobal("ResizeObserver", Observer);
  render(<FoldItem label="投资范围" value="股票" />);
}

it("shows a button to unfold and fold the text only if a part of it is hidden", () => {
  renderItem(60);
  expect(dom.queryByRole("button")).toBeNull();
  cleanup();
  // 80 px of text in a box of 60 px leaves one line of 20 px hidden.
  renderItem(80);
  fireEvent.click(dom.getByRole("button", { name: "展开投资范围" }));
  fireEvent.click(dom.getByRole("button", { name: "收起投资范围" }));
  dom.getByRole("button", { name: "展开投资范围" });
});
