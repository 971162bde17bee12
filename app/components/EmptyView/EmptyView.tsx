import type { CSSProperties } from "react";
import styles from "./EmptyView.module.css";

interface Props {
  /** The address of a picture. */
  source?: string;
  title: string;
  style?: CSSProperties;
  textStyle?: CSSProperties;
  /** Asks the server again. */
  onPress: () => void;
}

/** Stands in the place of a list without rows. */
export function EmptyView({ source, title, style, textStyle, onPress }: Props) {
  return (
    <button type="button" className={styles.empty} style={style} onClick={onPress}>
      {source && <img src={source} alt="" />}
      <span style={textStyle}>{title}</span>
    </button>
  );
}
