import { createEvent, fireEvent, render, screen } from "@testing-library/react";
import { type ComponentProps, useState } from "react";
import { expect, it, vi } from "vitest";
import { SearchField } from "./SearchField";

function Search(props: Pick<ComponentProps<typeof SearchField>, "onSubmit" | "searchesWhileTyping">) {
  const [text, setText] = useState("");
  return <SearchField {...props} value={text} placeholder="搜索客户" onChangeText={setText} />;
}

it("searches at Enter, except when that ends the composition of a character", () => {
  const onSubmit = vi.fn<(text: string) => void>();
  render(<Search onSubmit={onSubmit} />);
  const field = screen.getByLabelText("搜索客户");
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: "陈" } });

  const choosing = createEvent.keyDown(field, { key: "Enter" });
  Object.defineProperty(choosing, "isComposing", { value: true });
  fireEvent(field, choosing);
  expect(onSubmit).not.toHaveBeenCalled();
  fireEvent.keyDown(field, { key: "Enter" });
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith("陈");

  fireEvent.focus(field);
  fireEvent.click(screen.getByRole("button", { name: "清空" }));
  expect(field).toHaveProperty("value", "");
  expect(onSubmit).toHaveBeenLastCalledWith("");
});

it("searches at every change, except during the composition of a character", () => {
  const onSubmit = vi.fn<(text: string) => void>();
  render(<Search onSubmit={onSubmit} searchesWhileTyping />);
  const field = screen.getByLabelText("搜索客户");
  const type = (value: string) => fireEvent.change(field, { target: { value } });
  type("A");
  fireEvent.compositionStart(field);
  type("Achen");
  type("A陈");
  fireEvent.compositionEnd(field);
  expect(onSubmit.mock.calls).toEqual([["A"], ["A陈"]]);
});
