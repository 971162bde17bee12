import type { ReactNode } from "react";
import styles from "./FactList.module.css";

interface Props {
  facts: readonly { name: string; text: ReactNode }[];
  /** Between the names and the texts. */
  gap?: number;
}

/** What is known of somebody or something: the names in a column of their own, the texts beside them. */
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
