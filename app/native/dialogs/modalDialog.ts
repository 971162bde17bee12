import { element } from "../element";
import { coverPhone } from "./coverPhone";
import { raiseKept } from "./keepAbove";
import { addTopLayer } from "./topLayers";
import "./modalDialog.css";

interface DialogOptions {
  content: HTMLElement;
  role?: "alertdialog";
  /** Read out when the dialog opens. */
  label: string;
  /** Closes the dialog without an answer: for a tap beside the content, the Escape key, the phone's back key and a sign-out. */
  cancel: () => void;
  /** False: of these only the sign-out does. */
  isCancelable?: boolean;
  /** Opened by the screen in front: it lies above the lock when that is the lock itself. */
  isAboveLock?: boolean;
  /** Closing it without an answer would lose what the adviser has done in it. */
  hasUnsavedWork?: boolean;
}

/** Stands above everything in the app but its messages, and keeps what lies beneath out of reach. Answers how to close it. */
export function openDialog({ content, role, label, cancel, isCancelable = true, isAboveLock, hasUnsavedWork }: DialogOptions): () => void {
  const dialog = element("dialog", { className: "native-dialog", tabIndex: -1 }, content);
  if (role) dialog.setAttribute("role", role);
  dialog.setAttribute("aria-label", label);
  if (!isCancelable) dialog.setAttribute("closedby", "none");
  const listening = new AbortController();
  let isShown = false;

  dialog.addEventListener("cancel", (event) => {
    event.preventDefault();
    if (isCancelable) cancel();
  });
  dialog.addEventListener("click", (event) => event.target === dialog && isCancelable && cancel());
  // Browsers that don't know `closedby` give in to a second press of Escape.
  dialog.addEventListener("close", () => isShown && !dialog.open && dialog.showModal());
  window.addEventListener("resize", () => coverPhone(dialog), { signal: listening.signal });
  document.body.append(dialog);

  const show = () => {
    isShown = true;
    coverPhone(dialog);
    dialog.showModal();
    raiseKept();
    // Not the first button, which would then look chosen.
    dialog.focus();
  };
  const hide = () => {
    isShown = false;
    dialog.close();
  };
  const takeAway = addTopLayer({ cancel, isCancelable, isAboveLock, hasUnsavedWork, show, hide });

  return () => {
    isShown = false;
    listening.abort();
    takeAway();
    // Gives the focus back, which taking it away alone doesn't.
    dialog.close();
    dialog.remove();
  };
}
