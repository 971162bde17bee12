import { notifyLayerChange } from "@/native/accidentalTaps";
import { blurCoveredIframe } from "@/native/iframeFocus";

/** A dialog, sheet or picker that covers a screen. It is rendered in the screen's layer, beside the content. */
interface Overlay {
  element: HTMLElement;
  onBack: () => void;
}

/** In the order of opening, so the last one is in front. */
const open: Overlay[] = [];

/**
 * Makes everything else in the element's layer inert, and calls `onBack` when the back key is pressed. Returns a function
 * that ends this and restores the focus.
 */
export function openOverlay(element: HTMLElement, onBack: () => void): () => void {
  const overlay = { element, onBack };
  const uncoverScreens = coverScreens();
  const layer = element.parentElement!;
  open.push(overlay);
  updateInert(layer);
  return () => {
    open.splice(open.indexOf(overlay), 1);
    updateInert(layer);
    uncoverScreens();
  };
}

function updateInert(layer: HTMLElement): void {
  const front = open.findLast(({ element }) => element.parentElement === layer)?.element;
  for (const child of layer.children) child.toggleAttribute("inert", front !== undefined && child !== front);
  blurCoveredIframe();
}

/**
 * Call this when something covers the screens, and call the returned function when it closes. That function restores the focus,
 * unless another element has the focus by then.
 */
export function coverScreens(): () => void {
  const before = document.activeElement;
  notifyLayerChange();
  return () => {
    notifyLayerChange();
    const now = document.activeElement;
    const isFree = !now || now === document.body || now.closest("[inert]") !== null;
    if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}

/** Returns the front overlay. Those of covered screens don't count. */
const frontOverlay = () => open.findLast(({ element }) => !element.closest("[inert]"));

export const isOverlaid = (): boolean => frontOverlay() !== undefined;

/** Passes the back key to the front overlay. Returns false if there is none. */
export function pressBackOnOverlay(): boolean {
  const front = frontOverlay();
  front?.onBack();
  return front !== undefined;
}
