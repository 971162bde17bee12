import { type RefObject, useEffect, useEffectEvent } from "react";
import { readPageMessage, type PageToAppMessage, type ToPage } from "./messages";

/** A frame without an origin can only be addressed with "*". */
const receiverAt = (origin: string) => (origin === "null" ? "*" : origin);

/** Exchanges messages with the page in a frame. Returns a function that sends one. */
export function usePageMessages(
  frame: RefObject<HTMLIFrameElement | null>,
  origin: string,
  onMessage: (message: PageToAppMessage) => void,
) {
  /** Checks the source and the origin, because other windows can also send messages, and the frame may have moved to another page. */
  const receive = useEffectEvent((event: MessageEvent) => {
    if (!event.source || event.source !== frame.current?.contentWindow || event.origin !== origin) return;
    const message = readPageMessage(event.data);
    if (message) onMessage(message);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener("message", listener);
    return () => window.removeEventListener("message", listener);
  }, []);

  return (message: ToPage) =>
    frame.current?.contentWindow?.postMessage(typeof message === "string" ? message : JSON.stringify(message), receiverAt(origin));
}
