import { enumType } from "@/common/enumType";
import type { affairs as calls } from "@/net/calls/affairs";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import { mostWanted } from "../figures/mostWanted";
import { listedProducts, productBy } from "../figures/products";
import { shownProducts } from "../figures/recommendations";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import { affairsKindOf } from "../seed/affairsKinds";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { affairsMaterials } from "./affairsMaterials";
import { answersFor } from "./answersFor";

const { PRD_ING, PRD_END } = enumType.transactionProductStatus;
const { TRANSACTION_SERVICE } = enumType.productFirstProperty;

export const affairs = answersFor<typeof calls>({
  queryByPage: ({ productSortId }, request) =>
    request.rows(listedProducts(request.state, TRANSACTION_SERVICE, productSortId).map((product) => affairsRow(product, request))),

  queryRecommond: (_sent, request) =>
    request.rows(mostWanted(request.state, ({ family }) => family === TRANSACTION_SERVICE).map((product) => affairsRow(product, request))),

  getBusinessByIds: ({ entProductIds = [] }, request) =>
    shownProducts(request.state, entProductIds, TRANSACTION_SERVICE).map((product) => affairsRow(product, request)),

  getBusinessProductDetail: ({ id }, request) => affairsRow(affairsProduct(request, id), request),
  queryLmDetailByOutId: ({ outId }, request) => affairsRow(affairsProduct(request, outId), request),
  selectByProductId: ({ productId }, request) => ({ attachmentVoList: affairsMaterials(affairsProduct(request, productId), request) }),
});

/** Also one that has been withdrawn: its page tells. */
function affairsProduct({ state }: AnswerRequest, named: unknown): Product {
  const product = productBy(state, named);
  return product?.family === TRANSACTION_SERVICE ? product : refuse("产品不存在");
}

export function affairsRow({ id, outId, name, categoryId, price, state }: Product, request: AnswerRequest): AffairsProduct {
  const { country, labels } = affairsKindOf(name);
  return {
    id,
    outId,
    name,
    typeId: categoryId,
    defaultPictureAddress: request.picture(pictureOf("product", name)),
    price: `${price}万元起`,
    productStatus: state === "on sale" ? PRD_ING : PRD_END,
    productStatusStr: state === "on sale" ? "预约中" : "已约满",
    countryStr: country,
    productLabelVoList: labels.map((label) => ({ name: label })),
  };
}
