import { type RefObject, useEffectEvent, useLayoutEffect } from "react";
import { useResize } from "../scrolling/useResize";

/**
 * Keeps an element above the keyboard of an iPhone, which covers the page and moves it up until the field shows. The
 * covered part becomes the element's padding instead, so that the whole element stays visible. On other phones the page
 * itself shrinks. Pages longer than the screen aren't changed, because they can be scrolled to the field.
 */
export function useAboveKeyboard(element: RefObject<HTMLElement | null>): void {
  const onKeyboard = useEffectEvent(() => fit(element.current!));
  useLayoutEffect(() => {
    window.visualViewport?.addEventListener("resize", onKeyboard);
    return () => window.visualViewport?.removeEventListener("resize", onKeyboard);
  }, []);
  // The element also grows when a panel below it closes while the keyboard is open.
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
  if (isCovered && scale === 1) window.scrollTo(0, 0);
}
