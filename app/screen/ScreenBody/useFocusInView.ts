import { useEffect, useEffectEvent, useRef } from "react";
import { display } from "@/native/display";

/**
 * Keeps the text field that has the focus in view, with the space below it that it asks for, while the keyboard
 * takes height from the area.
 */
export function useFocusInView(heightAround: number) {
  const ref = useRef<HTMLDivElement>(null);

  const show = useEffectEvent((area: HTMLElement) => {
    // The frame's height doesn't count the keyboard. Half a pixel may get lost on the way.
    const isLowered = area.clientHeight < display.height - heightAround - 1;
    area.toggleAttribute("data-lowered", isLowered);
    const focused = document.activeElement;
    if (isLowered && focused && focused !== area && area.contains(focused)) placeOfTyping(focused).scrollIntoView({ block: "nearest" });
  });

  useEffect(() => {
    const area = ref.current!;
    const showFocused = () => show(area);
    // The first report brings the height: to read it here would lay the page out once more.
    const observer = new ResizeObserver(showFocused);
    observer.observe(area);
    area.addEventListener("focusin", showFocused);
    return () => {
      observer.disconnect();
      area.removeEventListener("focusin", showFocused);
    };
  }, []);
  return ref;
}

/** A page within the screen is one element here, whatever is typed into. It marks the place itself. */
const placeOfTyping = (focused: Element) => focused.parentElement?.querySelector("iframe + [data-caret]") ?? focused;
