import type { Unsubscribe } from "@/native/createSignal";

/** In pixels. On lower screens a panel leaves nothing of the messages. */
const MIN_HEIGHT = 480;
/** A browser's own bars are lower. */
const MIN_KEYBOARD_HEIGHT = 120;

/** Calls the listener when the phone's keyboard has opened and covers the panels, or leaves no room for them. */
export function onKeyboardOverlap(listener: () => void): Unsubscribe {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  // Two fingers that enlarge the page make the part that shows smaller, too.
  const heightNow = () => viewport.height * viewport.scale;
  let before = heightNow();
  const look = () => {
    const height = heightNow();
    const isCovered = document.documentElement.clientHeight - height > MIN_KEYBOARD_HEIGHT;
    if (height < before - 1 && (height < MIN_HEIGHT || isCovered)) listener();
    before = height;
  };
  viewport.addEventListener("resize", look);
  return () => viewport.removeEventListener("resize", look);
}
