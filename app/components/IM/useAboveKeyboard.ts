import { type RefObject, useEffectEvent, useLayoutEffect } from "react";
import { useResize } from "../scrolling/useResize";

/**
 * An iPhone lays its keyboard over the page, and moves the page up until the field shows. Here what lies below the
 * keyboard becomes the element's padding instead, so that all of it can be seen. Elsewhere the page gets lower by itself.
 * One that is longer than the screen is left alone: it can be scrolled to the field.
 */
export function useAboveKeyboard(element: RefObject<HTMLElement | null>): void {
  const onKeyboard = useEffectEvent(() => fit(element.current!));
  useLayoutEffect(() => {
    window.visualViewport?.addEventListener("resize", onKeyboard);
    return () => window.visualViewport?.removeEventListener("resize", onKeyboard);
  }, []);
  // What lies below the element may close while the keyboard is up.
  useResize(
    () => element.current!,
    () => fit(element.current!),
  );
}

function fit(area: HTMLElement): void {
  if (!window.visualViewport) return;
  const { height, scale } = window.visualViewport;
  const { scrollHeight, clientHeight } = document.documentElement;
  const isTyping = scrollHeight <= clientHeight && area.contains(document.activeElement);
  // Two fingers that enlarge the page make the part that shows smaller, too.
  const covered = area.getBoundingClientRect().bottom - height * scale;
  const isCovered = isTyping && covered > 1;
  area.style.paddingBottom = isCovered ? `${covered}px` : "";
  if (isCovered && scale === 1) window.scrollTo(0, 0);
}
