/** The longest time and distance between the two taps of a double tap. */
const QUICK_MS = 500;
const SAME_PLACE_PX = 24;
/**
 * The longest time between a tap that removes a button and a second tap that is ignored. Shorter than `QUICK_MS`, because
 * people empty a list by tapping one place again and again.
 */
const QUICK_AFTER_REMOVAL_MS = 400;
/** The longest time between the end of a touch and its `click` event, even on a busy phone. */
const MAX_CLICK_DELAY_MS = 1000;

interface Tap {
  at: number;
  /** Missing after a tap in an iframe, which doesn't report the position. */
  place?: { x: number; y: number };
}

let last: Tap = { at: -Infinity };
/** The last tap that caused a click and wasn't ignored. */
let lastPress: { at: number; button?: Element | null } = { at: -Infinity };
let layerChangedAt = -Infinity;
/** Whether the current tap was meant for what was there before a layer opened or closed. */
let isForPreviousLayer = false;
/** Whether the current tap was meant for a button that has been removed, so that the next button is now in its place. */
let isForRemovedButton = false;
let isFingerOnApp = false;
let leaving: ReturnType<typeof setTimeout> | undefined;

/** Call it when something else comes under the finger: a dialog, a sheet or a row appears or disappears, or another screen opens. */
export function notifyLayerChange(): void {
  layerChangedAt = performance.now();
}

/** Call it when a tap in an iframe is about to open something. */
export function notifyIframeTap(): void {
  last = { at: performance.now() };
  isForPreviousLayer = false;
  isForRemovedButton = false;
}

/**
 * Returns whether a finger touches the app itself, not an iframe. Stays true for a moment afterwards, because the touch may
 * still cause a click.
 */
export const isTappingApp = (): boolean => isFingerOnApp;

/**
 * Ignores the second of two quick taps in one place if the first has removed its button, or if a dialog or a sheet has opened
 * or closed in between. The second tap would press something that nobody has looked at yet.
 */
export function ignoreAccidentalTaps(): void {
  const recordTap = ({ clientX: x, clientY: y }: PointerEvent) => {
    const at = performance.now();
    const isSamePlace = !last.place || Math.hypot(x - last.place.x, y - last.place.y) < SAME_PLACE_PX;
    // A third quick tap is ignored together with the second.
    isForPreviousLayer = at - last.at < QUICK_MS && isSamePlace && (isForPreviousLayer || layerChangedAt >= last.at);
    isForRemovedButton = at - lastPress.at < QUICK_AFTER_REMOVAL_MS && isSamePlace && lastPress.button?.isConnected === false;
    last = { at, place: { x, y } };
    isFingerOnApp = true;
    clearTimeout(leaving);
  };
  const recordTouchEnd = () => {
    leaving = setTimeout(() => (isFingerOnApp = false), MAX_CLICK_DELAY_MS);
  };
  const ignorePress = (event: MouseEvent) => {
    isFingerOnApp = false;
    // Clicks from the keyboard are never ignored.
    if (event.detail === 0) return;
    if (isForPreviousLayer || isForRemovedButton) {
      event.preventDefault();
      event.stopImmediatePropagation();
      return;
    }
    const button = event.target instanceof Element ? event.target.closest("button, a, [role]") : null;
    lastPress = { at: last.at, button };
  };
  window.addEventListener("pointerdown", recordTap, true);
  window.addEventListener("pointerup", recordTouchEnd, true);
  window.addEventListener("pointercancel", () => (isFingerOnApp = false), true);
  window.addEventListener("click", ignorePress, true);
}
