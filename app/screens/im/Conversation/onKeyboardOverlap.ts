import type { Unsubscribe } from "@/native/createSignal";

/** The visible height that a panel and the messages need together, in pixels. */
const MIN_HEIGHT = 480;
/** The smallest height that counts as a keyboard, in pixels. The browser's own bars are lower. */
const MIN_KEYBOARD_HEIGHT = 120;

/** Calls the listener when the phone's keyboard has opened and covers the panels, or leaves no room for them. */
export function onKeyboardOverlap(listener: () => void): Unsubscribe {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  // Multiplied by the scale, because zooming in also reduces the viewport's height.
  const heightNow = () => viewport.height * viewport.scale;
  let before = heightNow();
  const onResize = () => {
    const height = heightNow();
    const isCovered = document.documentElement.clientHeight - height > MIN_KEYBOARD_HEIGHT;
    if (height < before - 1 && (height < MIN_HEIGHT || isCovered)) listener();
    before = height;
  };
  viewport.addEventListener("resize", onResize);
  return () => viewport.removeEventListener("resize", onResize);
}
