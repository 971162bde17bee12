import { useRef } from "react";

/** In milliseconds: long enough that two quick taps don't open or save twice, short enough for tapping again on purpose. */
export const TWO_QUICK_TAPS = 400;

/** The first press of a burst counts. Answers whether the present one does. */
export function usePressGate(interval: number): () => boolean {
  const last = useRef(-Infinity);
  return () => {
    const now = performance.now();
    if (now - last.current < interval) return false;
    last.current = now;
    return true;
  };
}
