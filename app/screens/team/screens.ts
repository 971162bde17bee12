import { DateX } from "@/common/DateX";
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

/** The previous month. In the sandbox, a part of its fees is paid, and it has a bonus. */
const lastMonth = new DateX(new Date().getFullYear(), new Date().getMonth() - 1);
const ofLastMonth = { statisticsMonth: lastMonth.format("YYYY-MM"), title: lastMonth.format("YYYY年MM月") };

const productSales = [
  {
    name: "稳盈季季鑫一号",
    values: [
      { name: "预约金额", value: "320万元" },
      { name: "完成金额", value: "200万元" },
    ],
  },
  { name: "启航混合策略私募基金", values: [{ name: "预约金额", value: "150万元" }, { name: "完成金额" }] },
];

export const screens = defineScreens<"team">({
  [screenName.TEAM]: { component: OlderDashboard, example: {} },
  [screenName.TEAM_NEW]: {
    component: TeamDashboard,
    example: { isFirstEntry: true },
    examples: { newBranch: { currentDept: { code: "D13" } } },
  },
  [screenName.TEAM_MEMBERINFO]: { component: MemberDetail, example: { item: { id: 101 } } },
  [screenName.TEAM_DETAIL]: {
    component: DepartmentDetail,
    example: { title: "华东财富管理中心", deptCode: "D1" },
    examples: { empty: { title: "南京分公司（筹）", deptCode: "D13" } },
  },
  [screenName.TEAM_SALES]: { component: ProductSales, example: { data: productSales }, examples: { empty: { data: [] } } },
  [screenName.TEAM_SEARCH]: { component: MemberSearch, example: { currentDept: { code: "D1" } } },
  [screenName.TEAM_SWITCH]: { component: DepartmentSwitch, example: { currentDept: { code: "D112" } } },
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
