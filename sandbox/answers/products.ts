import { enumType } from "@/common/enumType";
import { isFund } from "@/common/productItemModel/ProductFields";
import type { products as calls } from "@/net/calls/products";
import type { Product } from "@/net/records/Product";
import { mostWanted } from "../figures/mostWanted";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { ProductCategory, Product as SeededProduct } from "../seed/products";
import { answersFor } from "./answersFor";
import { dateTimeText } from "./dateText";

const { INVEST_SERVICE, INVEST_SERVICE_NEW, INS_SERVICE, TRANSACTION_SERVICE } = enumType.productFirstProperty;

const WITHDRAWN = 100006;
const ON_SALE = 3;
/** The bit of the reservation settings that matches a customer's risk level with the product's. */
const MATCHES_RISK = 2;

const familyNames: Record<number, string> = {
  [INVEST_SERVICE]: "投资服务",
  [INVEST_SERVICE_NEW]: "投资服务",
  [INS_SERVICE]: "保险服务",
  [TRANSACTION_SERVICE]: "事务服务",
};

export const products = answersFor<typeof calls>({
  categoryList: (_sent, { state }) => ({
    list: state.categories.map((category) => ({ ...category, propertyName: `${familyNames[category.firstProperty]}/${category.name}` })),
  }),

  getRecommendProduct: (_sent, { state }) => recommendedProducts(state),

  productReservationConfig: () => MATCHES_RISK,

  getProductPage: ({ id }, { state }) => productDetail(state, id),
  getProductDetail: ({ id, value }: { id?: unknown; value?: unknown }, { state }) => productDetail(state, id ?? value),
});

/** The most wanted investment of each category. */
export function recommendedProducts(state: State): Product[] {
  const investments = state.categories.filter(
    ({ firstProperty }) => firstProperty === INVEST_SERVICE || firstProperty === INVEST_SERVICE_NEW,
  );
  return investments.flatMap((category) =>
    mostWanted(state, ({ categoryId }) => categoryId === category.id)
      .slice(0, 1)
      .map((product) => investmentRow(product, category)),
  );
}

function productDetail({ products: all, categories }: State, wanted: unknown): Product {
  const product = all.find(({ id, family }) => id === Number(wanted) && family === INVEST_SERVICE);
  if (!product || product.state === "withdrawn" || product.state === "hidden") return refuse("产品已下架", WITHDRAWN);
  return {
    ...investmentRow(
      product,
      categories.find(({ id }) => id === product.categoryId)!,
    ),
    releaseStatus: ON_SALE,
  };
}

/** Which of its values a product with a layout of its own shows, and where. */
const layoutStyleFieldVos = [
  { fieldCode: "title", fieldKey: "name", fieldName: "产品名称" },
  { fieldCode: "stress", fieldKey: "annualReturn", fieldName: "业绩比较基准" },
  { fieldCode: "assist_one", fieldKey: "term", fieldName: "期限" },
  { fieldCode: "assist_two", fieldKey: "publishScale", fieldName: "发行规模" },
];

export function investmentRow(
  { id, outId, no, name, annualReturn = 0, term = 0, price, quota }: SeededProduct,
  { firstProperty, property }: ProductCategory,
): Product {
  const row = { id, outId, name, firstProperty, newTemplate: 1, annualReturn: `${annualReturn}%`, term: `${term}个月` };
  if (no) {
    const dataJson = { name, annualReturn, annualReturnStr: row.annualReturn, term, termStr: row.term, publishScale: quota * 10_000 };
    return { ...row, no, templateId: property, layoutStyleFieldVos, dataJson };
  }
  const netValue = { netValue: (1 + annualReturn / 100).toFixed(4), netValueDate: dateTimeText(Date.now() - 86_400_000).slice(0, 10) };
  return { ...row, property, categoryProperty: property, minAmount: price, currencyUnit: "万", ...(isFund({ property }) && netValue) };
}
