import type { ReactNode } from "react";
import styles from "./MenuArea.module.css";

interface MenuAreaProps {
  /** The open menu. */
  menu?: ReactNode;
  children: ReactNode;
}

/** A list that fills the rest of the screen, with the open menu over it. */
export const MenuArea = ({ menu, children }: MenuAreaProps) => (
  <div className={styles.area}>
    <div className={styles.list} inert={Boolean(menu)}>
      {children}
    </div>
    {/* Wrapped, because an overlay changes the `inert` of its siblings. The list's own `inert` is set above. */}
    <div>{menu}</div>
  </div>
);
