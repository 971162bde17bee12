import type { PointerEvent as Press } from "react";

/**
 * A finger counts as lifted on an element if it is at most this far from the element's centre, in px. On larger
 * elements, the whole element counts.
 */
const RELEASE_TOLERANCE = 30;

/**
 * Calls `onRelease` when the touch that started with this event ends, anywhere on the page. `isOnElement` is true if the
 * finger was lifted on the element.
 */
export function listenForRelease(
  { pointerId, currentTarget }: Press,
  onRelease: (event: PointerEvent, isOnElement: boolean) => void,
): void {
  const { left, top, width, height } = currentTarget.getBoundingClientRect();
  const isNear = ({ clientX, clientY }: PointerEvent) =>
    Math.abs(clientX - left - width / 2) <= Math.max(RELEASE_TOLERANCE, width / 2) &&
    Math.abs(clientY - top - height / 2) <= Math.max(RELEASE_TOLERANCE, height / 2);

  const listening = new AbortController();
  const end = (event: PointerEvent) => {
    if (event.pointerId !== pointerId) return;
    listening.abort();
    onRelease(event, event.type === "pointerup" && isNear(event));
  };
  for (const type of ["pointerup", "pointercancel"] as const) window.addEventListener(type, end, { signal: listening.signal });
}
