import { useLayoutEffect, useRef, useState } from "react";

/**
 * Folds a text to its first lines until the adviser unfolds it. Give the text's element the `ref`, and `data-lines` while
 * `isFolded`. If `isCut` is false, the whole text is visible, and no button is needed.
 */
export function useFolding<Text extends HTMLElement>() {
  const ref = useRef<Text>(null);
  const [isFolded, setIsFolded] = useState(true);
  const [isCut, setIsCut] = useState(false);

  useLayoutEffect(() => {
    const { current: element } = ref;
    if (!element || !isFolded) return undefined;
    const measure = () => setIsCut(element.scrollHeight > element.clientHeight);
    // Measured immediately. Otherwise the button would appear a frame later and move the content below.
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [isFolded]);

  return { ref, isFolded, isCut, toggle: () => setIsFolded(!isFolded) };
}
