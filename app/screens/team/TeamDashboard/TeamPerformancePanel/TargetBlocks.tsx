import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { isKro } from "@/common/isKro";
import { asString } from "@/common/outsideValues";
import type { TeamTargetComplete } from "@/net/records/TeamSummary";
import { asTextOrNumber } from "../../parts/asTextOrNumber";
import { FigureLines } from "../../parts/FigureLines";
import styles from "./TeamPerformancePanel.module.css";

const figureText = (value: unknown) => String(asTextOrNumber(value) ?? "") || "-";
const inWan = (value: unknown) => (asTextOrNumber(value) === undefined ? "-" : `${figureText(value)}万元`);

/** Shows this month's signed amounts and, in the edition with targets, the performance. */
export function TargetBlocks({ target }: { target: TeamTargetComplete }) {
  const { signTarget, signTargetRate, reservAmountStr, signAmountStr, signAmount, commissionTarget, commission, commissionRate } = target;
  const hasTargets = isKro();
  // The platform joins the amounts with "+" if there are several currencies.
  const isMixed = asString(signAmountStr)?.includes("+");
  return (
    <>
      <AnalysisBlockItem title="本月团队签约统计" titleRight={hasTargets && <Rate value={signTargetRate} />}>
        <FigureLines
          lines={[
            ...(hasTargets ? [{ name: "签约目标", value: inWan(signTarget) }] : []),
            { name: "已预约金额", value: figureText(reservAmountStr) },
            {
              name: "已签约金额",
              value: figureText(signAmountStr),
              subValue: isMixed ? `折合人民币${figureText(signAmount)}万元` : undefined,
            },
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
    完成率<b>{figureText(value)}%</b>
  </span>
);
