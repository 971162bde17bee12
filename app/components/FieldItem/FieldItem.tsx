import type { CSSProperties, ReactNode } from "react";
import styles from "./FieldItem.module.css";

interface FieldItemProps {
  data?: { upper?: ReactNode; under?: ReactNode };
  styles?: CSSProperties;
  textAlign?: CSSProperties["textAlign"];
}

/** A figure with its caption below it. */
export function FieldItem({ data, styles: style, textAlign = "center" }: FieldItemProps) {
  return (
    <div style={{ textAlign, ...style }}>
      <div className={styles.upper}>{data?.upper}</div>
      <div className={styles.under}>{data?.under}</div>
    </div>
  );
}
