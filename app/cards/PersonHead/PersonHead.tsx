import styles from "./PersonHead.module.css";

interface Props {
  name: string;
  status: string;
  /** The text of each fact, by its label. */
  facts: Readonly<Record<string, string | undefined>>;
  /** The number of facts in a row. */
  columns: number;
}

/** The name and the facts of a customer or a clue, at the top of their page. */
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
