import { HSpaceing, Screen } from "@/uiKit";
import { TodayNumbers } from "../parts/TodayNumbers/TodayNumbers";
import { Preferences } from "./Preferences";
import { TrendBlock } from "./TrendBlock";
import { VisitSources } from "./VisitSources";

const visits = [
  { name: "访客人数", unit: "人数", call: "getStatisticTrendReceiver" },
  { name: "分享次数", unit: "次数", call: "getStatisticTrendShareSelf" },
  { name: "转发次数", unit: "次数", call: "getStatisticTrendShareOther" },
] as const;

const newVisitors = [{ name: "访客人数", unit: "人数", call: "getStatisticInVestor" }] as const;

/** How the adviser's shares did, today and over months. Each block loads by itself. */
export class MarketingAnalysis extends Screen {
  override renderBody() {
    return (
      <>
        <TodayNumbers />
        {HSpaceing}
        <TrendBlock title="访问趋势" series={visits} host={this} />
        {HSpaceing}
        <TrendBlock title="新增趋势" series={newVisitors} host={this} />
        {HSpaceing}
        <VisitSources />
        {HSpaceing}
        <Preferences ownerId={this.state.user?.id ?? ""} />
      </>
    );
  }
}
