import { type RefObject, useRef } from "react";

/**
 * Keeps the caret of an editable page in view, which browsers don't do for a caret within a frame. The element with the ref
 * `mark` is placed over the caret. When the keyboard opens, the screen scrolls to this element.
 */
export function useCaret(frame: RefObject<HTMLIFrameElement | null>) {
  const mark = useRef<HTMLElement>(null);
  return {
    mark,
    move({ top, bottom }: Record<string, unknown>): void {
      if (!mark.current) return;
      Object.assign(mark.current.style, { top: `${Number(top)}px`, height: `${Number(bottom) - Number(top)}px` });
      mark.current.dataset.caret = "";
      if (document.activeElement === frame.current) mark.current.scrollIntoView({ block: "nearest" });
    },
  };
}
