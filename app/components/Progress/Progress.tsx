/*
 * Draws a progress circle and describes it to screen readers separately. The drawn circle is
 * hidden from them, and a native `progress` element carries the value instead. Without a value,
 * that element counts as indeterminate.
 */
import { ProgressCircle } from "antd-mobile";
import type { CSSProperties } from "react";
import styles from "./Progress.module.css";

interface CircleProps {
  /** From 0 to 1. */
  progress?: number;
  /** Shows a turning circle while the progress isn't known. */
  indeterminate?: boolean;
  /**
   * Has no effect while `indeterminate` is set.
   */
  showsText?: boolean;
  size?: number;
  color?: string;
  thickness?: number;
  /**
   * Takes precedence over the text's default colour and size.
   */
  textStyle?: CSSProperties;
}

function Circle({
  progress = 0,
  indeterminate = false,
  showsText = false,
  size = 40,
  color = "#007aff",
  thickness = 3,
  textStyle,
}: CircleProps) {
  // Values outside the range are clamped, so 1.2 gives 100, and 0.347 is rounded to 35.
  const percent = Math.round(Math.min(Math.max(progress, 0), 1) * 100);
  const look = { "--size": `${size}px`, "--track-width": `${thickness}px`, "--fill-color": color, "--track-color": "transparent" };
  return (
    <div className={styles.circle}>
      <progress className={styles.spoken} aria-label="进度" max={100} value={indeterminate ? undefined : percent} />
      <div data-turning={indeterminate || undefined} aria-hidden>
        <ProgressCircle percent={indeterminate ? 75 : percent} style={look}>
          {showsText && !indeterminate && <span style={{ color, fontSize: size * 0.3, ...textStyle }}>{percent}%</span>}
        </ProgressCircle>
      </div>
    </div>
  );
}

export const Progress = { Circle };
