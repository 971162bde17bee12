import styles from "./InvestmentRow.module.css";

interface Props {
  stress: { value?: string | number; name?: string };
  title?: string | number;
  /** Empty texts are left out. */
  assists: readonly (string | number | undefined)[];
}

/** An investment in a list: its most important figure, and beside it the name and further facts. */
export const InvestmentRow = ({ stress, title, assists }: Props) => (
  <span className={styles.row}>
    <span className={styles.stress}>
      <strong>{stress.value || "-"}</strong>
      <span>{stress.name || "-"}</span>
    </span>
    <span className={styles.about}>
      <strong>{title || "-"}</strong>
      <span className={styles.assists}>
        {assists.filter(Boolean).map((assist, index) => (
          <span key={index}>{assist}</span>
        ))}
      </span>
    </span>
  </span>
);
