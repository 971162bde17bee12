import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { insurancePage } from "@/net/links";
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

const forwardedPage = { input: "https://mp.weixin.qq.com/s/deposit-rates", output: `${env.aliyun.cdn}/html/forwarded-273010.html` };

export const screens = defineScreens<"helper">({
  [screenName.LEADS_HELPER_FEEDLIST]: { component: TodaysMoments, example: {} },
  [screenName.LEADS_HELPER_WX]: { component: MomentsHelper, example: {} },
  [screenName.LEADS_HELPER_WX_INSURANCE_LIST]: { component: InsuranceMoments, example: {} },
  [screenName.LEADS_HELPER_WX_LINK]: {
    component: ArticleView,
    example: { uri: `${env.kro.baseH5}/share/discoverNews?value=family-trust` },
  },
  [screenName.INSURANCE_HELPER]: { component: InsuranceHelper, example: { uri: insurancePage("/insurance", {}) } },
  [screenName.LEADS_HELPER_TRANSMIT]: { component: ForwardingAssistant, example: {} },
  [screenName.LEADS_HELPER_TRANSMIT_EDIT]: {
    component: ArticleEditor,
    example: { uri: "https://mp.weixin.qq.com/s/deposit-rates" },
    examples: {
      generated: { media: "GENE_ARTICLE", mediaId: 272001 },
      hostile: { uri: "https://mp.weixin.qq.com/s/five-traps" },
      video: { uri: "https://mp.weixin.qq.com/s/market-in-a-minute" },
      removed: { uri: "https://mp.weixin.qq.com/s/removed" },
      stored: { content: { uri: forwardedPage, title: "存款利率又降了，家里的钱怎么安排？", authorName: "理财小院" } },
    },
  },
  [screenName.LEADS_HELPER_TRANSMIT_TUTORIAL]: { component: Tutorial, example: {} },
  [screenName.LEADS_HELPER_TRANSMIT_GUIDE]: { component: CopiedLink, example: { uri: "https://mp.weixin.qq.com/s/deposit-rates" } },
  [screenName.LEADS_HELPER_TRANSMIT_HISTORY]: { component: ForwardingHistory, example: {} },
  [screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL]: {
    component: ArticleReaders,
    example: { data: { id: 273023 } },
    examples: { unread: { data: { id: 273024 } }, deleted: { data: { id: 1 } } },
  },
});
