import type { ReactNode } from "react";
import styles from "./StickyHeader.module.css";

/** A row that stays at the top of its scroll area once it has got there. It must lie beside what scrolls on below it, not in a box of its own. */
export function StickyHeader({ children }: { children?: ReactNode }) {
  return <div className={styles.sticky}>{children}</div>;
}
