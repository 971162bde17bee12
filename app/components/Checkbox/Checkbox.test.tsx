/*
 * These tests check who decides the mark: the checkbox itself when `checked` is missing, otherwise
 * the parent.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { Checkbox, type CheckboxHandle } from "./Checkbox";

/**
 * Looked up anew on each call, because the read-only checkbox is a different element from the
 * pressable one.
 */
const box = () => screen.getByRole("checkbox", { name: "全选" });
const isChecked = () => box().getAttribute("aria-checked") === "true";

it("calls onChange for presses, but not for changes by the parent", () => {
  const onChange = vi.fn<(change: { data: string | null; checked: boolean }) => void>();
  const handle = createRef<CheckboxHandle>();
  const draw = (checked?: boolean, canTouchable = true) => (
    <Checkbox ref={handle} checked={checked} value="提醒7" canTouchable={canTouchable} onChange={onChange}>
      全选
    </Checkbox>
  );
  const { rerender } = render(draw());
  fireEvent.click(box());
  expect(isChecked()).toBe(true);
  expect(onChange.mock.calls).toEqual([[{ data: "提醒7", checked: true }]]);

  // Both ways to change the mark from outside run here, and neither may reach `onChange`.
  act(() => {
    handle.current!.pureChangeState({ checked: false });
    rerender(draw(false));
  });
  expect(isChecked()).toBe(false);
  // The mark now comes from the parent, and a press on the read-only box adds no second call.
  rerender(draw(true, false));
  fireEvent.click(box());
  expect(isChecked()).toBe(true);
  expect(onChange).toHaveBeenCalledTimes(1);
});

it("keeps showing the parent's value if a press doesn't change it", () => {
  const onChange = vi.fn<(change: { checked: boolean }) => void>();
  render(
    <Checkbox checked={false} onChange={onChange}>
      全选
    </Checkbox>,
  );
  fireEvent.click(box());
  fireEvent.click(box());
  expect(isChecked()).toBe(false);
  // Both presses report true, because the reported value is the opposite of the mark, which stayed
  // false.
  expect(onChange.mock.calls.map(([{ checked }]) => checked)).toEqual([true, true]);
});
