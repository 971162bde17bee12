import { type CSSProperties, type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { MAX_CHAT_TEXT_LENGTH } from "@/common/MAX_CHAT_TEXT_LENGTH";
import { BaseTextInput, type BaseTextInputProps, type TextField } from "../baseControls/BaseTextInput";
import { useResize } from "../scrolling/useResize";
import { withoutLastCharacter } from "./withoutLastCharacter";
import styles from "./InputView.module.css";

export interface InputViewHandle {
  readonly text: string;
  changeText(text: string): void;
  /** Appends an emoticon's code or another text. Does nothing if the result would be longer than the platform accepts. */
  pushEmotions(code: string): void;
  /** Deletes the last character or emoticon. */
  onDeleteClick(): void;
  /** Closes the keyboard. */
  blur(): void;
}

export interface InputViewProps {
  textInputProps?: Omit<BaseTextInputProps, "ref">;
  /** Maximum height of the row with the text field, in px. Longer texts scroll. */
  maxInputViewHeight?: number;
  inputViewStyle?: CSSProperties;
  renderLeft?: () => ReactNode;
  renderRight?: () => ReactNode;
  /** Replaces the text field. */
  renderTextInput?: () => ReactNode;
  /** Shown below the text field. */
  renderBottom?: () => ReactNode;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  /** Called after `onFocus`, for the same event. */
  onTouchEditText?: () => void;
  onInputViewSizeChanged?: () => void;
  ref?: Ref<InputViewHandle>;
}

/** Emoticons may exceed this limit, up to `MAX_CHAT_TEXT_LENGTH`. */
const MAX_TYPED_LENGTH = 2000;

/** The bar below a chat, with a text field that grows with its text. */
export function InputView(props: InputViewProps) {
  const { textInputProps, maxInputViewHeight = 120, inputViewStyle, onChangeText, onFocus, onTouchEditText, ref } = props;
  const [text, setText] = useState("");
  const latest = useRef("");
  const bar = useRef<HTMLDivElement>(null);
  const box = useRef<HTMLDivElement>(null);
  const field = useRef<TextField>(null);
  const shouldScrollToEnd = useRef(false);

  const updateText = (next: string) => {
    latest.current = next;
    setText(next);
    onChangeText?.(next);
  };
  const changeText = (next: string) => {
    shouldScrollToEnd.current = true;
    updateText(next);
  };
  useImperativeHandle(ref, () => ({
    get text() {
      return latest.current;
    },
    changeText,
    pushEmotions: (code) => {
      const next = latest.current + code;
      if (next.length <= MAX_CHAT_TEXT_LENGTH) changeText(next);
    },
    onDeleteClick: () => changeText(withoutLastCharacter(latest.current)),
    blur: () => field.current?.blur(),
  }));
  useHeightChange(bar, props.onInputViewSizeChanged);
  useLayoutEffect(() => {
    // The browser keeps the caret visible only while the user types. After a change by code, the text is scrolled to its end here.
    if (shouldScrollToEnd.current) box.current!.scrollTop = box.current!.scrollHeight;
    shouldScrollToEnd.current = false;
  });

  return (
    <div ref={bar} className={styles.bar} style={{ "--highest": `${maxInputViewHeight}px`, ...inputViewStyle } as CSSProperties}>
      <div className={styles.row}>
        {props.renderLeft?.()}
        <label className={styles.place}>
          <div ref={box} className={styles.box}>
            {props.renderTextInput?.() ?? (
              <BaseTextInput
                aria-label="消息"
                maxLength={MAX_TYPED_LENGTH}
                multiline
                autoHeight
                {...textInputProps}
                ref={field}
                value={text}
                onChangeText={updateText}
                onFocus={() => {
                  onFocus?.();
                  onTouchEditText?.();
                }}
              />
            )}
          </div>
        </label>
        {props.renderRight ? props.renderRight() : <div className={styles.space} />}
      </div>
      {props.renderBottom?.()}
    </div>
  );
}

function useHeightChange(bar: { current: HTMLElement | null }, onChange?: () => void): void {
  const height = useRef<number>(undefined);
  useResize(
    () => bar.current!,
    () => {
      const { offsetHeight } = bar.current!;
      if (height.current !== undefined && height.current !== offsetHeight) onChange?.();
      height.current = offsetHeight;
    },
  );
}
