import { enumType } from "@/common/enumType";
import type { affairs as calls } from "@/net/calls/affairs";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import { mostWanted } from "../figures/mostWanted";
import { isListed } from "../figures/products";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { affairsKindOf } from "../seed/affairsKinds";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { answersFor } from "./answersFor";

const { PRD_ING, PRD_END } = enumType.transactionProductStatus;

export const affairs = answersFor<typeof calls>({
  queryByPage: ({ productSortId }, request) =>
    request.rows(
      request.state.products
        .filter((product) => product.categoryId === Number(productSortId) && isListed(product))
        .map((product) => affairsRow(product, request)),
    ),

  queryRecommond: (_sent, request) =>
    request.rows(
      mostWanted(request.state, ({ family }) => family === enumType.productFirstProperty.TRANSACTION_SERVICE).map((product) =>
        affairsRow(product, request),
      ),
    ),
});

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
