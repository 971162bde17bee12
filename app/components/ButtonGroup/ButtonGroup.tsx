/*
 * Draws the given buttons in a row, from left to right, and calls a button's own handler when it
 * is pressed.
 */
import type { CSSProperties } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./ButtonGroup.module.css";

interface GroupButton {
  name: string;
  nameStyle?: CSSProperties;
  style?: CSSProperties;
  onPress?: () => void;
}

interface ButtonGroupProps {
  data: { left?: GroupButton; middle?: GroupButton; right?: GroupButton };
  marginHorizontal?: number;
  /**
   * Applied after `marginHorizontal`, so a margin in here replaces it.
   */
  style?: CSSProperties;
}

/** Up to three text buttons that share the width. */
export function ButtonGroup({ data: { left, middle, right }, marginHorizontal = 0, style }: ButtonGroupProps) {
  // A missing position leaves no gap: with only `left` and `right`, two buttons fill the row.
  // Their names must differ, because they are the React keys.
  const buttons = [left, middle, right].filter((button) => button !== undefined);
  return (
    <div className={styles.group} style={{ margin: `0 ${marginHorizontal}px`, ...style }}>
      {buttons.map((button) => (
        <BaseTouchable key={button.name} className={styles.button} style={button.style} onPress={() => button.onPress?.()}>
          <span style={button.nameStyle}>{button.name}</span>
        </BaseTouchable>
      ))}
    </div>
  );
}
