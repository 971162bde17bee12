import type { CSSProperties, ReactNode } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./NormalButton.module.css";

interface NormalButtonProps {
  /**
   * "btn-primary" is filled and "btn-outline-primary" outlined, both as wide as their container. Any other value gives the
   * small button.
   */
  clazz?: "btn-primary" | "btn-outline-primary" | (string & {});
  onPress?: () => void;
  /** Greys and disables the small button. The wide ones ignore it. */
  disable?: boolean;
  style?: CSSProperties;
  children?: ReactNode;
}

const looks: Partial<Record<string, string>> = { "btn-primary": styles.filled, "btn-outline-primary": styles.outlined };

export function NormalButton({ clazz = "", onPress, disable = false, style, children }: NormalButtonProps) {
  const wide = looks[clazz];
  return (
    <BaseTouchable
      className={`${styles.button} ${wide ?? styles.small}`}
      activeOpacity={0.8}
      disabled={!wide && disable}
      style={style}
      onPress={() => onPress?.()}
    >
      {children}
    </BaseTouchable>
  );
}
