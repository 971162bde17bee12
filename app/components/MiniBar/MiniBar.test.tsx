/*
 * Renders `MiniBar` and checks which button is pressed and what it reports.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { MiniBar } from "./MiniBar";

/**
 * `getByRole` throws unless exactly one button matches, so this also checks that no second option
 * is selected.
 */
const pressed = () => dom.getByRole("button", { pressed: true }).textContent;

it("selects the first option initially and reports every press", () => {
  const onToggle = vi.fn<(key: string) => void>();
  render(<MiniBar data={{ 0: "员工", 1: "部门" }} onToggle={onToggle} />);
  expect(pressed()).toBe("员工");
  fireEvent.click(dom.getByText("部门"));
  fireEvent.click(dom.getByText("部门"));
  expect(pressed()).toBe("部门");
  expect(onToggle.mock.calls).toEqual([["1"], ["1"]]);
});

it("uses `value` only as the initial selection", () => {
  const data = { all: "全部", signed: "已签约" };
  const { rerender } = render(<MiniBar data={data} value="signed" />);
  // A rerender keeps the state of the mounted component, so the new `value` has no effect.
  rerender(<MiniBar data={data} value="all" />);
  expect(pressed()).toBe("已签约");
});
