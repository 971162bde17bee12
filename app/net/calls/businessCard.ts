import { get, returnsList, type NoParams, type Paging, v1 } from "../call";
import type { ArticleSummary } from "../records/Article";
import type { Id } from "../records/Id";
import type { Page } from "../records/Page";
import type { Product } from "../records/Product";

/** The contents of the adviser's business card besides the adviser's own data. */
export const businessCard = {
  informationDetailList: returnsList(v1<{ value: Id[] }, ArticleSummary[]>("/investor/informationDetailList.json", { token: false })),
  productDetailList: returnsList(
    v1<[record: { value: Id[] }, withToken?: boolean], Product[]>("/investor/productDetailList.json", {
      token: (_record, withToken = false) => withToken,
    }),
  ),
  /** Returns the number of the adviser's clues. */
  getMarketingInvestorCount: get<NoParams, number>("/api/v1/activity/investor/count"),
  /** Returns the latest visitors of an adviser's card. */
  getActivityWechatList: get<[outId: string], Page<{ avatar?: string }>>("/api/v1/activity/wechat/list", {
    record: (userId) => ({ userId }),
  }),
  getBusinessHomePageKROServiceAndActivity: v1<NoParams>("/advisor/getRecommands.json"),
  getBusinessHomePageNews: returnsList(v1<Paging, ArticleSummary[]>("/common/content/list.json")),
};
