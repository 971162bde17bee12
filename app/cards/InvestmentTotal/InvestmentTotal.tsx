import { objectUtils } from "@/common";
import styles from "./InvestmentTotal.module.css";

/** What all investments of a list come to, in 万元. */
export const InvestmentTotal = ({ amount }: { amount?: number | string }) => (
  <div className={styles.total}>
    <strong>{Number(amount) ? objectUtils.retainedSignificantDecimal(String(amount)) : "-"}</strong>
    <span>投资总金额(万元)</span>
  </div>
);
