import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { CommentHeadline, type CommentHeadlineParams } from "./CommentHeadline/CommentHeadline";
import { CopiedOverview, type CopiedOverviewParams } from "./CopiedOverview/CopiedOverview";
import { MorningPaper, type MorningPaperParams } from "./MorningPaper/MorningPaper";
import { OlderProductPicker } from "./OlderProductPicker/OlderProductPicker";
import type { OlderProductPickerParams } from "./OlderProductPicker/OlderProductPickerParams";
import { PaperArticle, type PaperArticleParams } from "./PaperArticle/PaperArticle";
import { InsurancePosters } from "./PosterGallery/InsurancePosters";
import { PosterGallery } from "./PosterGallery/PosterGallery";
import { PosterMaker, type PosterMakerParams } from "./PosterMaker/PosterMaker";
import { ProductPicker } from "./ProductPicker/ProductPicker";
import type { ProductPickerParams } from "./ProductPicker/ProductPickerParams";
import { ReplaceHeadline, type ReplaceHeadlineParams } from "./ReplaceHeadline/ReplaceHeadline";
import { SharePoster, type SharePosterParams } from "./SharePoster/SharePoster";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_HEADLINE]: MorningPaperParams;
    [screenName.LEADS_HEADLINE_REPLACE]: ReplaceHeadlineParams;
    [screenName.LEADS_HEADLINE_COMMENT]: CommentHeadlineParams;
    [screenName.LEADS_HEADLINE_COPY]: CopiedOverviewParams;
    [screenName.LEADS_HEADLINE_ARTICLE_DETAIL]: PaperArticleParams;
    [screenName.LEADS_HEADLINE_SHARE_POSTER]: SharePosterParams;
    [screenName.LEADS_POSTER]: {};
    [screenName.LEADS_POSTER_INSURANCE_LIST]: {};
    [screenName.LEADS_POSTER_PRODUCE]: PosterMakerParams;
    [screenName.LEADS_ADD_ALL_PRODUCT]: ProductPickerParams;
    [screenName.LEADS_HEADLINE_ADD_PRODUCT]: OlderProductPickerParams;
  }
}

const { morningPaper, kro, activity } = enumType.type;
const { baseH5 } = env.kro;

const items = [
  {
    id: "190007-TF1",
    title: "央行开展逆回购操作，消费板块回暖",
    content: "央行以利率招标方式开展逆回购操作，维护月末流动性合理充裕。",
    templateId: "TF",
    templateIdRelated: "TM",
  },
  {
    id: "190007-TM1",
    title: "社会消费品零售总额同比增速回升",
    content: "服务消费增长快于商品消费，线下客流恢复明显。",
    templateId: "TM",
    templateIdRelated: "TM",
  },
];
const headline = { type: "FINANCE", id: "190007-U2", title: "财经头条", templateId: "TF", items: items.slice(0, 1) } as const;
const paper = { id: 190007, title: "财经早报", timeLastUpdated: "2024-12-23T07:30:00" };
const quotes = ["000001.SH", "399001.SZ", "HSI.HI", "SPX.GI"].map((name, index) => ({
  index_name: name,
  now: 3367.99 * (index + 1),
  change: 16.72 - 12 * index,
  pct_change: 0.005 - 0.003 * index,
}));
const poster = { id: 200001, uri: `${baseH5}/pictures/poster/${encodeURIComponent("早安，财富")}.svg` };

export const screens = defineScreens<"headline">({
  [screenName.LEADS_HEADLINE]: { component: MorningPaper, example: {}, examples: { earlier: { id: 190004 } } },
  [screenName.LEADS_HEADLINE_REPLACE]: {
    component: ReplaceHeadline,
    example: { data: [{ ...headline }, { id: "190007-U4", title: "宏观要闻", templateId: "TM", items: items.slice(1) }] },
  },
  [screenName.LEADS_HEADLINE_COMMENT]: { component: CommentHeadline, example: { data: { ...headline, editable: true } } },
  [screenName.LEADS_HEADLINE_COPY]: { component: CopiedOverview, example: { data: items, day: "2024-12-23" } },
  [screenName.LEADS_HEADLINE_ARTICLE_DETAIL]: { component: PaperArticle, example: { url: `${baseH5}/share/discoverNews?value=article-1` } },
  [screenName.LEADS_HEADLINE_SHARE_POSTER]: {
    component: SharePoster,
    example: { data: { headlineOrigin: paper, item: headline } },
    examples: {
      overview: { data: { headlineOrigin: paper, item: { type: "OVERVIEW", id: "190007-U1", title: "今日速览", items } } },
      quotes: {
        data: { headlineOrigin: paper, item: { type: "STOCK", id: "190007-U3", title: "市场行情", date: "2024-12-23", items: quotes } },
      },
      item: { data: { headlineOrigin: paper, item: { id: "190007-U4", title: "宏观要闻", items }, index: 1 } },
      picture: { data: { posterType: "FEED_SINGLE_IMAGE", item: { avatar: poster.uri }, itemId: 271010 } },
    },
  },

  [screenName.LEADS_POSTER]: { component: PosterGallery, example: {} },
  [screenName.LEADS_POSTER_INSURANCE_LIST]: { component: InsurancePosters, example: {} },
  [screenName.LEADS_POSTER_PRODUCE]: { component: PosterMaker, example: { data: poster }, examples: { own: {} } },

  [screenName.LEADS_ADD_ALL_PRODUCT]: {
    component: ProductPicker,
    example: { type: morningPaper, entityId: 190007, maxSelectCount: 3, minSelectCount: 0, addIds: [{ id: 20001, firstProperty: 1 }] },
    examples: {
      investments: { type: kro, ids: [20001], maxSelectCount: 3 },
      activities: { type: activity, ids: ["HD140001"], maxSelectCount: 3 },
    },
  },
  [screenName.LEADS_HEADLINE_ADD_PRODUCT]: { component: OlderProductPicker, example: { addLeads: true, ids: [20001] } },
});
