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
  /** The text to begin with; another one later takes the place of what was typed. */
  defaultValue: string;
  onChangeText: (text: string) => void;
  /** The input is as high as its text, and at least as high as its style says. */
  allowAutoHeight?: boolean;
  /** The return key puts the keyboard away and then breaks the line. When false, it just breaks the line. */
  blurOnSubmit?: boolean;
  /** Where the owner wants the next line break; the caret when absent. */
  selection?: TextSelection;
  onSelectionChange?: (event: { selection: TextSelection }) => void;
  ref?: Ref<MultiTextInputHandle>;
}

/** Several presses of the return key in this time break one line. */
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
  const [given, setGiven] = useState(defaultValue);
  const [text, setText] = useState(defaultValue);
  if (defaultValue !== given) {
    setGiven(defaultValue);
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
  const breakSoon = useDebounced(breakLine);

  const submit = (event: KeyboardEvent<HTMLInputElement>) => {
    if (!blurOnSubmit || !isReturn(event)) return;
    event.preventDefault();
    const { selectionStart, selectionEnd } = event.currentTarget;
    event.currentTarget.blur();
    breakSoon(selection ?? { start: selectionStart ?? text.length, end: selectionEnd ?? text.length });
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
      style={allowAutoHeight ? growing(style) : style}
    />
  );
}

/** A height that the style gives is the least one. */
function growing({ height, minHeight, ...style }: CSSProperties = {}): CSSProperties {
  const heights = [height, minHeight].filter((size) => typeof size === "number");
  return { ...style, minHeight: heights.length > 0 ? Math.max(...heights) : (minHeight ?? height) };
}

/** Calls the newest form of the action once a burst of calls is over. */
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
