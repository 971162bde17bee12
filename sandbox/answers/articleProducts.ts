/*
 * Looks up the named products in one call and joins the three lists it returns. The result is
 * ordered by family, with investments first, then insurance, then affairs, whatever the order of
 * the ids.
 */
import { enumType } from "@/common/enumType";
import type { ArticleProduct } from "@/net/records/Article";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { relatedProducts } from "./products/relatedProducts";

const { TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** What an article recommends, all families in one list. */
export function articleProducts(named: readonly unknown[], request: AnswerRequest): ArticleProduct[] {
  const wanted = named.map((prdId) => ({ prdId }));
  // A family that is absent adds nothing.
  const { investList = [], instList = [], lmList = [] } = relatedProducts(wanted, request);
  // An investment without a firstProperty counts as INVEST_SERVICE, and INVEST_SERVICE_NEW is
  // nested in npdcVo.
  return [
    ...investList.map(({ firstProperty = INVEST_SERVICE, ...product }) =>
      firstProperty === INVEST_SERVICE_NEW
        ? { firstProperty, prdId: product.prdId, name: product.name, npdcVo: product }
        : { firstProperty, ...product },
    ),
    ...instList.map((product) => ({ firstProperty: INS_SERVICE, ...product })),
    ...lmList.map((product) => ({ firstProperty: TRANSACTION_SERVICE, ...product })),
  ];
}
