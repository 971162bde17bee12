import { objectUtils } from "@/common";
import styles from "./InvestmentTotal.module.css";

/** The sum of all investments of a list, in 万元. */
export const InvestmentTotal = ({ amount }: { amount?: number | string }) => (
  <div className={styles.total}>
    <strong>{Number(amount) ? objectUtils.retainedSignificantDecimal(String(amount)) : "-"}</strong>
    <span>投资总金额(万元)</span>
  </div>
);
