import type { CSSProperties } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./InputItem.module.css";

interface Props {
  source: string;
  /** Label for screen readers. */
  name: string;
  /** Style of the icon. */
  style?: CSSProperties;
  onPress?: () => void;
}

/** An icon beside a chat's text field. */
export function InputItem({ source, name, style, onPress }: Props) {
  return (
    <BaseTouchable className={styles.item} activeOpacity={0.3} aria-label={name} onPress={onPress}>
      <img className={styles.icon} src={source} alt="" style={style} />
    </BaseTouchable>
  );
}
