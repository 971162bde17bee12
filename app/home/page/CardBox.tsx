import type { CSSProperties, ReactNode } from "react";
import styles from "./CardBox.module.css";

/** Contains a single card. If the card draws nothing, the box has neither height nor margin. */
export const CardBox = ({ cardStyle, children }: { cardStyle?: CSSProperties; children: ReactNode }) => (
  <div data-card className={styles.box} style={cardStyle}>
    {children}
  </div>
);
