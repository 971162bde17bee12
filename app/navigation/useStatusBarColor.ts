import { useEffect } from "react";

const browserBar = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
const usualColor = browserBar?.content ?? "";

/** Colours the browser's own bar and the strips beside a notch like the screen in front. */
export function useStatusBarColor(color = usualColor): void {
  useEffect(() => {
    document.body.style.backgroundColor = color;
    if (browserBar) browserBar.content = color;
  }, [color]);
}
