import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import styles from "./ResultRow.module.css";

interface ResultRowProps {
  picture?: {
    uri?: string;
    /** Shown if `uri` is missing. */
    placeholder: string;
    shape: "upright" | "wide" | "square" | "round";
  };
  title: ReactNode;
  /** The maximum number of lines of the title, 2 by default. */
  lines?: number;
  label?: string;
  /** Whether the label is at the edge of the row instead of next to the title. */
  isLabelApart?: boolean;
  /** Shown below the title. */
  hint?: ReactNode;
  onPress: () => void;
}

export function ResultRow({ picture, title, lines = 2, label, isLabelApart, hint, onPress }: ResultRowProps) {
  return (
    <BaseTouchable isRow className={styles.row} onPress={onPress}>
      {picture && (
        <span className={styles.picture} data-shape={picture.shape}>
          <Image source={picture.uri ? { uri: picture.uri } : picture.placeholder} />
        </span>
      )}
      <span className={styles.texts}>
        <span className={styles.head} data-apart={isLabelApart}>
          <span className={styles.title} data-lines={lines}>
            {title}
          </span>
          {label && (
            <span className={styles.label} data-lines={1}>
              {label}
            </span>
          )}
        </span>
        {hint && <small data-lines={1}>{hint}</small>}
      </span>
    </BaseTouchable>
  );
}
