import type { ReactNode } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./AlarmRow.module.css";

interface Props {
  /** Missing if the row is shown at the top of the screen that it would open. */
  onPress?: () => void;
  /** Shows an arrow at the right end. */
  hasArrow?: boolean;
  children: ReactNode;
}

/** A row in the list of alarms, or the same row at the top of the screen that it opens. */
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
