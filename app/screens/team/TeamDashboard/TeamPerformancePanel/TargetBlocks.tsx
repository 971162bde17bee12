import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { asString } from "@/common/asString";
import { isKro } from "@/common/isKro";
import type { TeamTargetComplete } from "@/net/records/TeamSummary";
import { asTextOrNumber } from "../../parts/asTextOrNumber";
import { FigureLines } from "../../parts/FigureLines";
import styles from "./TeamPerformancePanel.module.css";

const shown = (value: unknown) => String(asTextOrNumber(value) ?? "") || "-";
const inWan = (value: unknown) => (asTextOrNumber(value) === undefined ? "-" : `${shown(value)}万元`);

/** The month's signings and performance. Only one edition has targets. */
export function TargetBlocks({ target }: { target: TeamTargetComplete }) {
  const { signTarget, signTargetRate, reservAmountStr, signAmountStr, signAmount, commissionTarget, commission, commissionRate } = target;
  const hasTargets = isKro();
  // Only then the platform has added several currencies.
  const isMixed = asString(signAmountStr)?.includes("+");
  return (
    <>
      <AnalysisBlockItem title="本月团队签约统计" titleRight={hasTargets && <Rate value={signTargetRate} />}>
        <FigureLines
          lines={[
            ...(hasTargets ? [{ name: "签约目标", value: inWan(signTarget) }] : []),
            { name: "已预约金额", value: shown(reservAmountStr) },
            { name: "已签约金额", value: shown(signAmountStr), subValue: isMixed ? `折合人民币${shown(signAmount)}万元` : undefined },
          ]}
        />
      </AnalysisBlockItem>
      {hasTargets && (
        <AnalysisBlockItem title="本月团队业绩统计" titleRight={<Rate value={commissionRate} />}>
          <FigureLines
            lines={[
              { name: "业绩目标", value: inWan(commissionTarget) },
              { name: "已完成业绩", value: inWan(commission) },
            ]}
          />
        </AnalysisBlockItem>
      )}
    </>
  );
}

const Rate = ({ value }: { value?: number }) => (
  <span className={styles.rate}>
    完成率<b>{shown(value)}%</b>
  </span>
);
