import type { KeyboardEvent } from "react";
import { BaseTextInput } from "@/components/baseControls";
import { isReturn } from "@/components/baseControls/typing";
import styles from "./TextAreaField.module.css";

interface Props {
  label: string;
  value: string;
  placeholder: string;
  maxLength: number;
  /** The character count below the text. By default the length of `value`. */
  count?: number;
  onChangeText: (text: string) => void;
}

/** A text field of several lines with a character count. The return key closes the keyboard. */
export function TextAreaField({ label, value, placeholder, maxLength, count = value.length, onChangeText }: Props) {
  const closeKeyboard = (event: KeyboardEvent<HTMLInputElement>) => {
    if (!isReturn(event)) return;
    event.preventDefault();
    event.currentTarget.blur();
  };
  return (
    <div className={styles.place}>
      <BaseTextInput
        multiline
        numberOfLines={5}
        className={styles.text}
        aria-label={label}
        enterKeyHint="done"
        value={value}
        placeholder={placeholder}
        maxLength={maxLength}
        onChangeText={onChangeText}
        onKeyDown={closeKeyboard}
      />
      <span className={styles.count}>
        {count}/{maxLength}
      </span>
    </div>
  );
}
