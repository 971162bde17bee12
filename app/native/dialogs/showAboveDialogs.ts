import { coverPhone } from "./coverPhone";

let kept: HTMLElement | undefined;

/** Shows an element above all dialogs, including those that open later. Older browsers show it beneath them. */
export function showAboveDialogs(element: HTMLElement): void {
  kept = element;
  element.popover = "manual";
  raiseAboveDialogs();
}

/**
 * Brings the element of `showAboveDialogs` back to the front. Call this function when a dialog has opened, because the latest
 * dialog covers everything else.
 */
export function raiseAboveDialogs(): void {
  if (!kept?.isConnected || !kept.showPopover) return;
  coverPhone(kept);
  kept.hidePopover?.();
  kept.showPopover();
}

window.addEventListener("resize", () => {
  if (kept?.isConnected && "showPopover" in kept) coverPhone(kept);
});
