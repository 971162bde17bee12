import styles from "./RowItem.module.css";

/** A label on the left, and a short value on the right. */
export function RowItem({ label, value }: { label: string; value: string }) {
  return (
    <div className={styles.row}>
      <span>{label}</span>
      <span>{value || "-"}</span>
    </div>
  );
}
