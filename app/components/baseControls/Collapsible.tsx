import { useState, type CSSProperties, type ReactNode } from "react";
import styles from "./Collapsible.module.css";

interface CollapsibleProps {
  collapsed?: boolean;
  /** The part of the content that shows first while the area opens. */
  align?: "top" | "center" | "bottom";
  /** In milliseconds. */
  duration?: number;
  style?: CSSProperties;
  children?: ReactNode;
}

/** An area that opens to the height of its content. The content is mounted when it first opens. */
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
