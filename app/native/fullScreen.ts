import { addTopLayer } from "./dialogs/topLayers";

/** The type definitions leave it out, as some browsers do. */
type Turnable = ScreenOrientation & { lock?: (side: "landscape") => Promise<void> };

/**
 * Lays an open dialog of the page over the whole phone and turns the phone's picture on its side. Where the
 * browser refuses that, the dialog stands upright, and whoever draws it turns its content. `leave` is called for
 * the back key and whatever else ends a full screen. Answers how to end it.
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
    // Not the first button, which would then look chosen.
    dialog.focus();
  };
  const hide = () => {
    dialog.close();
    dialog.open = true;
  };
  const takeAway = addTopLayer({ cancel: leave, isCancelable: true, show, hide });
  void takeWholePhone(signal);

  return () => {
    listening.abort();
    takeAway();
    hide();
    if (document.fullscreenElement) void document.exitFullscreen();
  };
}

async function takeWholePhone(signal: AbortSignal): Promise<void> {
  const turnable = screen.orientation as Turnable | undefined;
  // Safari turns nothing, and would lay the page over the dialog.
  if (!turnable?.lock) return;
  try {
    await document.documentElement.requestFullscreen({ navigationUI: "hide" });
    if (signal.aborted) await document.exitFullscreen();
    else await turnable.lock("landscape");
  } catch {
    // Phones that were turned by hand have no tap to show for it, and some browsers can do neither.
  }
}
