import type { InvestmentFields } from "./ServiceItem";
import styles from "./InvestmentRow.module.css";

/** The figure that counts, then the name above what else there is to know. */
export function InvestmentRow({ product }: { product: InvestmentFields }) {
  const { stress, title, assist_one, assist_two } = product;
  return (
    <span className={styles.row}>
      <span className={styles.stress}>
        <strong>{stress.value || "-"}</strong>
        <span>{stress.name || "-"}</span>
      </span>
      <span className={styles.about}>
        <strong>{title.value || "-"}</strong>
        <span className={styles.assists}>
          {assist_one.value && <span>{assist_one.value}</span>}
          {assist_two.value && <span>{assist_two.value}</span>}
        </span>
      </span>
    </span>
  );
}
