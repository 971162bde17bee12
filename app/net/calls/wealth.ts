import { type GatewayPaging, returnsList, v2 } from "../call";
import type { WealthArticle } from "../records/WealthArticle";

/** The tag of the articles that the app shows as wealth news. */
const tagId = "8a8080856ed563a0016ed58041d60006";

interface WealthArticleQuery extends GatewayPaging {
  field?: "createTime";
  direction?: "desc";
}

export const wealth = {
  selectFortunePageByTagId: returnsList(
    v2<WealthArticleQuery, WealthArticle[]>("webApi", "webapi.fortune.pageByTagId", { fixed: { tagId } }),
  ),
  getFortuneInfoById: v2<[id: string], WealthArticle>("webApi", "webapi.fortune.infoById", { record: (id) => ({ id }) }),
};
