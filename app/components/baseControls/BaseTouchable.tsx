import type { ComponentProps, CSSProperties, MouseEvent } from "react";
import { useLongPress } from "./useLongPress";
import { TWO_QUICK_TAPS, usePressGate } from "./usePressGate";
import styles from "./BaseTouchable.module.css";

export interface BaseTouchableProps extends Omit<ComponentProps<"button">, "onClick" | "type"> {
  onPress?: (event: MouseEvent) => void;
  onLongPress?: () => void;
  /** How much of the content shows while it is pressed; 1 gives no feedback. */
  activeOpacity?: number;
  /** Darkens while it is pressed, in place of fading. The rows of the kit's lists do so without being told. */
  isRow?: boolean;
  /** Is pressed, and darkens, all over the panel that it stands on: the nearest element around it with a position. */
  fillsPanel?: boolean;
  /** Presses that follow an accepted one within this time are ignored. Tabs take every press. */
  debounceMillisecond?: number;
}

export function BaseTouchable(props: BaseTouchableProps) {
  const {
    onPress,
    onLongPress,
    activeOpacity = 0.6,
    isRow = false,
    fillsPanel = false,
    debounceMillisecond = props.role === "tab" ? 0 : TWO_QUICK_TAPS,
    className = "",
    style,
    children,
    ...others
  } = props;
  const pass = usePressGate(debounceMillisecond);
  const { wasLong, ...holding } = useLongPress(onLongPress);

  const press = (event: MouseEvent) => {
    // What lies around it is not pressed with it.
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
