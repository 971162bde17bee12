import { enumType } from "@/common/enumType";
import type { ProductFamily } from "@/common/enumType/products";
import { isFund } from "@/common/productItemModel/ProductFields";
import type { products as calls } from "@/net/calls/products";
import type { Product } from "@/net/records/Product";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Product as SeededProduct } from "../../seed/products";
import { repayWayOf, sectionOf } from "../../seed/productTexts";
import { mostReserved } from "../../selectors/mostReserved";
import { categoryOf, isListed, kindOf, listedProducts, netValuesOf, productBy, remainingAmount } from "../../selectors/products";
import { answersFor } from "../answersFor";
import { investmentRow, newTemplateDetail, olderDetail } from "./investmentRecord";
import { announcementsOf, productFiles } from "./productFiles";
import { relatedProducts } from "./relatedProducts";
import { expectedIncome, repaymentsOf } from "./repayments";

const { INVEST_SERVICE, INVEST_SERVICE_NEW, INS_SERVICE, TRANSACTION_SERVICE } = enumType.productFirstProperty;

const WITHDRAWN = 100006;
/** The bit of the reservation settings that requires the customer's risk level to match the product's. */
const MATCHES_RISK = 2;

const familyNames: Record<ProductFamily, string> = {
  [INVEST_SERVICE]: "投资服务",
  [INVEST_SERVICE_NEW]: "投资服务",
  [INS_SERVICE]: "保险服务",
  [TRANSACTION_SERVICE]: "事务服务",
};

export const products = answersFor<typeof calls>({
  categoryList: (_sent, request) =>
    request.listPage(
      request.state.categories.map((category) => ({
        ...category,
        propertyName: `${familyNames[category.firstProperty]}/${category.name}`,
      })),
    ),

  getPrdCategoryList: ({ firstProperty }, { state }) => ({
    list: state.categories.filter((category) => category.firstProperty === Number(firstProperty)).map(({ id, name }) => ({ id, name })),
  }),

  getProductList: ({ categoryId, productName = "" }, request) =>
    request.rowsPage(
      listedProducts(request.state, INVEST_SERVICE, categoryId)
        .filter(({ name }) => name.includes(productName))
        .map((product) => ({ ...investmentRow(product, request), productCategoryName: categoryOf(request.state, product).name })),
    ),

  relatedProductList: ({ searchList = [] }, request) => relatedProducts(searchList, request),

  getRecommendProduct: (_sent, request) => recommendedProducts(request),

  productReservationConfig: () => MATCHES_RISK,

  getProductPage({ id }, request) {
    const product = classicProduct(id, request);
    return isListed(product) ? newTemplateDetail(product, request) : refuse("产品已下架", WITHDRAWN);
  },

  getProductDetail: ({ id, value }: { id?: unknown; value?: unknown }, request) =>
    olderDetail(classicProduct(id ?? value, request), request),

  getProductDetailByOutId: ({ outId }, request) => investmentRow(classicProduct(outId, request), request),

  getNetValue: ({ productId, beginDate = "", endDate = "" }, request) =>
    netValuesOf(classicProduct(productId, request)).filter(({ date }) => date >= beginDate && (!endDate || date <= endDate)),
  getHistoryNetValue({ value }, request) {
    const list = netValuesOf(classicProduct(value, request)).toReversed();
    return { totalCount: list.length, list };
  },

  getRepayType({ id }, request) {
    const product = classicProduct(id, request);
    return { repayWay: isFund({ property: kindOf(request.state, product) }) ? "" : repayWayOf(product) };
  },
  getTailLinkDes: ({ productId, type }, request) => sectionOf(classicProduct(productId, request), type ?? ""),
  getProductAttach: ({ productId }, request) => ({
    attachList: request.rowsPage(productFiles(classicProduct(productId, request), request)).rows,
  }),
  getProductAnnouncement: ({ value }, request) => request.rowsPage(announcementsOf(classicProduct(value, request), request)),

  getQuota: ({ value }, request) => remainingAmount(request.state, classicProduct(value, request)),
  calcuIncome: ({ productId, signAmount }, request) => expectedIncome(classicProduct(productId, request), Number(signAmount)),
  calcuRepay: ({ productId, signAmount, payDate }, request) =>
    request.rowsPage(repaymentsOf(classicProduct(productId, request), Number(signAmount), payDate ?? "")),
});

/** Returns the most reserved investment of each category. */
export function recommendedProducts(request: RequestContext): Product[] {
  const { state } = request;
  const investments = state.categories.filter(
    ({ firstProperty }) => firstProperty === INVEST_SERVICE || firstProperty === INVEST_SERVICE_NEW,
  );
  return investments.flatMap((category) =>
    mostReserved(state, ({ categoryId }) => categoryId === category.id)
      .slice(0, 1)
      .map((product) => investmentRow(product, request)),
  );
}

function classicProduct(requestedId: unknown, { state }: RequestContext): SeededProduct {
  const product = productBy(state, requestedId);
  return product?.family === INVEST_SERVICE ? product : refuse("产品不存在");
}
