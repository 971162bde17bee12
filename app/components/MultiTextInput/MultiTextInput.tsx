import { useEffect, useImperativeHandle, useRef, useState, type CSSProperties, type KeyboardEvent, type Ref } from "react";
import { BaseTextInput, type BaseTextInputProps, type TextField } from "../baseControls/BaseTextInput";
import { isReturn } from "../baseControls/typing";

export interface TextSelection {
  start: number;
  end: number;
}

export interface MultiTextInputHandle {
  focus(): void;
  blur(): void;
  getText(): string;
}

interface MultiTextInputProps extends Omit<BaseTextInputProps, "ref" | "value" | "defaultValue" | "onSelect" | "multiline"> {
  /** The initial text. If it changes later, the new text replaces what was typed. An empty one doesn't. */
  defaultValue: string;
  onChangeText: (text: string) => void;
  /** The input grows with its text. The height in its style is the minimum. */
  allowAutoHeight?: boolean;
  /** The return key hides the keyboard and then inserts a line break. If false, it only inserts the line break. */
  blurOnSubmit?: boolean;
  /** The position at which the return key inserts the line break. Defaults to the caret. */
  selection?: TextSelection;
  onSelectionChange?: (event: { selection: TextSelection }) => void;
  ref?: Ref<MultiTextInputHandle>;
}

/** Several presses of the return key within this time insert a single line break. */
const DEBOUNCE_MS = 100;

export function MultiTextInput(props: MultiTextInputProps) {
  const {
    defaultValue,
    onChangeText,
    allowAutoHeight = false,
    blurOnSubmit = true,
    selection,
    onSelectionChange,
    style,
    ref,
    ...others
  } = props;
  const field = useRef<TextField>(null);
  const [lastDefault, setLastDefault] = useState(defaultValue);
  const [text, setText] = useState(defaultValue);
  if (defaultValue !== lastDefault) {
    setLastDefault(defaultValue);
    if (defaultValue) setText(defaultValue);
  }
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), blur: () => field.current?.blur(), getText: () => text }));

  const change = (next: string) => {
    setText(next);
    onChangeText(next);
  };
  const breakLine = ({ start, end }: TextSelection) => {
    change(`${text.slice(0, start)}\n${text.slice(end)}`);
    if (start !== end || start === text.length) return;
    const caret = { start: start + 1, end: start + 1 };
    onSelectionChange?.({ selection: caret });
  };
  const debouncedBreakLine = useDebounced(breakLine);

  const submit = (event: KeyboardEvent<HTMLInputElement>) => {
    if (!blurOnSubmit || !isReturn(event)) return;
    event.preventDefault();
    const { selectionStart, selectionEnd } = event.currentTarget;
    event.currentTarget.blur();
    debouncedBreakLine(selection ?? { start: selectionStart ?? text.length, end: selectionEnd ?? text.length });
  };
  return (
    <BaseTextInput
      {...others}
      ref={field}
      multiline
      autoHeight={allowAutoHeight}
      value={text}
      onChangeText={change}
      onKeyDown={submit}
      onSelect={({ currentTarget: { selectionStart, selectionEnd } }) =>
        onSelectionChange?.({ selection: { start: selectionStart ?? 0, end: selectionEnd ?? 0 } })
      }
      style={allowAutoHeight ? withMinHeight(style) : style}
    />
  );
}

/** Turns the height of the style into the minimum height. */
function withMinHeight({ height, minHeight, ...style }: CSSProperties = {}): CSSProperties {
  const heights = [height, minHeight].filter((size) => typeof size === "number");
  return { ...style, minHeight: heights.length > 0 ? Math.max(...heights) : (minHeight ?? height) };
}

/** Delays the action until no further call has come for `DEBOUNCE_MS`. */
function useDebounced<Value>(action: (value: Value) => void): (value: Value) => void {
  const latest = useRef(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = action;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return (value) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(value), DEBOUNCE_MS);
  };
}
