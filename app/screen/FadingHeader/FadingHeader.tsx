import { type Ref, useImperativeHandle, useRef } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import styles from "./FadingHeader.module.css";

export interface FadingHeaderHandle {
  /** Adapts the bar to the distance that the content below has scrolled, in pixels. */
  setScrollOffset(offset: number): void;
}

interface Props {
  ref?: Ref<FadingHeaderHandle>;
  title?: string;
  onBack: () => void;
}

/** The scroll offset in pixels at which the bar is opaque. */
const OPAQUE_OFFSET = 172;

/**
 * A header over the top of a scrolling screen. At first, only the back arrow is visible. The bar with the title appears
 * while the content scrolls. `setScrollOffset` changes the style directly, so that nothing renders during scrolling.
 */
export function FadingHeader({ ref, title, onBack }: Props) {
  const bar = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => ({
    setScrollOffset: (offset) => bar.current?.style.setProperty("--shown", String(Math.min(Math.max(offset / OPAQUE_OFFSET, 0), 1))),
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
