import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { comingSoon } from "@/screen/ComingSoon";
import { VisitorDetail, type VisitorDetailParams } from "./VisitorDetail/VisitorDetail";
import { VisitorTags, type VisitorTagsParams } from "./VisitorTags/VisitorTags";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_TRACK_DETAIL]: VisitorDetailParams;
    [screenName.LEADS_TRACK_TAG_ADD]: VisitorTagsParams;
  }
}

const visitor = { wechatId: "900001", unionid: "union900001", nickName: "海阔天空" };

export const screens = defineScreens<"clues">({
  [screenName.LEADS_INVESTOR_LIST]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_ALARM]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_ALARM_SHARE]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_ALARM_TRANSMIT]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_DETAIL]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_MERGE]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_ADD_TRACKING]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_GUIDE]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_INVESTOR]: comingSoon(),
  [screenName.LEADS_MARKETING_CLUE_ANALYSIS]: comingSoon(),
  [screenName.LEADS_TRACK_LIST]: comingSoon(),
  [screenName.LEADS_TRACK_LIST_SEARCH]: comingSoon(),
  [screenName.LEADS_TRACK_INCREASE]: comingSoon(),
  [screenName.LEADS_TRACK_INCREASE_DETAIL]: comingSoon(),
  [screenName.LEADS_TRACK_DETAIL]: {
    component: VisitorDetail,
    example: { customer: visitor },
    examples: { allTags: { customer: { wechatId: "900004", nickName: "岁月静好🌸" } }, unknown: { customer: {} } },
  },
  [screenName.LEADS_TRACK_TAG_ADD]: { component: VisitorTags, example: { customer: visitor } },
});
