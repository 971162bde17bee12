import { SwipeAction } from "antd-mobile";
import type { ReactNode } from "react";
import { notifyLayerChange } from "@/native/accidentalTaps";
import { usePressGate } from "../baseControls/usePressGate";
import styles from "./SwipeRow.module.css";

/** The time that the row takes to slide back. */
const CLOSING_MS = 600;

interface Props {
  /** Without it, the row can't be swiped. */
  onDelete?: () => void;
  children: ReactNode;
}

/** A row that can be swiped to show the button 删除. After a press on the button, the row slides back. */
export function SwipeRow({ onDelete, children }: Props) {
  const pass = usePressGate(CLOSING_MS);
  const press = () => {
    if (!pass()) return;
    // Makes the app ignore the second tap of a double tap, which would press the row that slides back under the finger.
    notifyLayerChange();
    onDelete?.();
  };
  const actions = onDelete && [{ key: "delete", text: "删除", color: "danger", onClick: press }];
  return (
    <SwipeAction className={styles.row} rightActions={actions} data-scroll-x>
      {children}
    </SwipeAction>
  );
}
