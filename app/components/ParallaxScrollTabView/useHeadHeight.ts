import { useLayoutEffect, useRef, useState } from "react";

/** The height of an element, and an assumed one until it is laid out: a screen may be built out of sight. */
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
