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

const open: DialogOptions[] = [];

/** Stands above everything in the app and keeps what lies beneath out of reach. Answers how to close it. */
export function openDialog(options: DialogOptions): () => void {
  const { content, role, label, onDismiss } = options;
  const dialog = element("dialog", { className: "native-dialog" }, content);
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
  open.push(options);

  return () => {
    listening.abort();
    open.splice(open.indexOf(options), 1);
    dialog.remove();
  };
}

/** Hands the back key to the dialog in front. Answers false when none is open. */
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
