import styles from "./FigureLines.module.css";

export interface FigureLine {
  name: string;
  value?: string;
  /** Shown below the value. */
  subValue?: string;
}

/** Rows with a label on the left and a figure on the right. */
export const FigureLines = ({ lines }: { lines: readonly FigureLine[] }) => (
  <dl className={styles.lines}>
    {lines.map(({ name, value, subValue }) => (
      <div key={name}>
        <dt>{name}</dt>
        <dd>{value}</dd>
        {subValue && <dd>{subValue}</dd>}
      </div>
    ))}
  </dl>
);
