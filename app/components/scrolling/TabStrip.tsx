import { type CSSProperties, type ReactNode, type Ref, type UIEventHandler, useEffect, useImperativeHandle, useRef } from "react";
import type { ScrollValue } from "./ScrollValue";
import { useUnderline } from "./useUnderline";
import styles from "./TabStrip.module.css";

export interface TabStripHandle {
  /** Scrolls the tab to the middle of the strip, as far as possible. */
  reveal(index: number): void;
}

interface Props {
  ref?: Ref<TabStripHandle>;
  activeTab: number;
  scrollValue: ScrollValue;
  style?: CSSProperties;
  /** `width` applies while the underline is at rest. During a swipe, the underline is longer. */
  underlineStyle: CSSProperties;
  /** For each pair of neighbouring tabs, the colours of the underline on its way from one to the other. */
  lineColors?: readonly (readonly string[])[];
  onScroll?: UIEventHandler;
  /** One element for each tab. */
  children: ReactNode;
}

/** A row of tabs with an underline that follows the swipe. The row scrolls if it is too long. */
export function TabStrip({ ref, activeTab, scrollValue, style, underlineStyle, lineColors, onScroll, children }: Props) {
  const { width, ...underlineLook } = underlineStyle;
  const row = useRef<HTMLDivElement>(null);
  const underline = useUnderline(scrollValue, Number(width) || DEFAULT_WIDTH, lineColors);

  useImperativeHandle(ref, () => ({ reveal: (index) => reveal(row.current, index) }), []);
  useEffect(() => reveal(row.current, activeTab), [activeTab]);

  return (
    <div className={styles.strip} role="tablist" onScroll={onScroll}>
      <div ref={row} className={styles.row} style={style}>
        {children}
        <i ref={underline} className={styles.underline} style={underlineLook} />
      </div>
    </div>
  );
}

const DEFAULT_WIDTH = 28;

function reveal(row: HTMLElement | null, index: number): void {
  const strip = row?.parentElement;
  const tab = row?.children[index];
  if (!strip || !(tab instanceof HTMLElement)) return;
  strip.scrollLeft = tab.offsetLeft - (strip.clientWidth - tab.offsetWidth) / 2;
}
