/*
 * Checks how `MultiTextInput` handles the return key and a changed default value. Fake timers
 * stand in for the debounce, so the tests can place presses within it and then let it run out. The
 * mocks are shared and cleared before each test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { MultiTextInput, type MultiTextInputHandle, type TextSelection } from "./MultiTextInput";

const handle = createRef<MultiTextInputHandle>();
const onChangeText = vi.fn<(text: string) => void>();
const onSelectionChange = vi.fn<(event: { selection: TextSelection }) => void>();

beforeEach(() => {
  vi.useFakeTimers();
  onChangeText.mockClear();
  onSelectionChange.mockClear();
});

// In "ab", a caret at 1 gives "a\nb" and is reported at 2. At the end of the text, or when a range
// is replaced, the component reports no new caret, so `caret` is undefined.
it.each([
  { selection: { start: 1, end: 1 }, text: "a\nb", caret: 2 },
  { selection: { start: 2, end: 2 }, text: "ab\n", caret: undefined },
  { selection: { start: 0, end: 2 }, text: "\n", caret: undefined },
])("inserts one line break for several quick presses of the return key at $selection", ({ selection, text, caret }) => {
  render(
    <MultiTextInput
      ref={handle}
      defaultValue="ab"
      selection={selection}
      onChangeText={onChangeText}
      onSelectionChange={onSelectionChange}
    />,
  );
  fireEvent.keyDown(screen.getByRole("textbox"), { key: "Enter" });
  // 60 ms is less than the debounce of 100 ms, so the second press restarts the wait and a single
  // break is inserted 100 ms after it.
  act(() => vi.advanceTimersByTime(60));
  fireEvent.keyDown(screen.getByRole("textbox"), { key: "Enter" });
  // Drops any reports made during the presses, so that only the one from the line break is
  // compared.
  onSelectionChange.mockClear();
  act(() => vi.advanceTimersByTime(100));
  expect(onChangeText.mock.calls).toEqual([[text]]);
  expect(handle.current!.getText()).toBe(text);
  expect(onSelectionChange.mock.calls).toEqual(caret ? [[{ selection: { start: caret, end: caret } }]] : []);
});

it("leaves the return key to the browser without blurOnSubmit", () => {
  render(<MultiTextInput defaultValue="ab" blurOnSubmit={false} onChangeText={onChangeText} />);
  // `fireEvent` returns false if the default action was prevented, so true means that the browser
  // may insert the line break itself.
  expect(fireEvent.keyDown(screen.getByRole("textbox"), { key: "Enter" })).toBe(true);
  act(() => vi.advanceTimersByTime(100));
  expect(onChangeText).not.toHaveBeenCalled();
});

it("replaces the typed text by a new default value, unless that is empty", () => {
  const { rerender } = render(<MultiTextInput defaultValue="旧文案" onChangeText={onChangeText} />);
  // Rerenders the same input with another default and returns the text it then shows.
  const shown = (defaultValue: string) => {
    rerender(<MultiTextInput defaultValue={defaultValue} onChangeText={onChangeText} />);
    return screen.getByRole<HTMLTextAreaElement>("textbox").value;
  };
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "我写的文案" } });
  // The first default is unchanged and the second is empty, so both keep the typed text. Only the
  // third replaces it.
  expect(["旧文案", "", "新文案"].map(shown)).toEqual(["我写的文案", "我写的文案", "新文案"]);
});
