import { Children, type CSSProperties, type ReactNode, type UIEvent, useRef } from "react";
import { screenUtil } from "@/common/screenUtil";
import styles from "./OperateCarousel.module.css";

/** The width of a button and the gap after it, in the design's units. */
const ITEM_WIDTH = 180;
const MAX_VISIBLE = 2;

/** A strip of buttons. More than two scroll sideways, with a scroll bar below. */
export function OperateCarousel({ children }: { children: ReactNode }) {
  const thumb = useRef<HTMLElement>(null);
  const count = Children.count(children);
  const updateThumb = ({ currentTarget }: UIEvent<HTMLElement>) =>
    thumb.current?.style.setProperty("--passed", String(currentTarget.scrollLeft / screenUtil.autoWidth(ITEM_WIDTH)));
  return (
    <div style={{ "--count": count } as CSSProperties}>
      <div className={styles.strip} data-scroll-x onScroll={updateThumb}>
        {children}
      </div>
      {count > MAX_VISIBLE && (
        <div className={styles.track} aria-hidden>
          <i ref={thumb} />
        </div>
      )}
    </div>
  );
}
