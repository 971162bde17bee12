import { useEffect, type CSSProperties, type ReactNode } from "react";
import { display } from "@/native/display";
import { useFocusInView } from "./useFocusInView";
import styles from "./ScreenBody.module.css";

interface Props {
  /** The height of status bar, header, tab bar and footer together. */
  heightAround: number;
  /** True if the body scrolls as a whole. Otherwise its content has to scroll by itself. */
  scrolls: boolean;
  /** True while the adviser can't change anything in the body. */
  isLocked?: boolean;
  /** Drawn over the body. It doesn't scroll. */
  cover?: ReactNode;
  children: ReactNode;
}

export function ScreenBody({ heightAround, scrolls, isLocked, cover, children }: Props) {
  const area = useFocusInView(heightAround);
  // The keyboard reduces the height of the area, but not that of the content.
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
