import type { ReactNode } from "react";
import styles from "./StripeTable.module.css";

/** The cells of a row. The order of the keys is the order of the columns. */
type Cells = Record<string, ReactNode>;

export interface TableContent {
  /** The titles of the columns. */
  header: Cells;
  data: readonly Cells[];
  /** Relative widths of the columns. Equal by default. */
  proportion?: readonly number[];
}

/** A table whose rows are light grey and white in turn. */
export function StripeTable({ header, data, proportion = [] }: TableContent) {
  const titles = Object.values(header);
  const shares = titles.map((_, column) => proportion[column] || 1);
  const whole = shares.reduce((sum, share) => sum + share, 0);
  return (
    <table className={styles.table}>
      <colgroup>
        {shares.map((share, column) => (
          <col key={column} style={{ width: `${(share / whole) * 100}%` }} />
        ))}
      </colgroup>
      <thead>
        <tr>
          {titles.map((title, column) => (
            <th key={column}>{title}</th>
          ))}
        </tr>
      </thead>
      <tbody>
        {data.map((cells, row) => (
          <tr key={row}>
            {Object.values(cells).map((cell, column) => (
              // A zero also shows as a dash.
              <td key={column}>{cell || "-"}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );
}
