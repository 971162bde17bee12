/*
 * Watches an element and calls `onSeen` each time it comes into view. The observer lasts as long
 * as the component, yet calls the latest `onSeen`.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import styles from "./sections.module.css";

/** Tells whenever the last rows are coming into view. */
export function LoadMoreTrigger({ onSeen }: { onSeen: () => void }) {
  const mark = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onSeen);
  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && tell());
    observer.observe(mark.current!);
    return () => observer.disconnect();
  }, []);
  return <div ref={mark} className={styles.nearEnd} />;
}
