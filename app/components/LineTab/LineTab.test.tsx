/*
 * Mounts the tabs, presses one option twice and renders again with another `value`, to show that
 * the selection lives in the component's own state after mounting.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { spaceOutTaps } from "@tests/support/screens";
import { LineTab } from "./LineTab";

it("selects the option that was pressed last, ignores a later `value`, and reports each press", () => {
  spaceOutTaps();
  const options = [
    { value: 0, text: "访客人数" },
    { value: 1, text: "分享次数" },
  ];
  const onChange = vi.fn<(option: object) => void>();
  const current = () => dom.queryByRole("tab", { selected: true })?.textContent;
  // Options are compared strictly, so the string "0" doesn't match the number 0 and no tab starts
  // out selected.
  const { rerender } = render(<LineTab<number | string> options={options} value="0" onChange={onChange} />);
  expect(current()).toBeUndefined();

  fireEvent.click(dom.getByText("分享次数"));
  fireEvent.click(dom.getByText("分享次数"));
  rerender(<LineTab options={options} value={0} onChange={onChange} />);
  expect(current()).toBe("分享次数");
  expect(onChange.mock.calls).toEqual([[options[1]], [options[1]]]);
});
