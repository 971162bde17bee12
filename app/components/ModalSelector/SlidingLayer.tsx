import { useEffect, useEffectEvent, useState, type CSSProperties, type ReactNode } from "react";
import styles from "./SlidingLayer.module.css";

const SLIDE_MS = 300;

interface Props {
  isOpen: boolean;
  /** How dark the page beneath becomes, from 0 to 1. */
  maskOpacity: number;
  place?: "bottom" | "top" | "center";
  /** How much higher than its place the content rests. */
  offset?: number;
  backgroundColor?: string;
  onTapBeside: () => void;
  /** The content has slid out. */
  onClosed?: () => void;
  children: ReactNode;
}

/** Darkens the screen and slides its content in from the bottom edge, and out again before it goes. */
export function SlidingLayer({
  isOpen,
  maskOpacity,
  place = "bottom",
  offset = 0,
  backgroundColor,
  onTapBeside,
  onClosed,
  children,
}: Props) {
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);

  const end = useEffectEvent(() => {
    setIsDrawn(false);
    onClosed?.();
  });
  useEffect(() => {
    if (isOpen || !isDrawn) return undefined;
    const timer = setTimeout(() => end(), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [isOpen, isDrawn]);

  if (!isDrawn) return null;
  return (
    <div
      className={`${styles.layer} ${isOpen ? "" : styles.leaving}`}
      style={{ "--slide": `${SLIDE_MS}ms`, "--offset": `${offset}px` } as CSSProperties}
    >
      <div className={styles.mask} style={isOpen ? { opacity: maskOpacity } : undefined} onClick={onTapBeside} aria-hidden />
      <dialog open className={`${styles.content} ${styles[place]}`} style={{ backgroundColor }} aria-modal inert={!isOpen}>
        {children}
      </dialog>
    </div>
  );
}
