import { type FormRecord, returnsList, type Paging, v2 } from "../call";
import type { AdviserRef } from "../records/AdviserRef";
import type { AffairsMaterial } from "../records/AffairsMaterial";
import type { AffairsProduct } from "../records/AffairsProduct";
import type { Id } from "../records/Id";

interface AffairsQuery extends AdviserRef, Paging {
  /** 3 returns the products on offer. */
  publishStatus: number;
  /** The category's id. */
  productSortId: Id;
  field: "sortNum";
}

interface Recommendation extends AdviserRef, Paging {
  /** 1 for the home pages, "2" for the business card. */
  toChannel: number | string;
}

/** Transaction services ("事务服务"). */
export const affairs = {
  queryByPage: returnsList(v2<AffairsQuery, AffairsProduct[]>("lm", "lm-web.entProduct.queryByPage")),
  queryRecommond: returnsList(v2<Recommendation, AffairsProduct[]>("lm", "lm-web.entProduct.queryRecommond")),
  queryLmDetailByOutId: v2<AdviserRef & { outId: string }, AffairsProduct>("lm", "lm-web.entProduct.selectByOutId"),
  getBusinessProductDetail: v2<AdviserRef & { id: Id }, AffairsProduct>("lm", "lm-web.entProduct.selectById"),
  /** Takes the parameters that the product's web page passes to the app. */
  selectByProductId: v2<FormRecord, { attachmentVoList?: AffairsMaterial[] }>("lm", "lm-web.entProduct.selectByProductId"),
  getBusinessByIds: returnsList(
    v2<AdviserRef & { entProductIds: Id[] }, AffairsProduct[]>("lm", "lm-web.entProduct.selectByEntProductIds"),
  ),
};
