import type { CSSProperties, ReactNode } from "react";
import styles from "./AnalysisBlockItem.module.css";

interface Props {
  title?: string;
  /** Shown to the right of the title, for example an explanation or a choice of the period. */
  titleRight?: ReactNode;
  style?: CSSProperties;
  children?: ReactNode;
}

/** A white block with a title, for pages of statistics. */
export const AnalysisBlockItem = ({ title, titleRight, style, children }: Props) => (
  <section className={styles.block} style={style} aria-label={title}>
    <div className={styles.head}>
      <h2>{title}</h2>
      {titleRight}
    </div>
    {children}
  </section>
);
