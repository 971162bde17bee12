/*
 * Checks that a double tap on the delete button deletes once, and that the button is absent
 * without `onDelete`.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { notifyLayerChange } from "@/native/accidentalTaps";
import { SwipeRow } from "./SwipeRow";

// With `spy`, the real function still runs, and its calls are recorded.
vi.mock("@/native/accidentalTaps", { spy: true });

it("deletes once after two quick taps", () => {
  const remove = vi.fn<() => void>();
  const { rerender } = render(<SwipeRow onDelete={remove}>稳盈三号</SwipeRow>);
  const press = () => fireEvent.click(dom.getByRole("button", { name: "删除" }));
  press();
  // Comes within the 600 ms of the row's press gate, so it is dropped.
  press();
  expect(remove).toHaveBeenCalledOnce();
  expect(notifyLayerChange).toHaveBeenCalledOnce();
  rerender(<SwipeRow>稳盈三号</SwipeRow>);
  expect(dom.queryByRole("button")).toBeNull();
});
