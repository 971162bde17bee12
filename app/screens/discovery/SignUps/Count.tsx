import { safeParse } from "@/common/safeParse";
import styles from "./Count.module.css";

/** How many people have been signed up; nothing where there are none, or nobody knows. */
export function Count({ before, number }: { before: string; number: unknown }) {
  const known = safeParse.number(number);
  if (!known) return null;
  return (
    <p className={styles.count}>
      {before}
      <b>{known}</b>人
    </p>
  );
}
