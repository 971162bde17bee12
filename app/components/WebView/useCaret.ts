import { type RefObject, useRef } from "react";

/**
 * Follows where somebody types in the page, which may be higher than the phone: browsers don't keep that place in view
 * from within a frame. `mark` lies over it, and the screen's body finds it there when the keyboard opens.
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
