import { useEffect, useEffectEvent, useRef } from "react";
import { display } from "@/native/display";

/** Keeps the focused text field in view, with its `scroll-margin`, while the keyboard covers a part of the area. */
export function useFocusInView(heightAround: number) {
  const ref = useRef<HTMLDivElement>(null);

  const show = useEffectEvent((area: HTMLElement) => {
    // `display.height` includes the part under the keyboard. The 1 allows for rounding.
    const isLowered = area.clientHeight < display.height - heightAround - 1;
    area.toggleAttribute("data-lowered", isLowered);
    const focused = document.activeElement;
    if (isLowered && focused && focused !== area && area.contains(focused)) caretElement(focused).scrollIntoView({ block: "nearest" });
  });

  useEffect(() => {
    const area = ref.current!;
    const showFocused = () => show(area);
    // The observer calls `showFocused` immediately. Another call here would only cause an unnecessary layout.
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

/**
 * Returns the element to scroll to. For a field within an iframe, `focused` is the whole iframe. A separate element then
 * marks the place of the text cursor.
 */
const caretElement = (focused: Element) => focused.parentElement?.querySelector("iframe + [data-caret]") ?? focused;
