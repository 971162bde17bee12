/** The longest time and distance between the two taps of a double tap. */
const QUICK_MS = 500;
const SAME_PLACE_PX = 24;
/** The same time after a tap that has removed a button. Shorter, because people empty a list by tapping in one place again and again. */
const QUICK_AFTER_REMOVAL_MS = 400;
/** If a press follows the finger's leaving, it does within so long, however busy the phone is. */
const PRESS_MS = 1000;

interface Tap {
  at: number;
  /** Missing where a page within the app was tapped: it keeps that to itself. */
  place?: { x: number; y: number };
}

let last: Tap = { at: -Infinity };
/** The last tap that has pressed something, instead of scrolling or going astray. */
let lastPress: { at: number; button?: Element | null } = { at: -Infinity };
let layerChangedAt = -Infinity;
/** The present tap was meant for what lay there before. */
let isAstray = false;
/** The present tap was meant for a button that has been removed, and whose place the next one has taken. */
let isOnNextButton = false;
let isInApp = false;
let leaving: ReturnType<typeof setTimeout> | undefined;

/** Something that lies over the screens or a row has come or gone, or another screen has opened: whatever is under the finger now isn't what was there before. */
export function notifyLayerChange(): void {
  layerChangedAt = performance.now();
}

/** A page within the app was tapped, and is about to open something. */
export function notifyIframeTap(): void {
  last = { at: performance.now() };
  isAstray = false;
  isOnNextButton = false;
}

/** Whether a finger is on the app itself, and not on a page within it, or has just left it and is about to press something. */
export const isTappingApp = (): boolean => isInApp;

/**
 * The second of two quick taps in one place is meant for what the first has pressed. If that has been removed, or a
 * dialog or a sheet has opened or closed between the two, the second would press something that nobody has looked at
 * yet. Such a press is dropped.
 */
export function ignoreAccidentalTaps(): void {
  const noteTap = ({ clientX: x, clientY: y }: PointerEvent) => {
    const at = performance.now();
    const isSamePlace = !last.place || Math.hypot(x - last.place.x, y - last.place.y) < SAME_PLACE_PX;
    // A third one goes astray with the second.
    isAstray = at - last.at < QUICK_MS && isSamePlace && (isAstray || layerChangedAt >= last.at);
    isOnNextButton = at - lastPress.at < QUICK_AFTER_REMOVAL_MS && isSamePlace && lastPress.button?.isConnected === false;
    last = { at, place: { x, y } };
    isInApp = true;
    clearTimeout(leaving);
  };
  const noteEnd = () => {
    leaving = setTimeout(() => (isInApp = false), PRESS_MS);
  };
  const dropPress = (event: MouseEvent) => {
    isInApp = false;
    // Keys press without a place.
    if (event.detail === 0) return;
    if (isAstray || isOnNextButton) {
      event.preventDefault();
      event.stopImmediatePropagation();
      return;
    }
    const button = event.target instanceof Element ? event.target.closest("button, a, [role]") : null;
    lastPress = { at: last.at, button };
  };
  window.addEventListener("pointerdown", noteTap, true);
  window.addEventListener("pointerup", noteEnd, true);
  window.addEventListener("pointercancel", () => (isInApp = false), true);
  window.addEventListener("click", dropPress, true);
}
