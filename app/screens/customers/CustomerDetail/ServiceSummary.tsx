import { BaseTouchable } from "@/components/baseControls";
import type { ReservationSummary } from "@/net/records/ReservationSummary";
import styles from "./ServiceSummary.module.css";

const services = [
  { key: "investments", name: "投资服务", count: "kroReservationNum", caption: "签约金额", amount: "kroSignAmount" },
  { key: "policies", name: "保险服务", count: "insReservationNum", caption: "保费:", amount: "insSignAmount" },
  { key: "orders", name: "事务服务", count: "lmReservationNum", caption: "成交金额:", amount: "lmSignAmount" },
] as const;

interface Props {
  /** Until it has come its place stays free, so that the tabs below stay where they are. */
  summary?: ReservationSummary | "failed";
  open: Record<(typeof services)[number]["key"], () => void>;
  onRetry: () => void;
}

/** What the customer has signed, by service. */
export function ServiceSummary({ summary, open, onRetry }: Props) {
  return (
    <div className={styles.services}>
      {summary === "failed" && (
        <BaseTouchable className={styles.failure} onPress={onRetry}>
          服务汇总加载失败，点击重试
        </BaseTouchable>
      )}
      {typeof summary === "object" &&
        services.map(({ key, name, count, caption, amount }) => (
          <BaseTouchable key={key} isRow className={styles.service} onPress={open[key]}>
            <span className={styles.name}>{name}</span>
            <span className={styles.count}>
              <b>{summary[count] || "-"}</b>笔
            </span>
            <span className={styles.amount}>
              {caption} {summary[amount] || "-"}
            </span>
          </BaseTouchable>
        ))}
    </div>
  );
}
