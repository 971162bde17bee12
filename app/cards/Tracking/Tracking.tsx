import type { CSSProperties } from "react";
import styles from "./Tracking.module.css";

interface TrackingProps {
  data: { top: string; middle: string; bottom: string };
  topStyle?: CSSProperties;
  middleStyle?: CSSProperties;
  bottomStyle?: CSSProperties;
}

/** An entry of a timeline. Its dot is on a line that the screen draws 32 px from the left. */
export function Tracking({ data, topStyle, middleStyle, bottomStyle }: TrackingProps) {
  return (
    <article className={styles.entry}>
      <p className={styles.top} style={topStyle}>
        {data.top}
      </p>
      <p className={styles.middle} style={middleStyle}>
        {data.middle}
      </p>
      <p className={styles.bottom} style={bottomStyle}>
        {data.bottom}
      </p>
    </article>
  );
}
