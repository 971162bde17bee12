import { DateX } from "@/common/DateX";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { BonusDetail, type BonusDetailParams } from "./BonusDetail/BonusDetail";
import { ConsultFees } from "./ConsultFees/ConsultFees";
import { ConsultMonth, type ConsultMonthParams } from "./ConsultMonth/ConsultMonth";
import { FeeDetail, type FeeDetailParams } from "./FeeDetail/FeeDetail";
import { PerformanceDetail, type PerformanceDetailParams } from "./PerformanceDetail/PerformanceDetail";
import { PerformanceHistory } from "./PerformanceHistory/PerformanceHistory";
import { PerformanceList, type PerformanceListParams } from "./PerformanceList/PerformanceList";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.CONSULT_FEE]: {};
    [screenName.CONSULT_MONTH]: ConsultMonthParams;
    [screenName.CONSULT_COMMISSION]: FeeDetailParams;
    [screenName.CONSULT_REWARD]: BonusDetailParams;
    [screenName.PERFORMANCE_DETAIL]: PerformanceDetailParams;
    [screenName.PERFORMANCE_LIST]: PerformanceListParams;
    [screenName.PERFORMANCE_HISTORY]: {};
  }
}

/** The last month that is over, whose fees are partly paid and which brought a bonus. */
const lastMonth = new DateX(new Date().getFullYear(), new Date().getMonth() - 1);
const ofLastMonth = { statisticsMonth: lastMonth.format("YYYY-MM"), title: lastMonth.format("YYYY年MM月") };

export const screens = defineScreens<"team">({
  [screenName.TEAM]: comingSoon(),
  [screenName.TEAM_NEW]: comingSoon(),
  [screenName.TEAM_MEMBERINFO]: comingSoon(),
  [screenName.TEAM_DETAIL]: comingSoon(),
  [screenName.TEAM_SALES]: comingSoon(),
  [screenName.TEAM_SEARCH]: comingSoon(),
  [screenName.TEAM_SWITCH]: comingSoon(),
  [screenName.CONSULT_FEE]: { component: ConsultFees, example: {} },
  [screenName.CONSULT_MONTH]: {
    component: ConsultMonth,
    example: { ...ofLastMonth, paid: 1 },
    examples: { empty: { statisticsMonth: "2001-01", paid: 2 } },
  },
  [screenName.CONSULT_COMMISSION]: { component: FeeDetail, example: { id: 240001 } },
  [screenName.CONSULT_REWARD]: { component: BonusDetail, example: { rewardNo: `JX${lastMonth.format("YYYYMM")}101` } },
  [screenName.PERFORMANCE_DETAIL]: { component: PerformanceDetail, example: { performanceId: 600001 } },
  [screenName.PERFORMANCE_LIST]: {
    component: PerformanceList,
    example: ofLastMonth,
    examples: { thisMonth: { title: "本月" }, empty: { statisticsMonth: "2001-01", title: "2001年01月" } },
  },
  [screenName.PERFORMANCE_HISTORY]: { component: PerformanceHistory, example: {} },
});
