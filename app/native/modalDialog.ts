import { element } from "./element";
import "./modalDialog.css";

interface DialogOptions {
  content: HTMLElement;
  role?: "alertdialog";
  /** Read out when the dialog opens. */
  label: string;
  /** Called for a tap beside the content, the Escape key and the phone's back key; without it they do nothing. */
  onDismiss?: () => void;
}

/** What lies above the screens and answers the back key, the one in front last. */
const open: Pick<DialogOptions, "onDismiss">[] = [];

/** Stands above everything in the app and keeps what lies beneath out of reach. Answers how to close it. */
export function openDialog(options: DialogOptions): () => void {
  const { content, role, label, onDismiss } = options;
  const dialog = element("dialog", { className: "native-dialog", tabIndex: -1 }, content);
  if (role) dialog.setAttribute("role", role);
  dialog.setAttribute("aria-label", label);
  if (!onDismiss) dialog.setAttribute("closedby", "none");
  const listening = new AbortController();

  dialog.addEventListener("cancel", (event) => {
    event.preventDefault();
    onDismiss?.();
  });
  dialog.addEventListener("click", (event) => event.target === dialog && onDismiss?.());
  // Browsers that don't know `closedby` give in to a second press of Escape.
  dialog.addEventListener("close", () => dialog.isConnected && dialog.showModal());
  window.addEventListener("resize", () => coverPhone(dialog), { signal: listening.signal });

  document.body.append(dialog);
  coverPhone(dialog);
  dialog.showModal();
  // Not the first button, which would then look chosen.
  dialog.focus();
  const giveBackKey = takeBackKey(onDismiss);

  return () => {
    listening.abort();
    giveBackKey();
    dialog.remove();
  };
}

/** For whatever else lies above the screens: the back key goes to it until the answer is called. */
export function takeBackKey(onDismiss?: () => void): () => void {
  const taker = { onDismiss };
  open.push(taker);
  return () => {
    if (open.includes(taker)) open.splice(open.indexOf(taker), 1);
  };
}

/** Hands the back key to what lies in front of the screens. Answers false when nothing does. */
export function pressBackOnDialog(): boolean {
  const front = open.at(-1);
  front?.onDismiss?.();
  return front !== undefined;
}

/** A modal dialog is placed in the window; the page's body is the phone within it. */
function coverPhone(dialog: HTMLDialogElement): void {
  const { left, top, width, height } = document.body.getBoundingClientRect();
  Object.assign(dialog.style, { left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px` });
}
