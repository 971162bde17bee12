import styles from "./TextCount.module.css";

/** How much has been written, and how much may be. */
export function TextCount({ count, maxLength }: { count: number; maxLength?: number }) {
  return (
    <span className={styles.count}>
      <b>{count}</b> / {maxLength}
    </span>
  );
}
