import type { CSSProperties } from "react";
import styles from "./Tag.module.css";

interface TagProps {
  name: string;
  style?: CSSProperties;
  textStyle?: CSSProperties;
}

export function Tag({ name, style, textStyle }: TagProps) {
  return (
    <span className={styles.tag} style={style}>
      <span style={textStyle}>{name}</span>
    </span>
  );
}
