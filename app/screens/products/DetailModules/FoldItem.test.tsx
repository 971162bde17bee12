import { cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { FoldItem } from "./FoldItem";

/** A folded text of this height, in a place for three lines of 20 px. */
function draw(height: number) {
  vi.spyOn(HTMLElement.prototype, "scrollHeight", "get").mockReturnValue(height);
  vi.spyOn(HTMLElement.prototype, "clientHeight", "get").mockReturnValue(60);
  class Observer {
    readonly observe: () => void;
    disconnect() {}
    constructor(told: () => void) {
      this.observe = told;
    }
  }
  vi.stubGlobal("ResizeObserver", Observer);
  render(<FoldItem label="投资范围" value="股票" />);
}

it("unfolds and folds a text only where a part of it is hidden", () => {
  draw(60);
  expect(dom.queryByRole("button")).toBeNull();
  cleanup();
  draw(80);
  fireEvent.click(dom.getByRole("button", { name: "展开投资范围" }));
  fireEvent.click(dom.getByRole("button", { name: "收起投资范围" }));
  dom.getByRole("button", { name: "展开投资范围" });
});
