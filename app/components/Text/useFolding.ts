import { useLayoutEffect, useRef, useState } from "react";

/**
 * For a text that shows only its first lines until the adviser wants the rest: give it the `ref`, and `data-lines`
 * while it `isFolded`. Where `isCut` is false nothing is hidden, so there is nothing to unfold.
 */
export function useFolding<Text extends HTMLElement>() {
  const ref = useRef<Text>(null);
  const [isFolded, setIsFolded] = useState(true);
  const [isCut, setIsCut] = useState(false);

  useLayoutEffect(() => {
    const { current: element } = ref;
    if (!element || !isFolded) return undefined;
    const measure = () => setIsCut(element.scrollHeight > element.clientHeight);
    // At once, or what stands below would make room for the button a frame later.
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [isFolded]);

  return { ref, isFolded, isCut, toggle: () => setIsFolded(!isFolded) };
}
