import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { BonusDetail, type BonusDetailParams } from "./BonusDetail/BonusDetail";
import { ConsultFees } from "./ConsultFees/ConsultFees";
import { ConsultMonth, type ConsultMonthParams } from "./ConsultMonth/ConsultMonth";
import { DepartmentDetail, type DepartmentDetailParams } from "./DepartmentDetail/DepartmentDetail";
import { DepartmentSwitch, type DepartmentSwitchParams } from "./DepartmentSwitch/DepartmentSwitch";
import { FeeDetail, type FeeDetailParams } from "./FeeDetail/FeeDetail";
import { MemberDetail, type MemberDetailParams } from "./MemberDetail/MemberDetail";
import { MemberSearch, type MemberSearchParams } from "./MemberSearch/MemberSearch";
import { OlderDashboard } from "./OlderDashboard/OlderDashboard";
import { PerformanceDetail, type PerformanceDetailParams } from "./PerformanceDetail/PerformanceDetail";
import { PerformanceHistory } from "./PerformanceHistory/PerformanceHistory";
import { PerformanceList, type PerformanceListParams } from "./PerformanceList/PerformanceList";
import { ProductSales, type ProductSalesParams } from "./ProductSales/ProductSales";
import { TeamDashboard, type TeamDashboardParams } from "./TeamDashboard/TeamDashboard";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.TEAM]: {};
    [screenName.TEAM_NEW]: TeamDashboardParams;
    [screenName.TEAM_SWITCH]: DepartmentSwitchParams;
    [screenName.TEAM_MEMBERINFO]: MemberDetailParams;
    [screenName.TEAM_DETAIL]: DepartmentDetailParams;
    [screenName.TEAM_SALES]: ProductSalesParams;
    [screenName.TEAM_SEARCH]: MemberSearchParams;
    [screenName.CONSULT_FEE]: {};
    [screenName.CONSULT_MONTH]: ConsultMonthParams;
    [screenName.CONSULT_COMMISSION]: FeeDetailParams;
    [screenName.CONSULT_REWARD]: BonusDetailParams;
    [screenName.PERFORMANCE_DETAIL]: PerformanceDetailParams;
    [screenName.PERFORMANCE_LIST]: PerformanceListParams;
    [screenName.PERFORMANCE_HISTORY]: {};
  }
}

export const screens = defineScreens<"team">({
  [screenName.TEAM]: OlderDashboard,
  [screenName.TEAM_NEW]: TeamDashboard,
  [screenName.TEAM_MEMBERINFO]: MemberDetail,
  [screenName.TEAM_DETAIL]: DepartmentDetail,
  [screenName.TEAM_SALES]: ProductSales,
  [screenName.TEAM_SEARCH]: MemberSearch,
  [screenName.TEAM_SWITCH]: DepartmentSwitch,
  [screenName.CONSULT_FEE]: ConsultFees,
  [screenName.CONSULT_MONTH]: ConsultMonth,
  [screenName.CONSULT_COMMISSION]: FeeDetail,
  [screenName.CONSULT_REWARD]: BonusDetail,
  [screenName.PERFORMANCE_DETAIL]: PerformanceDetail,
  [screenName.PERFORMANCE_LIST]: PerformanceList,
  [screenName.PERFORMANCE_HISTORY]: PerformanceHistory,
});
