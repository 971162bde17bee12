import { useLayoutEffect, type RefObject } from "react";

/** Keeps a text area as high as its text, so that nothing typed is scrolled out of sight. */
export function useContentHeight(field: RefObject<HTMLElement | null>, text: string, isOn: boolean): void {
  useLayoutEffect(() => {
    const element = field.current;
    if (!element || !isOn) return;
    element.style.height = "auto";
    element.style.height = `${element.scrollHeight}px`;
  }, [field, text, isOn]);
}
