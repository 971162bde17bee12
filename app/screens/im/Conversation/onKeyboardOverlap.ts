/** In pixels. On lower screens a panel leaves nothing of the messages. */
const MIN_HEIGHT = 480;
/** A browser's own bars are lower. */
const MIN_KEYBOARD_HEIGHT = 120;

/** Calls when the phone's keyboard has come up and lies over the panels, or leaves no room for them. Answers how to stop. */
export function onKeyboardOverlap(tell: () => void): () => void {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  // Two fingers that enlarge the page make the part that shows smaller, too.
  const heightNow = () => viewport.height * viewport.scale;
  let before = heightNow();
  const look = () => {
    const height = heightNow();
    const isCovered = document.documentElement.clientHeight - height > MIN_KEYBOARD_HEIGHT;
    if (height < before - 1 && (height < MIN_HEIGHT || isCovered)) tell();
    before = height;
  };
  viewport.addEventListener("resize", look);
  return () => viewport.removeEventListener("resize", look);
}
