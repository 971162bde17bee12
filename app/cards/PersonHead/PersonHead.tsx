import styles from "./PersonHead.module.css";

interface Props {
  name: string;
  /** How far the person has come, in a word. */
  status: string;
  /** By their names. */
  facts: Readonly<Record<string, string | undefined>>;
  /** How many of them stand in a row. */
  columns: number;
}

/** Who a customer or a clue is, above all that is known of them. */
export function PersonHead({ name, status, facts, columns }: Props) {
  return (
    <section className={styles.head}>
      <h2>{name}</h2>
      <span className={styles.badge}>{status}</span>
      <dl className={styles.facts} style={{ gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
        {Object.entries(facts).map(([fact, text], index) => (
          <div key={fact} data-first={index % columns === 0 || undefined}>
            <dt>{fact}</dt>
            <dd>{text || "-"}</dd>
          </div>
        ))}
      </dl>
    </section>
  );
}
