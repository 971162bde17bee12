import { useEffect, useRef, type RefObject } from "react";
import { isTappingApp, notifyIframeTap } from "@/native/accidentalTaps";
import { blurIframe } from "@/native/iframeFocus";
import { hasUserActivation, releaseUserActivation, reserveUserActivation, consumeUserActivation } from "@/native/userActivation";
import type { AppToPageMessage, PageToAppMessage } from "./messages";
import { isOutOfReach, opensSomething } from "./openFromPage";

/** What a page answers when a button of the app's has asked it for something. */
const answers: Readonly<Record<string, string>> = { getShareData: "getShare" };

/**
 * Decides what a page may open. It takes a touch in the page itself, and a new one each time: a page that goes on
 * asking would never let the adviser back. A foreign one may take the focus by itself for that, and use taps that were
 * meant for the app.
 */
export function useOpenPermission(frame: RefObject<HTMLIFrameElement | null>, isForeign: boolean) {
  const awaited = useRef<string>(undefined);
  useEffect(() => (isForeign ? keepTaps(frame.current) : undefined), [frame, isForeign]);
  return {
    ask({ event }: AppToPageMessage): void {
      awaited.current = answers[event] ?? awaited.current;
    },
    isTouched: (): boolean => isTouched(frame.current),
    allows(message: PageToAppMessage): boolean {
      if (!opensSomething(message)) return true;
      if (isOutOfReach(frame.current)) return false;
      if (message.type !== awaited.current) {
        if (!isTouched(frame.current)) return false;
        notifyIframeTap();
      }
      awaited.current = undefined;
      blurIframe();
      // Whoever opens it may need the tap for that.
      if (isForeign) queueMicrotask(consumeUserActivation);
      return true;
    },
  };
}

/** A tap on the app's own buttons counts as an activation of the page beneath them, too, but takes the focus from it. */
const isTouched = (frame: Element | null): boolean => document.activeElement === frame && hasUserActivation() && !isTappingApp();

/**
 * Keeps taps from the page that weren't meant for it: the one that has opened it, one that closes what lies over it, and any
 * on the app around it. Returns a function that ends this.
 */
function keepTaps(frame: Element | null): () => void {
  consumeUserActivation();
  const screen = frame?.closest("[data-screen]");
  const observer = new MutationObserver((changes) => {
    if (isOutOfReach(frame)) return releaseUserActivation();
    // A sheet closes before it does what was chosen there.
    if (changes.some(({ target }) => target === screen)) consumeUserActivation();
    else reserveUserActivation();
  });
  if (screen) observer.observe(screen, { attributeFilter: ["inert"], subtree: true });
  // Taps in the page itself don't reach this window.
  const keepAppTap = () => isOutOfReach(frame) || reserveUserActivation();
  window.addEventListener("pointerup", keepAppTap, true);
  return () => {
    observer.disconnect();
    window.removeEventListener("pointerup", keepAppTap, true);
    releaseUserActivation();
  };
}
