import type { CSSProperties, ReactNode } from "react";
import styles from "./StepItem.module.css";

interface StepItemProps {
  stepItem: ReactNode;
  /** The last step has no line below its dot. */
  isLast?: boolean;
  style?: CSSProperties;
  /** The height of the content's first line. The dot is centred beside it. */
  firstLine?: number;
}

const DOT = 8;

/** A step of a timeline: a dot, the line to the next step, and the content. */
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
