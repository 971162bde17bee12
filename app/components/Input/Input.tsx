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
  /** What is wrong with the value, if anything; the field then takes the focus. */
  valid(): string | undefined;
  /** Says something about the field. */
  show(message: string): void;
}

interface InputProps extends InputRule, Omit<BaseTextInputProps, "ref" | "valid"> {
  /** Stand beside the field in a row that is as wide and high as the style says. */
  leftItem?: ReactNode;
  rightItem?: ReactNode;
  ref?: Ref<InputHandle>;
}

/** A field of one line, which the owner may ask what is wrong with its value. */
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

  /** What is too long is undone. Before anything has been typed there is nothing to go back to. */
  const change = (text: string) => {
    if (!isComposing.current && !isTooLong(text, rule)) lastValue.current = text;
    onChangeText?.(isComposing.current ? text : lastValue.current || text);
  };
  // The letters that stand for a Chinese character while it is being chosen take more room than it does.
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
