import type { CSSProperties } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./ShareTarget.module.css";

interface Props {
  name: string;
  icon?: string;
  style?: CSSProperties;
  onPress: () => void;
}

/** Somebody or something to share with. Several in a row take equal parts of it. */
export function ShareTarget({ name, icon, style, onPress }: Props) {
  return (
    <BaseTouchable className={styles.target} style={style} onPress={onPress}>
      <img src={icon} alt="" />
      {name}
    </BaseTouchable>
  );
}
