import { createContext, type RefCallback, use, useCallback, useState } from "react";

/**
 * Which pictures load: all, those less than a screen away from the visible area, or only visible ones. The others wait until the
 * adviser scrolls to them.
 */
export const LoadedPictures = createContext<"all" | "near" | "visible">("near");

/** Older browsers can't look ahead in strips that scroll horizontally. There, all pictures of an open page load at once. */
const canLookAhead = "IntersectionObserver" in window && "scrollMargin" in IntersectionObserver.prototype;

/** Returns whether the element with the ref `observe` is or has been near the visible area. */
export function useIsNear(): { isNear: boolean; observe: RefCallback<Element> } {
  const loaded = use(LoadedPictures);
  const [isNear, setIsNear] = useState(false);
  // Stored, because `loaded` becomes "visible" when another page opens, and the pictures must stay.
  if (!isNear && (loaded === "all" || (loaded === "near" && !canLookAhead))) setIsNear(true);
  const observe = useCallback(
    (element: Element) => {
      const update = (entries: IntersectionObserverEntry[]) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) setIsNear(true);
      };
      // Excludes the edge of the screen, which the pictures of the next page touch.
      const observers = [new IntersectionObserver(update, { rootMargin: "-1px" })];
      if (loaded === "near") {
        const root = scrollAreaOf(element);
        // The vertical scroll margin is 0, because browsers would add it to the root margin.
        observers.push(new IntersectionObserver(update, { root, rootMargin: "100%", scrollMargin: "0px 100%" }));
      }
      for (const observer of observers) observer.observe(element);
      return () => {
        for (const observer of observers) observer.disconnect();
      };
    },
    [loaded],
  );
  return { isNear, observe };
}

/**
 * Returns the area that scrolls the element vertically. As the observer's `root`, it lets the margins reach beyond the edge
 * of the screen.
 */
function scrollAreaOf({ parentElement }: Element): Element | null {
  if (!parentElement || /auto|scroll/.test(getComputedStyle(parentElement).overflowY)) return parentElement;
  return scrollAreaOf(parentElement);
}
