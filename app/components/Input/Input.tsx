import { useImperativeHandle, useRef, type ReactNode, type Ref } from "react";
import { alert } from "@/native/dialogs/alert";
import { BaseTextInput, type BaseTextInputProps, type TextField } from "../baseControls/BaseTextInput";
import { canValid, findFault, isTooLong, type InputRule } from "./inputRules";
import { VALID_TYPE } from "./VALID_TYPE";
import styles from "./Input.module.css";

export interface InputHandle {
  focus(): void;
  blur(): void;
  canValid(): boolean;
  /** Returns the error message for the value and focuses the field, or returns undefined if the value is valid. */
  valid(): string | undefined;
  show(message: string): void;
}

interface InputProps extends InputRule, Omit<BaseTextInputProps, "ref" | "valid"> {
  /** Shown to the left and right of the field. The width and height in `style` then apply to the whole row. */
  leftItem?: ReactNode;
  rightItem?: ReactNode;
  ref?: Ref<InputHandle>;
}

/** A single-line field that can validate its value. */
export function Input(props: InputProps) {
  const { validType, validMinLength, validMaxLength, validNull, validReg, hint, validHint, leftItem, rightItem, ref, ...others } = props;
  const { value = "", onChangeText, style, keyboardType = validType === VALID_TYPE.PHONE ? "phone-pad" : undefined } = others;
  const rule = { validType, validMinLength, validMaxLength, validNull, validReg, hint, validHint };
  const field = useRef<TextField>(null);
  const lastValue = useRef("");
  const isComposing = useRef(false);

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    canValid: () => canValid(rule),
    valid: () => {
      const fault = findFault(value, rule);
      if (fault) field.current?.focus();
      return fault;
    },
    show: (message) => alert("", message),
  }));

  /** Restores the last text if the new one is too long. If there is no earlier text, the new one is accepted. */
  const change = (text: string) => {
    if (!isComposing.current && !isTooLong(text, rule)) lastValue.current = text;
    onChangeText?.(isComposing.current ? text : lastValue.current || text);
  };
  // The letters typed to enter a Chinese character may be longer than the character, so the length is checked afterwards.
  const composing = {
    onCompositionStart: () => void (isComposing.current = true),
    onCompositionEnd: ({ currentTarget }: { currentTarget: { value: string } }) => {
      isComposing.current = false;
      change(currentTarget.value);
    },
  };
  const look = { keyboardType, style: { ...style, flex: 1 } };
  const input = <BaseTextInput {...others} {...composing} {...look} ref={field} onChangeText={change} />;
  if (!leftItem && !rightItem) return input;
  return (
    <div className={styles.row} style={{ width: style?.width, height: style?.height }}>
      <label className={styles.label}>
        {leftItem}
        {input}
      </label>
      {rightItem}
    </div>
  );
}
