import type { CSSProperties, ReactNode } from "react";
import styles from "./AnalysisBlockItem.module.css";

interface Props {
  title?: string;
  /** At the right end of the title's row: what explains the block, or chooses its period. */
  titleRight?: ReactNode;
  style?: CSSProperties;
  children?: ReactNode;
}

/** A titled white block of a page of figures. */
export const AnalysisBlockItem = ({ title, titleRight, style, children }: Props) => (
  <section className={styles.block} style={style} aria-label={title}>
    <div className={styles.head}>
      <h2>{title}</h2>
      {titleRight}
    </div>
    {children}
  </section>
);
