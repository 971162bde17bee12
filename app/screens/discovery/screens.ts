import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { sourceType } from "@/net/records/sourceType";
import { ActivityDetail, type ActivityDetailParams } from "./ActivityDetail/ActivityDetail";
import { ActivityList, type ActivityListParams } from "./ActivityList/ActivityList";
import { ActivitySearch, type ActivitySearchParams } from "./ActivitySearch/ActivitySearch";
import { ArticleDetail, type ArticleDetailParams } from "./ArticleDetail/ArticleDetail";
import { ArticleList, type ArticleListParams } from "./ArticleList/ArticleList";
import { Enrollment, type EnrollmentParams } from "./Enrollment/Enrollment";
import { EnrollmentEdit, type EnrollmentEditParams } from "./Enrollment/EnrollmentEdit";
import { EnrollmentInfo, type EnrollmentInfoParams } from "./Enrollment/EnrollmentInfo";
import { FormerCustomers } from "./FormerCustomers/FormerCustomers";
import { LinkViewer, type LinkViewerParams } from "./LinkViewer/LinkViewer";
import { PartnerSignUps, type PartnerSignUpsParams } from "./PartnerSignUps/PartnerSignUps";
import { SharePoster, type SharePosterParams } from "./SharePoster/SharePoster";
import { SignUps, type SignUpsParams } from "./SignUps/SignUps";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.DISCOVERY_CONTENT_DETAIL]: ArticleDetailParams;
    [screenName.DISCOVERY_CONTENT_LIST]: ArticleListParams;
    [screenName.DISCOVERY_DISPLAY_LINK]: LinkViewerParams;
    [screenName.DISCOVERY_ACTIVITY_LIST]: ActivityListParams;
    [screenName.DISCOVERY_ACTIVITY_DETAIL]: ActivityDetailParams;
    [screenName.DISCOVERY_ACTIVITY_SEARCH]: ActivitySearchParams;
    [screenName.DISCOVERY_ACTIVITY_APPLY]: SignUpsParams;
    [screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL]: PartnerSignUpsParams;
    [screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID]: {};
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT]: EnrollmentParams;
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO]: EnrollmentInfoParams;
    [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT]: EnrollmentEditParams;
    [screenName.SHAREPOSTER]: SharePosterParams;
  }
}

const { baseH5 } = env.kro;

const salon = {
  no: "HD140001",
  name: "年末资产配置沙龙：把明年的钱安排好",
  pictureUrl: `${baseH5}/pictures/activity/${encodeURIComponent("年末资产配置沙龙：把明年的钱安排好")}.svg`,
  startTime: "2026-12-26 14:00:00",
  endTime: "2026-12-26 17:00:00",
  addressStr: "浦东新区世纪大道 100 号 28 楼",
  invitePeopleNum: 60,
  activityLabelStr: ["资产配置", "小型沙龙"],
};

const film = {
  id: 170002,
  title: "利率下行，存款该怎么放",
  speakerName: "陈静怡",
  summary: "存款利率一年里降了三次。这一讲用一张表说清楚：哪些钱该留在活期，哪些钱可以锁定三年，哪些钱要换一个地方。",
};

export const screens = defineScreens<"discovery">({
  [screenName.DISCOVERY_CONTENT_DETAIL]: {
    component: ArticleDetail,
    example: { param: { value: 120001 } },
    examples: {
      recommended: { param: { value: 120002 } },
      insurance: { param: { value: 120007, subscribeCategory: "保险" }, type: sourceType.INSURE },
      shared: { param: { value: "autumn-outlook" }, type: sourceType.SHARE },
    },
  },
  [screenName.DISCOVERY_CONTENT_LIST]: { component: ArticleList, example: {}, examples: { insurance: { isInsuranceEntry: true } } },
  [screenName.DISCOVERY_DISPLAY_LINK]: { component: LinkViewer, example: { uri: `${baseH5}/share/product?value=kp20001` } },
  [screenName.DISCOVERY_ACTIVITY_LIST]: { component: ActivityList, example: {} },
  [screenName.DISCOVERY_ACTIVITY_DETAIL]: {
    component: ActivityDetail,
    example: { activity: { no: "HD140001" } },
    examples: { internal: { activity: { no: "HD140004" } }, past: { activity: { no: "HD140005" } } },
  },
  [screenName.DISCOVERY_ACTIVITY_APPLY]: {
    component: SignUps,
    example: { activityId: "HD140002" },
    examples: { own: { activityId: "HD140001" }, past: { activityId: "HD140005" } },
  },
  [screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL]: {
    component: PartnerSignUps,
    example: { activityId: "HD140002", item: { outsideAdvisorId: 102, outsideAdvisorName: "周明远" } },
    examples: { none: { activityId: "HD140001", item: { outsideAdvisorId: 102, outsideAdvisorName: "周明远" } } },
  },
  [screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID]: { component: FormerCustomers, example: {} },
  [screenName.DISCOVERY_ACTIVITY_SEARCH]: { component: ActivitySearch, example: { queryString: "会" } },
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT]: { component: Enrollment, example: { activityId: "HD140001" } },
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO]: {
    component: EnrollmentInfo,
    example: { id: 150029 },
    examples: { approved: { id: 150001 } },
  },
  [screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT]: {
    component: EnrollmentEdit,
    example: { data: { id: 150029, remarkName: "袁玉兰", remarkNumber: "1", signUpDes: "素食，下午四点前要先走。" } },
  },
  [screenName.SHAREPOSTER]: {
    component: SharePoster,
    example: { type: "ACTIVITY", data: salon },
    examples: { film: { type: "MEDIA", data: film } },
  },
});
