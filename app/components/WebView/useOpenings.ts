import { useRef, type RefObject } from "react";
import { tappedInPage } from "@/native/quickTaps";
import type { AppToPageMessage, PageToAppMessage } from "./messages";
import { isOutOfReach, opensSomething } from "./openFromPage";

/** What a page answers when a button of the app's has asked it for something. */
const answers: Readonly<Record<string, string>> = { getShareData: "getShare" };

/**
 * Decides what a page may open. It takes a touch in the page itself, and a new one each time: a page that goes on
 * asking would never let the adviser back.
 */
export function useOpenings(frame: RefObject<HTMLIFrameElement | null>) {
  const awaited = useRef<string>(undefined);
  return {
    ask({ event }: AppToPageMessage): void {
      awaited.current = answers[event] ?? awaited.current;
    },
    allows(message: PageToAppMessage): boolean {
      if (!opensSomething(message)) return true;
      if (isOutOfReach(frame.current)) return false;
      if (message.type !== awaited.current) {
        if (!isTouched(frame.current)) return false;
        tappedInPage();
      }
      awaited.current = undefined;
      frame.current?.blur();
      return true;
    },
  };
}

/** A tap on the app's own buttons counts as an activation of the page beneath them, too, but takes the focus from it. */
function isTouched(frame: Element | null): boolean {
  const { userActivation } = navigator as Partial<Navigator>;
  return document.activeElement === frame && userActivation?.isActive !== false;
}
