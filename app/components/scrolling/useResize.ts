import { useEffectEvent, useLayoutEffect } from "react";

/** Calls back with the element's first size, and whenever that changes. */
export function useResize(elementOf: () => Element, onResize: () => void): void {
  const find = useEffectEvent(elementOf);
  const tell = useEffectEvent(onResize);
  // An effect that isn't of the layout would end a moment after the element has gone, and hear of that.
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => tell());
    observer.observe(find());
    return () => observer.disconnect();
  }, []);
}
