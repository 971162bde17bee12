import { AnalysisBlockItem, Chart } from "@/cards/cardLibrary";
import { asArray } from "@/common/asArray";
import { asNumber, asString } from "@/common/outsideValues";
import { display } from "@/native/display";
import type { TeamSummary } from "@/net/records/TeamSummary";

const colors = ["#1A90FE", "#30C25D", "#13C2C3", "#FAAD14", "#F5672F", "#8C6BF0"];

/** A ring chart of the members, grouped by how far they have completed their targets. */
export function CompletionRing({ groups }: { groups: TeamSummary["completes"] }) {
  if (!Array.isArray(groups)) return null;
  const slices = asArray(groups).map(({ key, count, percent }, index) => ({
    name: asString(key) ?? "",
    value: (asNumber(percent) ?? 0) / 100,
    des: `${asNumber(count) ?? 0}人,占${asNumber(percent) ?? 0}%`,
    color: colors[index % colors.length]!,
  }));
  return (
    <AnalysisBlockItem title="本月团队成员业绩完成情况">
      <div style={{ display: "flex", justifyContent: "center" }}>
        <Chart.AnnularChart
          data={slices}
          innerRadius={35}
          outerRadius={70}
          startAngle={-Math.PI / 2}
          width={display.width - 28}
          height={209}
        />
      </div>
    </AnalysisBlockItem>
  );
}
