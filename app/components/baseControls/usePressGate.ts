import { useRef } from "react";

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
