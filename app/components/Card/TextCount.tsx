/*
 * Shows a count in bold before the maximum, or nothing after the slash without one.
 */
import styles from "./TextCount.module.css";

export function TextCount({ count, maxLength }: { count: number; maxLength?: number }) {
  return (
    <span className={styles.count}>
      <b>{count}</b> / {maxLength}
    </span>
  );
}
