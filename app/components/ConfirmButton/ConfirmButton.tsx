/*
 * Draws a button with a fixed look, where `enable` sets both whether it can be pressed and its
 * color.
 */
import type { CSSProperties } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./ConfirmButton.module.css";

interface ConfirmButtonProps {
  enable: boolean;
  title: string;
  onClick?: () => void;
  /**
   * A `background` in here has no effect, because the one for `enable` comes after it.
   */
  customStyle?: CSSProperties;
}

export function ConfirmButton({ enable, title, onClick, customStyle }: ConfirmButtonProps) {
  return (
    <BaseTouchable
      className={styles.button}
      activeOpacity={0.8}
      disabled={!enable}
      style={{ ...customStyle, background: enable ? "#1f8efa" : "#ddd" }}
      onPress={() => onClick?.()}
    >
      {title}
    </BaseTouchable>
  );
}
