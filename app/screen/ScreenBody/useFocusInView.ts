import { useCallback } from "react";

/** Keeps the text field that has the focus in view when the keyboard takes height from the area. */
export function useFocusInView() {
  return useCallback((area: HTMLElement | null) => {
    if (!area) return undefined;
    // The observer's first report brings the height: to read it here would lay the page out once more.
    let height = 0;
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
