import type { PointerEvent as Press } from "react";

/** How far from the middle of what it holds a finger may be lifted, in layout units. */
const REACH = 30;

/**
 * Tells once the finger has gone that went down with this event, wherever that happens, and whether it was lifted where
 * it went down.
 */
export function listenForRelease({ pointerId, currentTarget }: Press, onRelease: (event: PointerEvent, isThere: boolean) => void): void {
  const { left, top, width, height } = currentTarget.getBoundingClientRect();
  const isNear = ({ clientX, clientY }: PointerEvent) =>
    Math.abs(clientX - left - width / 2) <= Math.max(REACH, width / 2) &&
    Math.abs(clientY - top - height / 2) <= Math.max(REACH, height / 2);

  const listening = new AbortController();
  const end = (event: PointerEvent) => {
    if (event.pointerId !== pointerId) return;
    listening.abort();
    onRelease(event, event.type === "pointerup" && isNear(event));
  };
  for (const type of ["pointerup", "pointercancel"] as const) window.addEventListener(type, end, { signal: listening.signal });
}
