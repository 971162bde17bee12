import { get, returnsList, type NoParams, type Paging, v1, v2 } from "../call";
import type { Article, ArticleCategory, ArticleSummary } from "../records/Article";
import type { GeneratedArticle, GeneratedArticleRow } from "../records/GeneratedArticle";
import type { ByValue, Id } from "../records/Id";
import type { Page } from "../records/Page";
import { sourceType } from "../records/sourceType";

interface WechatVideo {
  idx: number;
  /** The id of the message that contains the article. `biz` identifies the account that has published it. */
  mid: string;
  biz: string;
  wx_token: string;
  vids: string;
}

const articlePath = "/common/content/detail.json";
const otherPaths: Record<number, string> = {
  [sourceType.SHARE]: "/common/content/shareDetail.json",
  [sourceType.INSURE]: "/common/content/subscribeDetail.json",
};

/** News of the enterprise, and the articles that the platform writes. */
export const articles = {
  getContentList: returnsList(v1<{ categoryId?: Id } & Paging, ArticleSummary[]>("/advisor/informationList.json")),
  /** `type` is a value of `sourceType`. */
  getDetailInfo: v1<ByValue & { type?: number }, Article>(
    { routes: [articlePath, ...Object.values(otherPaths)], pick: ({ type = sourceType.ARTICLE }) => otherPaths[type] ?? articlePath },
    { record: ({ type: _type, ...record }) => record },
  ),
  listArticleCategory: returnsList(v2<NoParams, ArticleCategory[]>("krores", "krores.infomationCategory.search")),
  getInformationCategory: returnsList(v2<NoParams, ArticleCategory[]>("krores", "krores.infomationCategory.searchApp")),
  getGenArticleDetail: get<[id: Id], GeneratedArticle>(
    { routes: ["/api/v1/mini/article/:id/cache"], pick: (id) => `/api/v1/mini/article/${encodeURIComponent(id)}/cache` },
    { base: "geneApi", record: () => ({}) },
  ),
  /** Returns the address at which a video of a WeChat article can be played. */
  getVideoCovers: get<WechatVideo, { videoObj: { video_url: string } }>("v1/data/dash/wechat/getvideocovers", { base: "dataApi" }),
  getArticle: get<{ category: string } & Paging, Page<GeneratedArticleRow>>("/api/v1/mini/article/timeline", { base: "geneApi" }),
};
