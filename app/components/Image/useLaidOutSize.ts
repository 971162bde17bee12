import { useLayoutEffect, useState, type RefObject } from "react";

interface Size {
  width: number;
  height: number;
}

/** Returns the size of an element in the layout, in whole px, or undefined until it has one. */
export function useLaidOutSize(box: RefObject<HTMLElement | null>): Size | undefined {
  const [size, setSize] = useState<Size>();
  useLayoutEffect(() => {
    const element = box.current;
    if (!element) return undefined;
    const measure = () => {
      const { offsetWidth: width, offsetHeight: height } = element;
      // An element on a hidden page has no size. The last one is kept, because `Image` shows nothing without a size.
      if (width && height) setSize((old) => (old?.width === width && old.height === height ? old : { width, height }));
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [box]);
  return size;
}
