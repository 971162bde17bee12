import { coverPhone } from "./coverPhone";

let kept: HTMLElement | undefined;

/** Lays an element over the phone and keeps it above all dialogs, whichever opens later. Older browsers leave it beneath them. */
export function keepAbove(element: HTMLElement): void {
  kept = element;
  element.popover = "manual";
  raiseKept();
}

/** To be called when a dialog has opened: the browser puts the latest in front. */
export function raiseKept(): void {
  if (!kept?.isConnected || !kept.showPopover) return;
  coverPhone(kept);
  kept.hidePopover?.();
  kept.showPopover();
}

window.addEventListener("resize", () => {
  if (kept?.isConnected && "showPopover" in kept) coverPhone(kept);
});
