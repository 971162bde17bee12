import { useCallback } from "react";

/** Keeps the text field that has the focus in view when the keyboard takes height from the area. */
export function useFocusInView() {
  return useCallback((area: HTMLElement | null) => {
    if (!area) return undefined;
    let height = area.clientHeight;
    const observer = new ResizeObserver(() => {
      const isLower = area.clientHeight < height;
      height = area.clientHeight;
      const focused = document.activeElement;
      if (isLower && focused !== area && area.contains(focused)) focused?.scrollIntoView({ block: "nearest" });
    });
    observer.observe(area);
    return () => observer.disconnect();
  }, []);
}
