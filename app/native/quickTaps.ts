/** How long after a tap the next one may still be its twin, and how far from it a finger lands the second time. */
const QUICK_MS = 500;
const SAME_PLACE_PX = 24;
/** If a press follows the finger's leaving, it does within so long, however busy the phone is. */
const PRESS_MS = 1000;

interface Tap {
  at: number;
  /** Missing where a page within the app was tapped: it keeps that to itself. */
  place?: { x: number; y: number };
  control?: Element | null;
}

let last: Tap = { at: -Infinity };
let layerChangedAt = -Infinity;
/** The present tap was meant for what lay there before. */
let isAstray = false;
let isInApp = false;
let leaving: ReturnType<typeof setTimeout> | undefined;

/** Something that lies over the screens or a row has come or gone, or another screen has opened: whatever is under the finger now isn't what was there before. */
export function layerChanged(): void {
  layerChangedAt = performance.now();
}

/** A page within the app was tapped, and is about to open something. */
export function tappedInPage(): void {
  last = { at: performance.now() };
  isAstray = false;
}

/** Whether a finger is on the app itself, and not on a page within it, or has just left it and is about to press something. */
export const isTappingApp = (): boolean => isInApp;

/**
 * The second of two quick taps at one place was meant for what the first has met. If that was removed, or a dialog or
 * a sheet has come or gone between the two, it would press something that nobody has looked at yet: such a press
 * doesn't count.
 */
export function dropAstrayTaps(): void {
  const noteTap = ({ clientX: x, clientY: y, target }: PointerEvent) => {
    const at = performance.now();
    const isSamePlace = !last.place || Math.hypot(x - last.place.x, y - last.place.y) < SAME_PLACE_PX;
    // A removed button has made room for something else, such as the next row's button.
    const hasChanged = layerChangedAt >= last.at || last.control?.isConnected === false;
    // A third one goes astray with the second.
    isAstray = at - last.at < QUICK_MS && isSamePlace && (isAstray || hasChanged);
    last = { at, place: { x, y }, control: target instanceof Element ? target.closest("button, a, [role]") : null };
    isInApp = true;
    clearTimeout(leaving);
  };
  const noteEnd = () => {
    leaving = setTimeout(() => (isInApp = false), PRESS_MS);
  };
  const dropPress = (event: MouseEvent) => {
    isInApp = false;
    // Keys press without a place.
    if (!isAstray || event.detail === 0) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener("pointerdown", noteTap, true);
  window.addEventListener("pointerup", noteEnd, true);
  window.addEventListener("pointercancel", () => (isInApp = false), true);
  window.addEventListener("click", dropPress, true);
}
