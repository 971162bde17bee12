import { Fragment, type ReactNode } from "react";
import styles from "./CachedList.module.css";

interface Props<Row> {
  title: string;
  rows: readonly Row[];
  children: (row: Row) => ReactNode;
}

/** A list with a title and the number of rows. Renders nothing if the list is empty. */
export function CachedList<Row extends { serial: number | null }>({ title, rows, children }: Props<Row>) {
  if (rows.length === 0) return null;
  return (
    <section>
      <h2 className={styles.title}>
        {title}
        <small>({rows.length})</small>
      </h2>
      {rows.map((row) => (
        <Fragment key={row.serial}>{children(row)}</Fragment>
      ))}
    </section>
  );
}
