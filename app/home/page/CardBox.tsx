import type { CSSProperties, ReactNode } from "react";
import styles from "./CardBox.module.css";

/** Holds one card. One that draws nothing takes no room, and so has no margin either. */
export const CardBox = ({ cardStyle, children }: { cardStyle?: CSSProperties; children: ReactNode }) => (
  <div data-card className={styles.box} style={cardStyle}>
    {children}
  </div>
);
