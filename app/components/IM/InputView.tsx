import { type CSSProperties, type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { MAX_CHAT_TEXT_LENGTH } from "@/common/MAX_CHAT_TEXT_LENGTH";
import { BaseTextInput, type BaseTextInputProps, type TextField } from "../baseControls/BaseTextInput";
import { useResize } from "../scrolling/useResize";
import { withoutLast } from "./withoutLast";
import styles from "./InputView.module.css";

export interface InputViewHandle {
  /** What has been typed. */
  readonly text: string;
  changeText(text: string): void;
  /** Puts an emoticon's code, or any other text, at the end, unless the text gets longer than the platform takes it. */
  pushEmotions(code: string): void;
  /** Takes the last character or emoticon away. */
  onDeleteClick(): void;
  /** Puts the keyboard away. */
  blur(): void;
}

export interface InputViewProps {
  textInputProps?: Omit<BaseTextInputProps, "ref">;
  /** From there on the text scrolls. */
  maxInputViewHeight?: number;
  inputViewStyle?: CSSProperties;
  renderLeft?: () => ReactNode;
  renderRight?: () => ReactNode;
  /** In place of the text field. */
  renderTextInput?: () => ReactNode;
  /** Below the text field. */
  renderBottom?: () => ReactNode;
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  /** Hears of the same, after `onFocus`. */
  onTouchEditText?: () => void;
  onInputViewSizeChanged?: () => void;
  ref?: Ref<InputViewHandle>;
}

/** Emoticons may go beyond, up to `LONGEST_CHAT_TEXT`. */
const MAX_TYPED_LENGTH = 2000;

/** The bar below a chat: it keeps what is typed, and grows with it. */
export function InputView(props: InputViewProps) {
  const { textInputProps, maxInputViewHeight = 120, inputViewStyle, onChangeText, onFocus, onTouchEditText, ref } = props;
  const [text, setText] = useState("");
  const latest = useRef("");
  const bar = useRef<HTMLDivElement>(null);
  const box = useRef<HTMLDivElement>(null);
  const field = useRef<TextField>(null);
  const showsEnd = useRef(false);

  const takeText = (next: string) => {
    latest.current = next;
    setText(next);
    onChangeText?.(next);
  };
  const changeText = (next: string) => {
    showsEnd.current = true;
    takeText(next);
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
    onDeleteClick: () => changeText(withoutLast(latest.current)),
    blur: () => field.current?.blur(),
  }));
  useTellHeight(bar, props.onInputViewSizeChanged);
  useLayoutEffect(() => {
    // The browser follows the caret of whoever types; what comes from elsewhere is put at the end.
    if (showsEnd.current) box.current!.scrollTop = box.current!.scrollHeight;
    showsEnd.current = false;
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
                onChangeText={takeText}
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

function useTellHeight(bar: { current: HTMLElement | null }, onChange?: () => void): void {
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
