import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import { defineScreens } from "@/navigation/defineScreens";
import type { ForwardAlarm, ShareAlarm } from "@/net/records/Alarm";
import type { Clue } from "@/net/records/Clue";
import { Alarms } from "./Alarms/Alarms";
import { ClueDetail, type ClueDetailParams } from "./ClueDetail/ClueDetail";
import { ClueGuide } from "./ClueGuide/ClueGuide";
import { ClueMerge, type ClueMergeParams } from "./ClueMerge/ClueMerge";
import { ClueTalkAdd, type ClueTalkAddParams } from "./ClueTalkAdd/ClueTalkAdd";
import { ConvertedCustomers } from "./ConvertedCustomers/ConvertedCustomers";
import { CustomerClues, type CustomerCluesParams } from "./CustomerClues/CustomerClues";
import { ForwardDetail, type ForwardDetailParams } from "./ForwardDetail/ForwardDetail";
import { MarketingAnalysis } from "./MarketingAnalysis/MarketingAnalysis";
import { MarketingClues } from "./MarketingClues/MarketingClues";
import { NewVisitors } from "./NewVisitors/NewVisitors";
import { ShareDetail, type ShareDetailParams } from "./ShareDetail/ShareDetail";
import { VisitorDetail, type VisitorDetailParams } from "./VisitorDetail/VisitorDetail";
import { VisitorPath, type VisitorPathParams } from "./VisitorPath/VisitorPath";
import { Visitors } from "./Visitors/Visitors";
import { VisitorSearch, type VisitorSearchParams } from "./VisitorSearch/VisitorSearch";
import { VisitorTags, type VisitorTagsParams } from "./VisitorTags/VisitorTags";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_INVESTOR_LIST]: CustomerCluesParams;
    [screenName.LEADS_MARKETING_CLUE_ALARM]: Partial<MaybeSignedIn>;
    [screenName.LEADS_MARKETING_CLUE_ALARM_SHARE]: ShareDetailParams;
    [screenName.LEADS_MARKETING_CLUE_ALARM_TRANSMIT]: ForwardDetailParams;
    [screenName.LEADS_MARKETING_CLUE]: {};
    [screenName.LEADS_MARKETING_CLUE_DETAIL]: ClueDetailParams;
    [screenName.LEADS_MARKETING_CLUE_MERGE]: ClueMergeParams;
    [screenName.LEADS_MARKETING_CLUE_ADD_TRACKING]: ClueTalkAddParams;
    [screenName.LEADS_MARKETING_CLUE_INVESTOR]: {};
    [screenName.LEADS_MARKETING_CLUE_GUIDE]: {};
    [screenName.LEADS_TRACK_LIST]: {};
    [screenName.LEADS_TRACK_LIST_SEARCH]: VisitorSearchParams;
    [screenName.LEADS_TRACK_INCREASE]: {};
    [screenName.LEADS_TRACK_INCREASE_DETAIL]: VisitorPathParams;
    [screenName.LEADS_MARKETING_CLUE_ANALYSIS]: {};
    [screenName.LEADS_TRACK_DETAIL]: VisitorDetailParams;
    [screenName.LEADS_TRACK_TAG_ADD]: VisitorTagsParams;
  }
}

const visitor = { wechatId: "900001", unionid: "union900001", nickName: "海阔天空" };

const ownShare: ShareAlarm = {
  shareId: "sh700042",
  time: "2026-03-08T09:30:00",
  header: { type: "SHARE_CHAT", title: "稳盈季季鑫 47 号", respondent: { realm: "PRODUCT", entityId: "kp20047" } },
};

const friendsForward: ForwardAlarm = {
  ...ownShare,
  shareId: "sh700312",
  avatar: "/pictures/avatar/韩永康.svg",
  nickname: "韩永康",
};

const clue = { wechatInfoId: "900001", investorId: 900001, nickName: "海阔天空" };

const convertedClue: Clue = {
  wechatInfoId: "900002",
  investorId: 900002,
  nickName: "小确幸",
  register: true,
  registerId: 1036,
  registerTypeStr: "注册转化",
  timeLastRegisted: "2026-03-09T10:00:00",
};

export const screens = defineScreens<"clues">({
  [screenName.LEADS_INVESTOR_LIST]: { component: CustomerClues, example: { param: { value: 1001 } } },
  [screenName.LEADS_MARKETING_CLUE_ALARM]: { component: Alarms, example: {} },
  [screenName.LEADS_MARKETING_CLUE_ALARM_SHARE]: { component: ShareDetail, example: { item: ownShare } },
  [screenName.LEADS_MARKETING_CLUE_ALARM_TRANSMIT]: { component: ForwardDetail, example: { item: friendsForward } },
  [screenName.LEADS_MARKETING_CLUE]: { component: MarketingClues, example: {} },
  [screenName.LEADS_MARKETING_CLUE_DETAIL]: {
    component: ClueDetail,
    example: { data: convertedClue },
    examples: { unconverted: { data: clue } },
  },
  [screenName.LEADS_MARKETING_CLUE_MERGE]: { component: ClueMerge, example: { data: clue } },
  [screenName.LEADS_MARKETING_CLUE_ADD_TRACKING]: {
    component: ClueTalkAdd,
    example: { investorId: 900001, investorName: "海阔天空" },
  },
  [screenName.LEADS_MARKETING_CLUE_GUIDE]: { component: ClueGuide, example: {} },
  [screenName.LEADS_MARKETING_CLUE_INVESTOR]: { component: ConvertedCustomers, example: {} },
  [screenName.LEADS_MARKETING_CLUE_ANALYSIS]: { component: MarketingAnalysis, example: {} },
  [screenName.LEADS_TRACK_LIST]: { component: Visitors, example: {} },
  [screenName.LEADS_TRACK_LIST_SEARCH]: {
    component: VisitorSearch,
    example: { searchType: "TRACK_LIST" },
    examples: { new: { searchType: "TRACK_INCREASE" } },
  },
  [screenName.LEADS_TRACK_INCREASE]: { component: NewVisitors, example: {} },
  [screenName.LEADS_TRACK_INCREASE_DETAIL]: {
    component: VisitorPath,
    example: { item: { wechatInfoId: "900073", unionid: "union900073", nickName: "田安琪" } },
  },
  [screenName.LEADS_TRACK_DETAIL]: {
    component: VisitorDetail,
    example: { customer: visitor },
    examples: { allTags: { customer: { wechatId: "900004", unionid: "union900004", nickName: "岁月静好🌸" } }, unknown: { customer: {} } },
  },
  [screenName.LEADS_TRACK_TAG_ADD]: { component: VisitorTags, example: { customer: visitor } },
});
