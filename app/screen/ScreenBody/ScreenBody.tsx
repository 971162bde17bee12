import type { ReactNode } from "react";
import { display } from "@/native/display";
import { useFocusInView } from "./useFocusInView";
import styles from "./ScreenBody.module.css";

interface Props {
  /** What header, tab bar and footer take from the frame's height. */
  heightAround: number;
  /** The body scrolls as a whole; otherwise what lies in it does its own scrolling. */
  scrolls: boolean;
  /** Lies over the body and stays where it is. */
  cover?: ReactNode;
  children: ReactNode;
}

export function ScreenBody({ heightAround, scrolls, cover, children }: Props) {
  return (
    <div className={styles.area} style={{ height: `calc(100% - ${heightAround}px)` }}>
      {scrolls ? <ScrollArea height={display.height - heightAround}>{children}</ScrollArea> : <div className={styles.body}>{children}</div>}
      {cover}
    </div>
  );
}

/** The keyboard makes the area lower, but not what lies in it. */
function ScrollArea({ height, children }: { height: number; children: ReactNode }) {
  const area = useFocusInView();
  return (
    <div ref={area} className={styles.scroll}>
      <div className={styles.body} style={{ height }}>
        {children}
      </div>
    </div>
  );
}
