import { useEffectEvent, useLayoutEffect } from "react";

/** Calls `onResize` at first and whenever the element's size changes. */
export function useResize(getElement: () => Element, onResize: () => void): void {
  const find = useEffectEvent(getElement);
  const notify = useEffectEvent(onResize);
  // A layout effect, because `useEffect` cleans up only after the element has been removed, which the observer would report as a resize.
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => notify());
    observer.observe(find());
    return () => observer.disconnect();
  }, []);
}
