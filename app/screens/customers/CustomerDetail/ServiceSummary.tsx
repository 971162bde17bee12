import { hasInsurances } from "@/common/env";
import { BaseTouchable } from "@/components/baseControls";
import type { ApiResult } from "@/net/call";
import type { ReservationSummary } from "@/net/records/ReservationSummary";
import styles from "./ServiceSummary.module.css";

const services = [
  { key: "investments", name: "投资服务", count: "kroReservationNum", caption: "签约金额", amount: "kroSignAmount" },
  { key: "policies", name: "保险服务", count: "insReservationNum", caption: "保费:", amount: "insSignAmount" },
  { key: "orders", name: "事务服务", count: "lmReservationNum", caption: "成交金额:", amount: "lmSignAmount" },
] as const;

const isOffered = ({ key }: (typeof services)[number]) => key !== "policies" || hasInsurances();

interface Props {
  data?: ReservationSummary;
  error?: ApiResult;
  open: Record<(typeof services)[number]["key"], () => void>;
  onRetry: () => unknown;
}

/** The customer's signed orders by service. Their space is reserved until they have loaded. */
export function ServiceSummary({ data, error, open, onRetry }: Props) {
  return (
    <div className={styles.services}>
      {!data && error && (
        <BaseTouchable className={styles.failure} onPress={onRetry}>
          服务汇总加载失败，点击重试
        </BaseTouchable>
      )}
      {data &&
        services.filter(isOffered).map(({ key, name, count, caption, amount }) => (
          <BaseTouchable key={key} isRow className={styles.service} onPress={open[key]}>
            <span className={styles.name}>{name}</span>
            <span className={styles.count}>
              <b>{data[count] || "-"}</b>笔
            </span>
            <span className={styles.amount}>
              {caption} {data[amount] || "-"}
            </span>
          </BaseTouchable>
        ))}
    </div>
  );
}
