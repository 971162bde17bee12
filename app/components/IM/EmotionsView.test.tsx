import { createEvent, fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { EmotionsView } from "./EmotionsView";

it("accepts quick presses, and doesn't move the focus", () => {
  const onSelected = vi.fn<(value: string) => void>();
  render(<EmotionsView onSelected={onSelected} />);
  const smile = screen.getByRole("button", { name: "微笑" });
  const touch = createEvent.mouseDown(smile);
  fireEvent(smile, touch);
  expect(touch.defaultPrevented).toBe(true);
  for (const button of [smile, smile, ...screen.getAllByRole("button", { name: "删除" })]) fireEvent.click(button);
  expect(onSelected.mock.calls.flat()).toEqual(["[微笑]", "[微笑]", "/{del", "/{del"]);
});

it("ends each of its two pages with the delete key", () => {
  render(<EmotionsView />);
  const names = screen.getAllByRole("img").map((picture) => picture.getAttribute("alt"));
  expect([names.length, names.indexOf("删除"), names.lastIndexOf("删除")]).toEqual([51, 31, 50]);
});
