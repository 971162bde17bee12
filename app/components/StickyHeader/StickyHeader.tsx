import type { ReactNode } from "react";
import styles from "./StickyHeader.module.css";

/** Scrolls up to the top of the scroll area around it and stays there. */
export function StickyHeader({ children }: { children?: ReactNode }) {
  return <div className={styles.header}>{children}</div>;
}
