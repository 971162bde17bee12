import { element } from "./element";
import { openDialog } from "./modalDialog";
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
}

const waiting: Alert[] = [];
let isShowing = false;

/**
 * The phone's own alert. Several wait for each other. One that is cancelable also closes by a tap beside
 * it or the back key, which presses no button.
 */
export function alert(title: string, message = "", buttons: readonly AlertButton[] = [{ text: "确定" }], { cancelable = true } = {}): void {
  waiting.push({ title, message, buttons, cancelable });
  if (!isShowing) showNext();
}

function showNext(): void {
  const next = waiting.shift();
  isShowing = next !== undefined;
  if (next) show(next);
}

function show({ title, message, buttons, cancelable }: Alert): void {
  const answer = (button?: AlertButton) => {
    close();
    // What the button does may fail or ask again; the alerts that wait come first.
    showNext();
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
  const close = openDialog({
    content,
    role: "alertdialog",
    label: [title, message].filter(Boolean).join("，"),
    onDismiss: cancelable ? () => answer() : undefined,
  });
}
