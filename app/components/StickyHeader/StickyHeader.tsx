import type { ReactNode } from "react";
import styles from "./StickyHeader.module.css";

/** A row that sticks to the top of its scroll area. Its parent must also contain the content that scrolls below it. */
export function StickyHeader({ children }: { children?: ReactNode }) {
  return <div className={styles.sticky}>{children}</div>;
}
