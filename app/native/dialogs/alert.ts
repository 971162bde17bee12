import { element } from "../element";
import { openDialog } from "./modalDialog";
import { isAppLocked } from "./topLayers";
import "./alert.css";

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: "cancel";
}

interface Alert {
  title: string;
  message: string;
  buttons: readonly AlertButton[];
  cancelable: boolean;
  isAboveLock: boolean;
  /** Closes the alert without an answer. Missing while it isn't shown. */
  cancel?: () => void;
}

interface AlertOptions {
  cancelable?: boolean;
  /**
   * Shows the alert even while the app is locked. Screens set this while they are in front, so the lock screen's own alerts are
   * visible, but not those of the screens beneath it.
   */
  isAboveLock?: boolean;
}

const waiting: Alert[] = [];
let isShowing = false;

/**
 * Shows an alert. Several alerts are shown one after the other. A sign-out cancels all alerts. The back key and a tap beside the
 * alert cancel it if it is `cancelable`. Cancelling calls `onPress` of the cancel button, if there is one. Returns a function
 * that cancels the alert, and does nothing if it has been closed.
 */
export function alert(
  title: string,
  message = "",
  buttons: readonly AlertButton[] = [{ text: "确定" }],
  { cancelable = true, isAboveLock = false }: AlertOptions = {},
): () => void {
  const next: Alert = { title, message, buttons, cancelable, isAboveLock };
  // Doesn't wait for the alerts beneath the lock screen, because they can't be answered until the app is unlocked.
  if (isAboveLock && isAppLocked()) show(next);
  else {
    waiting.push(next);
    if (!isShowing) showNext();
  }
  return () => cancel(next);
}

function cancel(one: Alert): void {
  const place = waiting.indexOf(one);
  if (place < 0) return one.cancel?.();
  waiting.splice(place, 1);
  cancelButtonOf(one)?.onPress?.();
}

const cancelButtonOf = ({ buttons }: Alert) => buttons.find(({ style }) => style === "cancel");

function showNext(): void {
  const next = waiting.shift();
  isShowing = next !== undefined;
  if (next) show(next, showNext);
}

function show(shown: Alert, onClosed = () => {}): void {
  const { title, message, buttons, cancelable, isAboveLock } = shown;
  const answer = (button?: AlertButton) => {
    shown.cancel = undefined;
    close();
    // Shows the next alert first, because `onPress` may throw, or open another alert, which has to wait for the earlier ones.
    onClosed();
    button?.onPress?.();
  };
  const choices = buttons.map((button) =>
    element("button", {
      type: "button",
      className: button.style === "cancel" ? "cancel" : "",
      textContent: button.text,
      onclick: () => answer(button),
    }),
  );
  const content = element(
    "div",
    { className: "native-alert" },
    title ? element("h2", { textContent: title }) : null,
    message ? element("p", { textContent: message }) : null,
    element("div", { className: choices.length > 2 ? "choices stacked" : "choices" }, ...choices),
  );
  shown.cancel = () => answer(cancelButtonOf(shown));
  const close = openDialog({
    content,
    role: "alertdialog",
    label: [title, message].filter(Boolean).join("，"),
    cancel: shown.cancel,
    isCancelable: cancelable,
    isAboveLock,
  });
}
