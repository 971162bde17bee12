import type { ReactNode } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./AlarmRow.module.css";

interface Props {
  /** Missing where the row only heads a screen. */
  onPress?: () => void;
  /** Whether an arrow at the right end leads to more. */
  hasArrow?: boolean;
  children: ReactNode;
}

/** A row of the alarms: one thing to press, or a head that can't be. */
export function AlarmRow({ onPress, hasArrow, children }: Props) {
  const content = (
    <>
      {children}
      {hasArrow && <img className={styles.arrow} src={image.icon.arrow} alt="" width={14} height={14} />}
    </>
  );
  return onPress ? (
    <BaseTouchable isRow className={styles.row} onPress={onPress}>
      {content}
    </BaseTouchable>
  ) : (
    <div className={styles.row}>{content}</div>
  );
}
