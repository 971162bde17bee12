import type { CSSProperties, ReactNode } from "react";
import styles from "./Text.module.css";

interface TextProps {
  height?: number;
  style?: CSSProperties;
  children?: ReactNode;
}

/** A title on a white background, for example above the rows of a form. */
export function Text({ height = 44, style, children }: TextProps) {
  return (
    <div className={styles.line} style={{ height, ...style }}>
      <span>{children}</span>
    </div>
  );
}
