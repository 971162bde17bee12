import { SwipeAction } from "antd-mobile";
import type { ReactNode } from "react";
import { notifyLayerChange } from "@/native/accidentalTaps";
import { usePressGate } from "../baseControls/usePressGate";

/** The time that the row takes to slide back. */
const CLOSING_MS = 600;

interface Props {
  /** Without it, the row can't be swiped. */
  onDelete?: () => void;
  children: ReactNode;
}

/** A row that can be swiped to show 删除. It slides back after a press on that. */
export function SwipeRow({ onDelete, children }: Props) {
  const pass = usePressGate(CLOSING_MS);
  const press = () => {
    if (!pass()) return;
    // The row slides back below the finger, and a second tap shouldn't open it.
    notifyLayerChange();
    onDelete?.();
  };
  const actions = onDelete && [{ key: "delete", text: "删除", color: "danger", onClick: press }];
  return (
    <SwipeAction rightActions={actions} data-scroll-x>
      {children}
    </SwipeAction>
  );
}
