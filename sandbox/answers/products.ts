import { enumType } from "@/common/enumType";
import type { products as calls } from "@/net/calls/products";
import type { Product } from "@/net/records/Product";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import { answersFor } from "./answersFor";

const WITHDRAWN = 100006;
const ON_SALE = 3;

export const products = answersFor<typeof calls>({
  getProductPage: ({ id }, { state }) => productDetail(state, id),
  getProductDetail: ({ id, value }: { id?: unknown; value?: unknown }, { state }) => productDetail(state, id ?? value),
});

function productDetail({ products: all }: State, wanted: unknown): Product {
  const product = all.find(({ id, family }) => id === Number(wanted) && family === enumType.productFirstProperty.INVEST_SERVICE);
  if (!product || product.state === "withdrawn" || product.state === "hidden") return refuse("产品已下架", WITHDRAWN);
  const { id, outId, name } = product;
  return { id, outId, name, releaseStatus: ON_SALE };
}
