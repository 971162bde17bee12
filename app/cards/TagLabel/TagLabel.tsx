import { memo, type CSSProperties, type ReactNode } from "react";
import styles from "./TagLabel.module.css";

interface TagLabelProps {
  value: string;
  style?: CSSProperties;
  textStyle?: CSSProperties;
  /** Shown after the text. */
  child?: ReactNode;
}

export const TagLabel = memo(function TagLabel({ value, style, textStyle, child }: TagLabelProps) {
  return (
    <span className={styles.label} style={style}>
      <span className={styles.text} data-lines={1} style={textStyle}>
        {value}
      </span>
      {child}
    </span>
  );
});
