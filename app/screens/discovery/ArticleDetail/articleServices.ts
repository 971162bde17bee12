import { recommendedServices } from "@/cards/RelatedProduct/recommendedServices";
import type { PressedService, RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { api, enumType, asArray, asId, asNumber, asRecord, asString } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { ArticleProduct } from "@/net/records/Article";

const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** Returns the services that an article recommends, grouped by kind. The groups have no headings, because the page has its own. */
export function articleServices(products: readonly ArticleProduct[]): RelatedServices {
  const ofFamily = (...families: number[]) => products.filter(({ firstProperty }) => families.includes(Number(firstProperty)));
  const services = recommendedServices({
    investList: ofFamily(INVEST_SERVICE, INVEST_SERVICE_NEW).map(({ npdcVo, ...product }) => ({
      ...product,
      ...npdcVo,
      firstProperty: product.firstProperty,
    })),
    instList: ofFamily(INS_SERVICE),
    lmList: ofFamily(TRANSACTION_SERVICE),
  });
  return { ...services, hideServiceSlogan: true, hideINSSlogan: true, hideLMSlogan: true };
}

const MAX_INSURANCES = 3;

/** Loads the insurances that the adviser recommends below every insurance article. */
export async function ownInsurances(entId: number): Promise<ApiResult<ArticleProduct[]>> {
  const place = { position: "ARTICLE_INS", realm: "INS", status: "PUBLISHED", page: 0, pageSize: MAX_INSURANCES } as const;
  const { data: entries, ...reply } = normalizeReply(await api.getMarketingList(place));
  const ids = asArray(entries?.content).flatMap(({ entity }) => entity?.entityId ?? []);
  if (!reply.success || ids.length === 0) return { ...reply, data: [] };
  const { data: products, ...answer } = normalizeReply(await api.getInsProductListByIds({ entId, productIds: ids.join("_") }));
  return {
    ...answer,
    data: asArray(products).map(({ productId: prdId, productName: prdName, minPic: smallPic, ...product }) => ({
      firstProperty: INS_SERVICE,
      prdId,
      prdName,
      smallPic,
      ...product,
    })),
  };
}

/** Adds the adviser's insurances to the products of an article, without duplicates. */
export function withInsurances(products: readonly ArticleProduct[], own: readonly ArticleProduct[]): ArticleProduct[] {
  const isIncluded = (insurance: ArticleProduct) =>
    products.some(({ firstProperty, prdId }) => Number(firstProperty) === INS_SERVICE && isSameId(prdId, insurance.prdId));
  return [...products, ...own.filter((product) => !isIncluded(product))];
}

/**
 * Returns the service that a link in the article's text opens. The page sends `kind` and `sent` when the link is pressed. Returns
 * undefined if `sent` contains no id.
 */
export function linkedService(kind: "product" | "transaction" | "ins", sent: unknown): PressedService | undefined {
  const product = asRecord(sent) ?? {};
  const id = asId(product.prdId) ?? asId(product.no);
  const name = asString(product.name) ?? "";
  if (id === undefined) return undefined;
  if (kind === "transaction") return { type: "LM", id, name };
  if (kind === "ins") return { type: "INS", productId: id, productName: name };
  return {
    type: "KRO",
    id,
    name,
    no: asString(product.no),
    templateId: asId(product.templateId),
    firstProperty: asNumber(product.firstProperty),
    newTemplate: asNumber(product.newTemplate),
  };
}
