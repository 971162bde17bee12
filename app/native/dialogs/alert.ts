import { element } from "../element";
import { openDialog } from "./modalDialog";
import { isCovered } from "./topLayers";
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
  /** Missing unless the alert is showing. */
  cancel?: () => void;
}

interface AlertOptions {
  cancelable?: boolean;
  /** Opened by the screen in front. While the app is locked that is the lock itself, and its alert lies above it. */
  isAboveLock?: boolean;
}

const waiting: Alert[] = [];
let isShowing = false;

/**
 * The phone's own alert. Several wait for each other. One that is cancelable also closes by a tap beside it or
 * the back key, and any does when the adviser signs out; that presses the cancel button, if there is one. Returns a
 * function that closes the alert in the same way, and does nothing after an answer.
 */
export function alert(
  title: string,
  message = "",
  buttons: readonly AlertButton[] = [{ text: "确定" }],
  { cancelable = true, isAboveLock = false }: AlertOptions = {},
): () => void {
  const next: Alert = { title, message, buttons, cancelable, isAboveLock };
  // What lies beneath the lock can't be answered, so the lock's own doesn't wait for it.
  if (isAboveLock && isCovered()) show(next);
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
    // What the button does may fail or ask again; the alerts that wait come first.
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
