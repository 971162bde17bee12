import { useLayoutEffect, useRef, useState } from "react";

/**
 * Measures the height of an element. Returns `assumed` until the element is visible, because screens can be rendered while
 * they are hidden.
 */
export function useHeadHeight(assumed: number) {
  const head = useRef<HTMLDivElement>(null);
  const [height, setHeight] = useState(assumed);
  useLayoutEffect(() => {
    const { current: element } = head;
    if (!element) return undefined;
    const measure = () => element.offsetWidth > 0 && setHeight(element.offsetHeight);
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return [head, height] as const;
}
