import { asTextOrNumber } from "../parts/asTextOrNumber";
import styles from "./FeeTotals.module.css";

/** The totals of all months. */
export const FeeTotals = ({ paid, earned }: { paid: unknown; earned: unknown }) => (
  <dl className={styles.totals}>
    <div>
      <dt>已结咨询服务费总额（元）</dt>
      <dd>{asTextOrNumber(paid) ?? "-"}</dd>
    </div>
    <div>
      <dt>应结咨询服务费总额（元）</dt>
      <dd>{asTextOrNumber(earned) ?? "-"}</dd>
    </div>
  </dl>
);
