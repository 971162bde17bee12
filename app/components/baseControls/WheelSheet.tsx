import type { ReactNode } from "react";
import { BaseTouchable } from "./BaseTouchable";
import styles from "./WheelSheet.module.css";

interface WheelSheetProps {
  onCancel?: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** A sheet at the lower edge of the screen, for wheels whose choice must be confirmed. Must be placed in an `Overlay`. */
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
