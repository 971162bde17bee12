import type { CSSProperties } from "react";
import { BaseTouchable, type BaseTouchableProps } from "../baseControls/BaseTouchable";
import styles from "./ShareTarget.module.css";

interface Props extends Pick<BaseTouchableProps, "debounceMillisecond"> {
  name: string;
  icon?: string;
  style?: CSSProperties;
  onPress: () => void;
}

/** Somebody or something to share with. Several in a row take equal parts of it. */
export function ShareTarget({ name, icon, ...pressing }: Props) {
  return (
    <BaseTouchable className={styles.target} {...pressing}>
      <img src={icon} alt="" />
      {name}
    </BaseTouchable>
  );
}
