import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { asNumber } from "@/common";
import { isRecord } from "@/common/isRecord";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { FieldItem } from "@/uiKit";
import styles from "./TeamPerformancePanel.module.css";

const names = {
  investorNum: "注册客户数",
  reservedInvestorNum: "已签约客户数",
  newInvestorNum: "本月新增注册客户数",
  thisMonthInvestorNum: "本月签约客户数",
  newReservedInvestorNum: "本月新增签约客户数",
} as const;

export function CustomerCounts({ counts }: { counts: TeamSummary["investorSummary"] }) {
  if (!isRecord(counts)) return null;
  return (
    <AnalysisBlockItem title="团队客户情况">
      <div className={styles.counts}>
        {Object.entries(names).map(([key, under]) => (
          <FieldItem key={key} data={{ upper: `${asNumber(counts[key as keyof typeof names]) ?? 0}人`, under }} />
        ))}
      </div>
    </AnalysisBlockItem>
  );
}
