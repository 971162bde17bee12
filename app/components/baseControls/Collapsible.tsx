import { useState, type CSSProperties, type ReactNode } from "react";
import styles from "./Collapsible.module.css";

interface CollapsibleProps {
  collapsed?: boolean;
  /** Which part of the content shows first while the area opens. */
  align?: "top" | "center" | "bottom";
  /** In milliseconds. */
  duration?: number;
  style?: CSSProperties;
  children?: ReactNode;
}

/** Opens and closes to the height of its content, which is built when it first shows. */
export function Collapsible({ collapsed = true, align = "top", duration = 300, style, children }: CollapsibleProps) {
  const [wasOpen, setWasOpen] = useState(!collapsed);
  if (!collapsed && !wasOpen) setWasOpen(true);

  return (
    <div
      className={styles.area}
      data-collapsed={collapsed}
      data-align={align}
      inert={collapsed}
      style={{ transitionDuration: `${duration}ms`, ...style }}
    >
      <div className={styles.content}>{wasOpen && children}</div>
    </div>
  );
}
