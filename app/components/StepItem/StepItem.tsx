import type { CSSProperties, ReactNode } from "react";
import styles from "./StepItem.module.css";

interface StepItemProps {
  stepItem: ReactNode;
  /** No line leads on from the last step. */
  isLast?: boolean;
  style?: CSSProperties;
  /** How high the first line of the content is: the dot stands beside its middle. */
  firstLine?: number;
}

const DOT = 8;

/** A step of a timeline. Steps that follow each other hang on one line, from dot to dot. */
export function StepItem({ stepItem, isLast = false, style, firstLine = 20 }: StepItemProps) {
  const top = (firstLine - DOT) / 2;
  return (
    <div className={styles.step} style={style}>
      <div className={styles.rail}>
        <i className={styles.dot} style={{ top }} />
        {!isLast && <i className={styles.line} style={{ top: top + DOT, bottom: -top }} />}
      </div>
      <div className={styles.content}>{stepItem}</div>
    </div>
  );
}
