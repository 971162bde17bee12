import { useLayoutEffect, useState, type RefObject } from "react";

interface Size {
  width: number;
  height: number;
}

/** The size that an element takes in the layout, in whole units; undefined while it takes none. */
export function useLaidOutSize(box: RefObject<HTMLElement | null>): Size | undefined {
  const [size, setSize] = useState<Size>();
  useLayoutEffect(() => {
    const element = box.current;
    if (!element) return undefined;
    const measure = () => {
      const { offsetWidth: width, offsetHeight: height } = element;
      // A hidden page keeps the picture that it had.
      if (width && height) setSize((old) => (old?.width === width && old.height === height ? old : { width, height }));
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [box]);
  return size;
}
