import { addTopLayer } from "./dialogs/topLayers";

/** `lock` is missing in some browsers, and in TypeScript's types. */
type LockableOrientation = ScreenOrientation & { lock?: (side: "landscape") => Promise<void> };

/**
 * Shows an open dialog on the phone's whole display, in landscape. If the browser refuses to rotate the display, the caller has
 * to rotate the dialog's content. `leave` is called when the back key or the browser ends the full screen. Returns a function
 * that ends it.
 */
export function openFullScreen(dialog: HTMLDialogElement, leave: () => void): () => void {
  const listening = new AbortController();
  const { signal } = listening;
  const cancel = (event: Event) => {
    event.preventDefault();
    leave();
  };
  dialog.addEventListener("cancel", cancel, { signal });
  document.addEventListener("fullscreenchange", () => document.fullscreenElement ?? leave(), { signal });
  const show = () => {
    dialog.open = false;
    dialog.showModal();
    // Otherwise the first button would get the focus and look selected.
    dialog.focus();
  };
  const hide = () => {
    dialog.close();
    dialog.open = true;
  };
  const removeLayer = addTopLayer({ cancel: leave, isCancelable: true, show, hide });
  void enterFullScreen(signal);

  return () => {
    listening.abort();
    removeLayer();
    hide();
    if (document.fullscreenElement) void document.exitFullscreen();
  };
}

async function enterFullScreen(signal: AbortSignal): Promise<void> {
  const orientation = screen.orientation as LockableOrientation | undefined;
  // Full screen isn't used in Safari, which can't rotate the display and would show the page above the dialog.
  if (!orientation?.lock) return;
  try {
    await document.documentElement.requestFullscreen({ navigationUI: "hide" });
    if (signal.aborted) await document.exitFullscreen();
    else await orientation.lock("landscape");
  } catch {
    // The browser has refused. Some don't support full screen. Others require a tap, which is missing if the adviser has turned the phone.
  }
}
