import { notifyLayerChange } from "@/native/accidentalTaps";
import { blurCoveredIframe } from "@/native/iframeFocus";

/** A dialog, a sheet or a picker: lies over a screen, as its neighbour in the screen's layer. */
interface Overlay {
  element: HTMLElement;
  onBack: () => void;
}

/** The last one opened is in front. */
const open: Overlay[] = [];

/**
 * Keeps what lies beneath the element out of reach, also for keys and the screen reader, and hands it the
 * back key. Answers how to end that; the focus then returns to where it was.
 */
export function openOverlay(element: HTMLElement, onBack: () => void): () => void {
  const overlay = { element, onBack };
  const endLayer = beginLayer();
  const layer = element.parentElement!;
  open.push(overlay);
  leaveFrontInReach(layer);
  return () => {
    open.splice(open.indexOf(overlay), 1);
    leaveFrontInReach(layer);
    endLayer();
  };
}

function leaveFrontInReach(layer: HTMLElement): void {
  const front = open.findLast(({ element }) => element.parentElement === layer)?.element;
  for (const child of layer.children) child.toggleAttribute("inert", front !== undefined && child !== front);
  blurCoveredIframe();
}

/** Something comes to lie over the screens. Answers how to end that: the focus returns, unless something else has it by then. */
export function beginLayer(): () => void {
  const before = document.activeElement;
  notifyLayerChange();
  return () => {
    notifyLayerChange();
    const now = document.activeElement;
    const isFree = !now || now === document.body || now.closest("[inert]") !== null;
    if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}

/** That of a screen which is covered itself doesn't count. */
const inFront = () => open.findLast(({ element }) => !element.closest("[inert]"));

export const isOverlaid = (): boolean => inFront() !== undefined;

/** Hands the back key to what lies over the screen in front. Answers false when nothing does. */
export function pressBackOnOverlay(): boolean {
  const front = inFront();
  front?.onBack();
  return front !== undefined;
}
