import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { ArticleEditor } from "./ArticleEditor/ArticleEditor";
import type { ArticleSource } from "./ArticleEditor/loadArticle";
import { ArticleReaders, type ArticleReadersParams } from "./ArticleReaders/ArticleReaders";
import { ArticleView, type ArticleViewParams } from "./ArticleView/ArticleView";
import { CopiedLink, type CopiedLinkParams } from "./CopiedLink/CopiedLink";
import { ForwardingAssistant } from "./ForwardingAssistant/ForwardingAssistant";
import { ForwardingHistory } from "./ForwardingHistory/ForwardingHistory";
import { InsuranceHelper, type InsuranceHelperParams } from "./InsuranceHelper/InsuranceHelper";
import { InsuranceMoments } from "./MomentsHelper/InsuranceMoments";
import { MomentsHelper } from "./MomentsHelper/MomentsHelper";
import { TodaysMoments } from "./TodaysMoments/TodaysMoments";
import { Tutorial } from "./Tutorial/Tutorial";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_HELPER_WX]: {};
    [screenName.LEADS_HELPER_WX_INSURANCE_LIST]: {};
    [screenName.LEADS_HELPER_WX_LINK]: ArticleViewParams;
    [screenName.INSURANCE_HELPER]: InsuranceHelperParams;
    [screenName.LEADS_HELPER_TRANSMIT]: {};
    [screenName.LEADS_HELPER_TRANSMIT_EDIT]: ArticleSource;
    [screenName.LEADS_HELPER_TRANSMIT_TUTORIAL]: {};
    [screenName.LEADS_HELPER_TRANSMIT_GUIDE]: CopiedLinkParams;
    [screenName.LEADS_HELPER_TRANSMIT_HISTORY]: {};
    [screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL]: ArticleReadersParams;
  }
}

export const screens = defineScreens<"helper">({
  [screenName.LEADS_HELPER_FEEDLIST]: TodaysMoments,
  [screenName.LEADS_HELPER_WX]: MomentsHelper,
  [screenName.LEADS_HELPER_WX_INSURANCE_LIST]: InsuranceMoments,
  [screenName.LEADS_HELPER_WX_LINK]: ArticleView,
  [screenName.INSURANCE_HELPER]: InsuranceHelper,
  [screenName.LEADS_HELPER_TRANSMIT]: ForwardingAssistant,
  [screenName.LEADS_HELPER_TRANSMIT_EDIT]: ArticleEditor,
  [screenName.LEADS_HELPER_TRANSMIT_TUTORIAL]: Tutorial,
  [screenName.LEADS_HELPER_TRANSMIT_GUIDE]: CopiedLink,
  [screenName.LEADS_HELPER_TRANSMIT_HISTORY]: ForwardingHistory,
  [screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL]: ArticleReaders,
});
