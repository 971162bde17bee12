/*
 * Measures a frame and its content, and sets the content's CSS scale from the ratio of their
 * heights, again whenever either changes size.
 */
import { useLayoutEffect, useRef, type ReactNode } from "react";
import styles from "./Fitted.module.css";

/** Fills the available height. Content that is higher is scaled down to fit. */
export function Fitted({ children }: { children: ReactNode }) {
  const place = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);

  // A layout effect runs before the browser paints, so content that is too high isn't seen at full
  // size first.
  useLayoutEffect(() => {
    const fit = () => {
      // CSS `scale` doesn't affect layout, so `offsetHeight` stays the unscaled height and
      // repeated calls give the same result.
      const scale = Math.min(1, place.current!.clientHeight / content.current!.offsetHeight);
      content.current!.style.scale = String(scale);
    };
    fit();
    const observer = new ResizeObserver(fit);
    observer.observe(place.current!);
    observer.observe(content.current!);
    return () => observer.disconnect();
  }, []);

  return (
    <div ref={place} className={styles.place}>
      <div ref={content}>{children}</div>
    </div>
  );
}
