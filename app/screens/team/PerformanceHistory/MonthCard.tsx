/*
 * Renders one month as a title card with four rows: the two targets as plain values, and the two
 * results with their completion rate. The result rows also carry the callbacks by which the owner
 * of the card opens the contracts or the performance behind them.
 */
import type { PerformanceMonth } from "@/net/records/Performance";
import { Card, HSpaceing } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import { monthText } from "../parts/dateTexts";
import styles from "./PerformanceHistory.module.css";

interface Props {
  month: PerformanceMonth;
  onSigned: () => void;
  onPerformance: () => void;
}

export const MonthCard = ({ month, onSigned, onPerformance }: Props) => (
  <>
    <Card
      type="title"
      header={{ title: monthText(month.statisticsMonth) || "-" }}
      data={{
        data: [
          { name: "签约目标", value: asTextOrNumber(month.signTarget) },
          { name: "已签约", value: <Reached amount={month.signFinish} rate={month.signFinishRate} />, onRightPress: onSigned },
          { name: "业绩目标", value: asTextOrNumber(month.performanceTarget) },
          {
            name: "业绩",
            value: <Reached amount={month.performanceFinish} rate={month.performanceFinishRate} />,
            onRightPress: onPerformance,
          },
        ],
      }}
    />
    {HSpaceing}
  </>
);

/**
 * Amount and rate fall back to "-" separately, so an amount of "632万元" without a rate reads "632万元
 * 完成率-".
 */
const Reached = ({ amount, rate }: { amount: unknown; rate: unknown }) => (
  <span className={styles.reached}>
    {asTextOrNumber(amount) ?? "-"}
    <small>完成率{asTextOrNumber(rate) ?? "-"}</small>
  </span>
);
