import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/uiKit";
import styles from "./ResultRow.module.css";

interface ResultRowProps {
  picture?: {
    uri?: string;
    /** Shows where there is no address. */
    standIn: string;
    shape: "upright" | "wide" | "square" | "round";
  };
  title: ReactNode;
  /** How many lines the title may take; two when absent. */
  lines?: number;
  label?: string;
  /** At the row's edge and not beside the title. */
  isLabelApart?: boolean;
  /** Below the title. */
  hint?: ReactNode;
  onPress: () => void;
}

export function ResultRow({ picture, title, lines = 2, label, isLabelApart, hint, onPress }: ResultRowProps) {
  return (
    <BaseTouchable isRow className={styles.row} onPress={onPress}>
      {picture && (
        <span className={styles.picture} data-shape={picture.shape}>
          <Image source={picture.uri ? { uri: picture.uri } : picture.standIn} />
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
