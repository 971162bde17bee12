import { type RefObject, useLayoutEffect } from "react";

/**
 * An iPhone lays its keyboard over the page, and moves the page up until the field shows. Here what lies below the
 * keyboard becomes the element's padding instead, so that all of it can be seen. Elsewhere the page gets lower by itself.
 * One that is longer than the screen is left alone: it can be scrolled to the field.
 */
export function useAboveKeyboard(element: RefObject<HTMLElement | null>): void {
  useLayoutEffect(() => {
    const viewport = window.visualViewport;
    if (!viewport) return undefined;
    const fit = () => {
      const area = element.current!;
      const { scrollHeight, clientHeight } = document.documentElement;
      const isTyping = scrollHeight <= clientHeight && area.contains(document.activeElement);
      // Two fingers that enlarge the page make the part that shows smaller, too.
      const covered = area.getBoundingClientRect().bottom - viewport.height * viewport.scale;
      const isCovered = isTyping && covered > 1;
      area.style.paddingBottom = isCovered ? `${covered}px` : "";
      if (isCovered && viewport.scale === 1) window.scrollTo(0, 0);
    };
    viewport.addEventListener("resize", fit);
    return () => viewport.removeEventListener("resize", fit);
  }, [element]);
}
