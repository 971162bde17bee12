import { useRef } from "react";

/** In milliseconds. Long enough that two quick taps don't open or save twice, short enough for tapping again on purpose. */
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
