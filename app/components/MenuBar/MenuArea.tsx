import type { ReactNode } from "react";
import styles from "./MenuArea.module.css";

interface MenuAreaProps {
  /** The open one. */
  menu?: ReactNode;
  children: ReactNode;
}

/** A list that takes the rest of the screen, and over it the menu that concerns it. */
export const MenuArea = ({ menu, children }: MenuAreaProps) => (
  <div className={styles.area}>
    <div className={styles.list} inert={Boolean(menu)}>
      {children}
    </div>
    {/* In a place of its own: the menu takes whatever lies beside it out of reach, and the list sees to that itself. */}
    <div>{menu}</div>
  </div>
);
