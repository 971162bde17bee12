import { asNumber } from "@/common/outsideValues";
import styles from "./Count.module.css";

/** The number of people who have been signed up. Renders nothing if it is 0 or unknown. */
export function Count({ label, number }: { label: string; number: unknown }) {
  const known = asNumber(number);
  if (!known) return null;
  return (
    <p className={styles.count}>
      {label}
      <b>{known}</b>人
    </p>
  );
}
