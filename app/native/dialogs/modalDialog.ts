import { element } from "../element";
import { coverPhone } from "./coverPhone";
import { raiseAboveDialogs } from "./showAboveDialogs";
import { addTopLayer } from "./topLayers";
import "./modalDialog.css";

interface DialogOptions {
  content: HTMLElement;
  role?: "alertdialog";
  /** Read out when the dialog opens. */
  label: string;
  /** Has to close the dialog. Called by a tap beside it, the Escape key, the back key, a notification that opens a screen, and a sign-out. */
  cancel: () => void;
  /** If false, only a sign-out calls `cancel`. */
  isCancelable?: boolean;
  /** Shows the dialog even while the app is locked, as the lock screen's own dialogs need. */
  isAboveLock?: boolean;
  /** Whether the adviser would lose work if the dialog closed without an answer. */
  hasUnsavedWork?: boolean;
}

/** Shows a modal dialog above everything except for toasts. Returns a function that closes it. */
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
  // Opens the dialog again in browsers without `closedby`, which close it at a second Escape although `cancel` was prevented.
  dialog.addEventListener("close", () => isShown && !dialog.open && dialog.showModal());
  window.addEventListener("resize", () => coverPhone(dialog), { signal: listening.signal });
  document.body.append(dialog);

  const show = () => {
    isShown = true;
    coverPhone(dialog);
    dialog.showModal();
    raiseAboveDialogs();
    // Otherwise the first button would get the focus and look selected.
    dialog.focus();
  };
  const hide = () => {
    isShown = false;
    dialog.close();
  };
  const removeLayer = addTopLayer({ cancel, isCancelable, isAboveLock, hasUnsavedWork, show, hide });

  return () => {
    isShown = false;
    listening.abort();
    removeLayer();
    // Returns the focus to the previous element. `remove` alone wouldn't do that.
    dialog.close();
    dialog.remove();
  };
}
