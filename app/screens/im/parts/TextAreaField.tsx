import type { KeyboardEvent } from "react";
import { BaseTextInput } from "@/components/baseControls";
import { isReturn } from "@/components/baseControls/typing";
import styles from "./TextAreaField.module.css";

interface Props {
  label: string;
  value: string;
  placeholder: string;
  maxLength: number;
  /** How much of the text counts; all of it when absent. */
  count?: number;
  onChangeText: (text: string) => void;
}

/** A field of several lines that says how much has been written. Its return key puts the keyboard away. */
export function TextAreaField({ label, value, placeholder, maxLength, count = value.length, onChangeText }: Props) {
  const leave = (event: KeyboardEvent<HTMLInputElement>) => {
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
        onKeyDown={leave}
      />
      <span className={styles.count}>
        {count}/{maxLength}
      </span>
    </div>
  );
}
