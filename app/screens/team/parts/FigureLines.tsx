import styles from "./FigureLines.module.css";

export interface FigureLine {
  name: string;
  value?: string;
  /** Stands below the value. */
  subValue?: string;
}

/** What each figure is at the left, the figure at the right. */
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
