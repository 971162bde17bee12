/*
 * Wraps a multiline text input in a box of fixed height, with an optional count. The text is
 * controlled: it is held by the parent, and each edit goes up through onChangeText and comes back
 * as value.
 */
import type { CSSProperties } from "react";
import { BaseTextInput } from "../baseControls/BaseTextInput";
import { TextCount } from "./TextCount";
import styles from "./WordCountEditor.module.css";

export interface EditorLook {
  placeholder?: string;
  height?: number;
  fontSize?: number;
  numberOfLines?: number;
  visibleWordCount?: boolean;
  style?: CSSProperties;
}

interface WordCountEditorProps extends EditorLook {
  label?: string;
  value: string;
  maxLength?: number;
  onChangeText: (text: string) => void;
}

/** A text area that can show its number of characters. */
export function WordCountEditor(props: WordCountEditorProps) {
  // Without a label, the placeholder also serves as the accessible name.
  const {
    value,
    placeholder,
    label = placeholder,
    height = 75,
    fontSize,
    numberOfLines = 2,
    maxLength,
    visibleWordCount = false,
    style,
    onChangeText,
  } = props;
  // A height in style replaces the height prop, because style is spread last.
  return (
    <div className={styles.editor} style={{ height, ...style }}>
      <BaseTextInput
        multiline
        aria-label={label}
        className={styles.field}
        style={{ fontSize }}
        value={value}
        placeholder={placeholder}
        numberOfLines={numberOfLines}
        maxLength={maxLength}
        onChangeText={onChangeText}
      />
      {visibleWordCount && (
        <div className={styles.count}>
          <TextCount count={value.length} maxLength={maxLength} />
        </div>
      )}
    </div>
  );
}
