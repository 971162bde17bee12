import { SwipeAction } from "antd-mobile";
import type { ReactNode } from "react";
import { notifyLayerChange } from "@/native/accidentalTaps";
import { usePressGate } from "../baseControls/usePressGate";

/** As long as the row takes to slide back. */
const CLOSING_MS = 600;

interface Props {
  /** Without it the row stays where it is. */
  onDelete?: () => void;
  children: ReactNode;
}

/** Slides aside to show 删除, and back once that was pressed. */
export function SwipeRow({ onDelete, children }: Props) {
  const pass = usePressGate(CLOSING_MS);
  const press = () => {
    if (!pass()) return;
    // The row slides back below the finger, whose second tap isn't meant to open it.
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
