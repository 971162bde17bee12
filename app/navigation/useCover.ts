import { useLayoutEffect } from "react";
import { coverTopLayers } from "@/native/dialogs/topLayers";

/** The lock is a screen: what lies above all screens has to be taken beneath it. */
export function useCover(isLocked: boolean): void {
  useLayoutEffect(() => {
    if (!isLocked) return undefined;
    const uncover = coverTopLayers();
    document.body.dataset.locked = "";
    // A film that fills the phone would hide the lock.
    if (document.fullscreenElement) void document.exitFullscreen();
    return () => {
      delete document.body.dataset.locked;
      uncover();
    };
  }, [isLocked]);
}
