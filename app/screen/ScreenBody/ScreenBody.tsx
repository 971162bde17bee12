import { useEffect, type CSSProperties, type ReactNode } from "react";
import { display } from "@/native/display";
import { useFocusInView } from "./useFocusInView";
import styles from "./ScreenBody.module.css";

interface Props {
  /** What header, tab bar and footer take from the frame's height. */
  heightAround: number;
  /** The body scrolls as a whole; otherwise what lies in it does its own scrolling. */
  scrolls: boolean;
  /** Nothing in it can be changed. */
  isLocked?: boolean;
  /** Lies over the body and stays where it is. */
  cover?: ReactNode;
  children: ReactNode;
}

export function ScreenBody({ heightAround, scrolls, isLocked, cover, children }: Props) {
  const area = useFocusInView(heightAround);
  // The keyboard makes the area lower, but not what scrolls in it.
  const whole = `${display.height - heightAround}px`;
  const body = (
    <div className={styles.body} aria-busy={isLocked}>
      {children}
    </div>
  );
  useEffect(() => {
    const focused = document.activeElement;
    if (isLocked && focused instanceof HTMLElement && area.current?.contains(focused)) focused.blur();
  }, [area, isLocked]);
  return (
    <div ref={area} className={styles.area} style={{ height: `calc(100% - ${heightAround}px)`, "--whole": whole } as CSSProperties}>
      {scrolls ? <div className={styles.scroll}>{body}</div> : body}
      {cover}
    </div>
  );
}
