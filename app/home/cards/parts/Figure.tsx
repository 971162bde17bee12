import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./Figure.module.css";

interface Props {
  label: string;
  value: string;
  unit?: string;
  /** A smaller line below the value. */
  note?: string;
  onPress?: () => void;
}

/** A number below its label. A `FigureRow` shows several of them side by side. */
export function Figure({ label, value, unit, note, onPress }: Props) {
  const content = (
    <>
      <span className={styles.label}>{label}</span>
      <span className={styles.value}>
        {value}
        <small>{unit}</small>
      </span>
      {note && <span className={styles.note}>{note}</span>}
    </>
  );
  if (!onPress) return <div className={styles.figure}>{content}</div>;
  return (
    <BaseTouchable className={styles.figure} onPress={onPress}>
      {content}
    </BaseTouchable>
  );
}

export const FigureRow = ({ children }: { children: ReactNode }) => <div className={styles.row}>{children}</div>;
