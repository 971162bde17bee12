import { get, returnsList, type NoParams, type Paging, saves, v3 } from "../call";
import type { ContentCategory, FeedBanner, FeedItem } from "../records/FeedItem";
import type { Id } from "../records/Id";
import type { MomentsPost } from "../records/MomentsPost";
import type { ContentReader, NewOwnerContent, OwnerContent } from "../records/OwnerContent";
import type { Page } from "../records/Page";
import type { OfficialAccount, WechatArticle } from "../records/WechatArticle";

/** Without a category all items are returned. */
type CategoryQuery = { categoryId?: Id } & Paging;

/** Ready-made posts for WeChat moments, and articles that the adviser forwards. */
export const moments = {
  listMomentsCategory: returnsList(get<NoParams, ContentCategory[]>("/api/v1/content/category/list")),
  listMomentsRecommendation: get<CategoryQuery, Page<MomentsPost>>("/api/v1/content/recommendation/list"),
  listMomentsContent: get<CategoryQuery, Page<MomentsPost>>("/api/v1/content/list"),
  listInsMomentsContent: get<CategoryQuery, Page<MomentsPost>>("/api/v2/content/listIns"),
  getV2ContentCategoryList: returnsList(get<Paging, ContentCategory[]>("/api/v2/content/category/list")),
  getV2ContentList: get<CategoryQuery, Page<FeedItem>>("/api/v2/content/list"),
  getFeedBannerList: get<CategoryQuery, Page<FeedBanner>>("/api/v1/headline/banner/list"),
  saveOwnerContent: saves(v3<NewOwnerContent, OwnerContent>("/api/v1/user/content", { dataType: "json" }), "listMomentsHistoryArticle"),
  getOwnerContent: get<{ ownerContentId: Id }, OwnerContent>("/api/v1/user/content"),
  listMomentsHistoryArticle: get<Paging, Page<OwnerContent>>("/api/v1/user/content/list"),
  deleteMomentsHistoryArticle: saves(
    get<{ ownerContentId: Id }>("/api/v1/user/content/delete"),
    "listMomentsHistoryArticle",
    "getMarketingList",
  ),
  listActivityReceiver: get<{ realm: "OWNER_CONTENT"; entityId: Id } & Paging, Page<ContentReader>>("/api/v1/activity/receiver/list"),
  /** Returns the articles that colleagues forward most. */
  listWechatArticle: get<Paging, Page<WechatArticle>>("/api/v1/user/content/share"),
  /** Returns the articles of the enterprise's own account. */
  listWechatArticleFromWechatPublic: get<Paging, OfficialAccount>("/api/v1/user/content/wechat/article"),
};
