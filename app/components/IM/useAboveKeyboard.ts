import { type RefObject, useEffectEvent, useLayoutEffect } from "react";
import { useResize } from "../scrolling/useResize";

/**
 * Keeps the whole element visible while the keyboard of an iPhone is open. There, the keyboard covers the lower part of
 * the page, so the element gets a padding of the covered height. On other phones, the page itself shrinks. Pages longer
 * than the screen aren't changed, because they can be scrolled.
 */
export function useAboveKeyboard(element: RefObject<HTMLElement | null>): void {
  const onKeyboard = useEffectEvent(() => fit(element.current!));
  useLayoutEffect(() => {
    window.visualViewport?.addEventListener("resize", onKeyboard);
    return () => window.visualViewport?.removeEventListener("resize", onKeyboard);
  }, []);
  // If a panel below the element closes while the keyboard is open, the element grows, and the keyboard covers more of it.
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
  // Zooming in also reduces the visible height, so it is multiplied by `scale`.
  const covered = area.getBoundingClientRect().bottom - height * scale;
  const isCovered = isTyping && covered > 1;
  area.style.paddingBottom = isCovered ? `${covered}px` : "";
  // Undoes the scroll by which iPhones show a covered field. With the padding, the field isn't covered any more.
  if (isCovered && scale === 1) window.scrollTo(0, 0);
}
