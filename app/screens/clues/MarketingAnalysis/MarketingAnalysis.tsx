/*
 * Stacks today's numbers, two trend blocks, the visit sources and the interests. Each series
 * constant ties a curve's label and unit to the API call that loads it, and the first one in a
 * block's array is shown first. The screen passes itself as `host`, which lets the period buttons
 * use its action sheet and toast.
 */
import { HSpaceing, Screen } from "@/uiKit";
import { TodayNumbers } from "../parts/TodayNumbers";
import { Preferences } from "./Preferences";
import { TrendBlock } from "./TrendBlock";
import type { Series } from "./useCurves";
import { VisitSources } from "./VisitSources";

const receivers: Series = { name: "访客人数", unit: "人数", call: "getStatisticTrendReceiver" };
const shares: Series = { name: "分享次数", unit: "次数", call: "getStatisticTrendShareSelf" };
const forwards: Series = { name: "转发次数", unit: "次数", call: "getStatisticTrendShareOther" };
/**
 * Unlike the other series, a failed load replaces this curve with zeros.
 */
const newVisitors: Series = { name: "访客人数", unit: "人数", call: "getStatisticInVestor", isClearedByFailure: true };

/** Statistics about the adviser's shares and their visitors. Each block loads separately. */
export class MarketingAnalysis extends Screen {
  override renderBody() {
    return (
      <>
        <TodayNumbers />
        {HSpaceing}
        <TrendBlock title="访问趋势" series={[receivers, shares, forwards]} host={this} />
        {HSpaceing}
        <TrendBlock title="新增趋势" series={[newVisitors]} host={this} />
        {HSpaceing}
        <VisitSources />
        {HSpaceing}
        <Preferences ownerId={this.signedIn.user.id} />
      </>
    );
  }
}
