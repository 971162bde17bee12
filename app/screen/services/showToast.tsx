import type { CSSProperties } from "react";
import { createRoot, type Root } from "react-dom/client";
import { failureText } from "@/common/failureText";
import { isAlreadyShown, onFailureShown } from "@/components/EmptyView/shownFailures";
import { appState } from "@/native/appState";
import { showAboveDialogs } from "@/native/dialogs/showAboveDialogs";
import { addTopLayer, isAppLocked } from "@/native/dialogs/topLayers";
import styles from "./showToast.module.css";

/** The time for which a message shows, unless reading it takes longer. */
export const TOAST_DURATION_MS = 2000;
const READING_MS_PER_CHARACTER = 150;

let place: HTMLOutputElement | undefined;
let root: Root | undefined;
let ending: ReturnType<typeof setTimeout> | undefined;
let stopWaiting = () => {};
let shown = "";

function clear(): void {
  shown = "";
  root?.render(null);
}

/** Removes this message, if it still shows. */
export function hideToast(text: string): void {
  if (text === shown) clear();
}

onFailureShown(hideToast);

/**
 * Shows one message at a time in the middle of the app, above everything else, even above dialogs that open later. Screen
 * readers read it out, and taps go through it.
 */
export function showToast(message = "", duration = TOAST_DURATION_MS, style?: CSSProperties): void {
  const text = failureText(message);
  // Shows nothing if the body already shows the same text. The toast would cover the button below that text.
  if (isAlreadyShown(text)) return;
  if (!place) {
    place = document.createElement("output");
    place.className = styles.place!;
    root = createRoot(place);
  }
  if (!place.isConnected) document.body.append(place);
  showAboveDialogs(place);
  shown = text;
  root?.render(text && <span style={style}>{text}</span>);
  clearAfter(Math.max(duration, text.length * READING_MS_PER_CHARACTER));
}

/**
 * Removes the message after this time. If the app is in the background or locked, the time only begins when the adviser can read
 * the message, which may be the result of a long upload. The lock hides the message, and a sign-out removes it.
 */
function clearAfter(milliseconds: number): void {
  clearTimeout(ending);
  stopWaiting();
  stopWaiting = () => {};
  const begin = () => clearAfter(milliseconds);
  if (appState.currentState !== "active") stopWaiting = appState.onChange(begin);
  else if (isAppLocked()) stopWaiting = addTopLayer({ isCancelable: false, show: begin, hide() {}, cancel: clear });
  // The lock appears a moment after the adviser has returned.
  else ending = setTimeout(() => (isAppLocked() ? begin() : clear()), milliseconds);
}
