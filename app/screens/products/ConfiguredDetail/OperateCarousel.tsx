import { Children, type CSSProperties, type ReactNode, type UIEvent, useRef } from "react";
import { screenUtil } from "@/common/screenUtil";
import styles from "./OperateCarousel.module.css";

/** Of a button with the gap behind it, in the design's units. */
const ITEM_WIDTH = 180;
const FITTING = 2;

/** A strip of buttons. Two have room; more of them scroll sideways, and a mark below shows how far. */
export function OperateCarousel({ children }: { children: ReactNode }) {
  const thumb = useRef<HTMLElement>(null);
  const count = Children.count(children);
  const follow = ({ currentTarget }: UIEvent<HTMLElement>) =>
    thumb.current?.style.setProperty("--passed", String(currentTarget.scrollLeft / screenUtil.autoWidth(ITEM_WIDTH)));
  return (
    <div style={{ "--count": count } as CSSProperties}>
      <div className={styles.strip} data-scroll-x onScroll={follow}>
        {children}
      </div>
      {count > FITTING && (
        <div className={styles.track} aria-hidden>
          <i ref={thumb} />
        </div>
      )}
    </div>
  );
}
