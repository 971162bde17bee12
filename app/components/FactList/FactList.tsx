import type { ReactNode } from "react";
import styles from "./FactList.module.css";

interface Props {
  facts: readonly { name: string; text: ReactNode }[];
  /** Space between the names and the texts. */
  gap?: number;
}

/** Facts about a person or a record, with the names in one column and the texts in another. */
export const FactList = ({ facts, gap = 16 }: Props) => (
  <dl className={styles.facts}>
    {facts.map(({ name, text }, index) => (
      <div key={index} style={{ gap }}>
        <dt>{name}</dt>
        <dd>{text}</dd>
      </div>
    ))}
  </dl>
);
