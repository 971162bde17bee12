import { useEffect, useRef, type RefObject } from "react";
import { isTappingApp, notifyIframeTap } from "@/native/accidentalTaps";
import { blurIframe } from "@/native/iframeFocus";
import { hasUserActivation, releaseUserActivation, reserveUserActivation, consumeUserActivation } from "@/native/userActivation";
import type { AppToPageMessage, PageToAppMessage } from "./messages";
import { isCovered, opensSomething } from "./openFromPage";

/**
 * The type of a page's reply, by the event that requests it. The app sends these events after a press on one of its own
 * buttons.
 */
const replyTypes: Readonly<Record<string, string>> = { getShareData: "getShare" };

/**
 * Decides whether a page may open something. This needs a new tap in the page each time, because a page that kept opening
 * things would never let the adviser leave. A foreign page could take the focus, so that taps on the app around it would
 * count as taps in the page. Therefore such taps are made unusable for the page.
 */
export function useOpenPermission(frame: RefObject<HTMLIFrameElement | null>, isForeign: boolean) {
  const requestedType = useRef<string>(undefined);
  useEffect(() => (isForeign ? consumeOtherTaps(frame.current) : undefined), [frame, isForeign]);
  return {
    expectReply({ event }: AppToPageMessage): void {
      requestedType.current = replyTypes[event] ?? requestedType.current;
    },
    isTouched: (): boolean => isTouched(frame.current),
    allows(message: PageToAppMessage): boolean {
      if (!opensSomething(message)) return true;
      if (isCovered(frame.current)) return false;
      if (message.type !== requestedType.current) {
        if (!isTouched(frame.current)) return false;
        notifyIframeTap();
      }
      requestedType.current = undefined;
      blurIframe();
      // Delayed, because the code that handles the message may need the user activation.
      if (isForeign) queueMicrotask(consumeUserActivation);
      return true;
    },
  };
}

/** A tap on the app also gives the page a user activation, but takes the focus from it. Therefore the focus is checked, too. */
const isTouched = (frame: Element | null): boolean => document.activeElement === frame && hasUserActivation() && !isTappingApp();

/**
 * Prevents a page from using taps that weren't meant for it: the one that opened the page, one that closes something above
 * it, and taps on the app around it. Returns a function that ends this.
 */
function consumeOtherTaps(frame: Element | null): () => void {
  consumeUserActivation();
  const screen = frame?.closest("[data-screen]");
  const observer = new MutationObserver((changes) => {
    if (isCovered(frame)) return releaseUserActivation();
    // If only a sheet within the screen has closed, the tap is reserved for the app, because the chosen action may still need it.
    if (changes.some(({ target }) => target === screen)) consumeUserActivation();
    else reserveUserActivation();
  });
  if (screen) observer.observe(screen, { attributeFilter: ["inert"], subtree: true });
  // Taps in the page itself don't reach this listener.
  const keepAppTap = () => isCovered(frame) || reserveUserActivation();
  window.addEventListener("pointerup", keepAppTap, true);
  return () => {
    observer.disconnect();
    window.removeEventListener("pointerup", keepAppTap, true);
    releaseUserActivation();
  };
}
