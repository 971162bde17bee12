import type { Unsubscribe } from "@/native/createSignal";

/** In pixels. If less is visible, a panel leaves no room for the messages. */
const MIN_HEIGHT = 480;
/** In pixels. The browser's own bars are lower than that. */
const MIN_KEYBOARD_HEIGHT = 120;

/** Calls the listener when the phone's keyboard has opened and covers the panels, or leaves no room for them. */
export function onKeyboardOverlap(listener: () => void): Unsubscribe {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  // Zooming in also reduces the viewport's height, which the scale corrects.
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
