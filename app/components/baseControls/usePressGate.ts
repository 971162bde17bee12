import { useRef } from "react";

/** Time in milliseconds after a press during which another press counts as accidental. */
export const DOUBLE_TAP_MS = 400;

/** Returns a function to call for every press. It returns false for presses within `interval` after an accepted one. */
export function usePressGate(interval: number): () => boolean {
  const last = useRef(-Infinity);
  return () => {
    const now = performance.now();
    if (now - last.current < interval) return false;
    last.current = now;
    return true;
  };
}
