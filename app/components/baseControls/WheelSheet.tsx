import type { ReactNode } from "react";
import { BaseTouchable } from "./BaseTouchable";
import styles from "./WheelSheet.module.css";

interface WheelSheetProps {
  onCancel?: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** Wheels at the lower edge of the screen, whose choice counts once it is confirmed. To be laid into an `Overlay`. */
export function WheelSheet({ onCancel, onConfirm, children }: WheelSheetProps) {
  return (
    <div className={styles.sheet}>
      <div className={styles.bar}>
        <BaseTouchable onPress={() => onCancel?.()}>取消</BaseTouchable>
        <BaseTouchable onPress={onConfirm}>确定</BaseTouchable>
      </div>
      {children}
    </div>
  );
}
