import type { ComponentProps, CSSProperties, MouseEvent } from "react";
import { useLongPress } from "./useLongPress";
import { DOUBLE_TAP_MS, usePressGate } from "./usePressGate";
import styles from "./BaseTouchable.module.css";

export interface BaseTouchableProps extends Omit<ComponentProps<"button">, "onClick" | "type"> {
  onPress?: (event: MouseEvent) => void;
  onLongPress?: () => void;
  /** The opacity while pressed. 1 gives no feedback. */
  activeOpacity?: number;
  /** Darkens while pressed instead of fading. Direct children of an element with `data-rows` always do. */
  isRow?: boolean;
  /** Extends the touch area to the nearest positioned ancestor. The whole area darkens while pressed. */
  fillsPanel?: boolean;
  /** Presses within this time after an accepted one are ignored. Tabs accept every press. */
  debounceMillisecond?: number;
}

export function BaseTouchable(props: BaseTouchableProps) {
  const {
    onPress,
    onLongPress,
    activeOpacity = 0.6,
    isRow = false,
    fillsPanel = false,
    debounceMillisecond = props.role === "tab" ? 0 : DOUBLE_TAP_MS,
    className = "",
    style,
    children,
    ...others
  } = props;
  const pass = usePressGate(debounceMillisecond);
  const { wasLong, ...holding } = useLongPress(onLongPress);

  const press = (event: MouseEvent) => {
    // Elements around this one must not handle the press, too.
    event.stopPropagation();
    if (!wasLong() && pass()) onPress?.(event);
  };
  return (
    <button
      {...others}
      {...holding}
      type="button"
      className={`${styles.touchable} ${isRow ? styles.row : ""} ${fillsPanel ? styles.filling : ""} ${className}`}
      style={{ "--pressed": activeOpacity, ...style } as CSSProperties}
      onClick={press}
    >
      {children}
    </button>
  );
}
