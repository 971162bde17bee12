import type { CSSProperties } from "react";
import { BaseTouchable, type BaseTouchableProps } from "../baseControls/BaseTouchable";
import styles from "./ShareTarget.module.css";

interface Props extends Pick<BaseTouchableProps, "debounceMillisecond"> {
  name: string;
  icon?: string;
  style?: CSSProperties;
  onPress: () => void;
}

/** A place to share to. Several in a row have equal widths. */
export function ShareTarget({ name, icon, ...pressing }: Props) {
  return (
    <BaseTouchable className={styles.target} {...pressing}>
      <img src={icon} alt="" />
      {name}
    </BaseTouchable>
  );
}
