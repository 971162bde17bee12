import { type RefObject, useEffect, useEffectEvent } from "react";
import { readPageMessage, type PageToAppMessage, type ToPage } from "./messages";

/** A frame without an origin can't be named as a receiver. */
const receiverAt = (origin: string) => (origin === "null" ? "*" : origin);

/** The line to the page in a frame. Answers how to post into it; `onMessage` gets what the page says. */
export function usePageMessages(
  frame: RefObject<HTMLIFrameElement | null>,
  origin: string,
  onMessage: (message: PageToAppMessage) => void,
) {
  /** Other frames and windows can send messages here, too, and another page may have taken this one's place. */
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
