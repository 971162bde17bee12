import type { ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./Block.module.css";

interface Props<Row> {
  title: string;
  rows?: readonly Row[];
  onMore: () => void;
  renderRow: (row: Row) => ReactNode;
  /** Shows the rows side by side, as many as fit. */
  wraps?: boolean;
}

/** A list with a heading. Draws nothing if there are no rows. */
export function Block<Row>({ title, rows = [], onMore, renderRow, wraps }: Props<Row>) {
  if (rows.length === 0) return null;
  return (
    <section>
      <header className={styles.heading}>
        <h2>{title}</h2>
        <BaseTouchable aria-label={`${title}更多`} onPress={onMore}>
          更多
        </BaseTouchable>
      </header>
      <div className={wraps ? styles.tiles : styles.rows}>{rows.map(renderRow)}</div>
    </section>
  );
}
