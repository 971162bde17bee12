import type { Customer } from "@/net/records/Customer";
import { detailRows } from "./detailRows";
import styles from "./PersonalData.module.css";

export const PersonalData = ({ customer }: { customer: Customer }) => (
  <dl className={styles.data}>
    {detailRows(customer).map(({ label, text }) => (
      <div key={label}>
        <dt>{label}</dt>
        <dd>{text}</dd>
      </div>
    ))}
  </dl>
);
