import { Toast } from "antd-mobile";
import type { CSSProperties } from "react";
import { inFrame } from "../antd";

interface ToastOptions {
  style?: CSSProperties;
  onClosed?: () => void;
}

const DURATION_MS = 2000;

/** A short message in the middle of the app. It outlives the screen that shows it, so that a screen may close right after. */
export function toast(text: string, { style, onClosed }: ToastOptions = {}): void {
  const content = (
    <span role="status" style={style}>
      {text}
    </span>
  );
  Toast.show({ content, duration: DURATION_MS, getContainer: inFrame, afterClose: onClosed });
}
