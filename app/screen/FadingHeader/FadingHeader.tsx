import { type Ref, useImperativeHandle, useRef } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import styles from "./FadingHeader.module.css";

export interface FadingHeaderHandle {
  /** How far the head beneath has scrolled away. */
  setScrollOffset(offset: number): void;
}

interface Props {
  ref?: Ref<FadingHeaderHandle>;
  title?: string;
  onBack: () => void;
}

/** The offset from which on the title shows fully. */
const FADED = 172;

/**
 * Lies over the top of a screen whose head scrolls away: at first only the way back, then the title on its bar. It fades
 * by itself, so that nobody has to draw the screen anew while it scrolls.
 */
export function FadingHeader({ ref, title, onBack }: Props) {
  const bar = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => ({
    setScrollOffset: (offset) => bar.current?.style.setProperty("--shown", String(Math.min(Math.max(offset / FADED, 0), 1))),
  }));
  return (
    <header ref={bar} className={styles.bar}>
      <BaseTouchable className={styles.back} aria-label="返回" debounceMillisecond={0} onPress={onBack}>
        <img className={styles.dark} src={image.icon.backBlack} alt="" />
        <img src={image.icon.backWite} alt="" />
      </BaseTouchable>
      <h1 data-lines={1}>{title}</h1>
    </header>
  );
}
