/*
 * Answers calls about products of the family TRANSACTION_SERVICE. Lists take their products from
 * selectors, while calls for a single product go through affairsProduct, which refuses what isn't
 * in the family. Apart from the attachments, the answers are built by affairsRow, so a product
 * looks the same in a list and on its own page.
 */
import { enumType } from "@/common/enumType";
import type { affairs as calls } from "@/net/calls/affairs";
import type { AffairsMaterial } from "@/net/records/AffairsMaterial";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import { affairsKindOf } from "../seed/affairsKinds";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { priceText } from "../seed/productTexts";
import { mostReserved } from "../selectors/mostReserved";
import { listedProducts, productBy } from "../selectors/products";
import { shownProducts } from "../selectors/recommendations";
import { answersFor } from "./answersFor";

const { PRD_ING, PRD_END } = enumType.transactionProductStatus;
const { TRANSACTION_SERVICE } = enumType.productFirstProperty;

export const affairs = answersFor<typeof calls>({
  // The listed products become rows first, and rowsPage then gets the complete list.
  queryByPage: ({ productSortId }, request) =>
    request.rowsPage(listedProducts(request.state, TRANSACTION_SERVICE, productSortId).map((product) => affairsRow(product, request))),

  queryRecommond: (_sent, request) =>
    request.rowsPage(
      mostReserved(request.state, ({ family }) => family === TRANSACTION_SERVICE).map((product) => affairsRow(product, request)),
    ),

  // A call without entProductIds is treated as one with an empty list.
  getBusinessByIds: ({ entProductIds = [] }, request) =>
    shownProducts(request.state, entProductIds, TRANSACTION_SERVICE).map((product) => affairsRow(product, request)),

  // This call and the next two name the product by id, outId and productId, but share one lookup.
  // They therefore rely on productBy to match either kind of id.
  getBusinessProductDetail: ({ id }, request) => affairsRow(affairsProduct(request, id), request),
  queryLmDetailByOutId: ({ outId }, request) => affairsRow(affairsProduct(request, outId), request),
  selectByProductId: ({ productId }, request) => ({ attachmentVoList: materialsOf(affairsProduct(request, productId), request) }),
});

/** Finds withdrawn products, too. Their page shows the status. */
function affairsProduct({ state }: RequestContext, requestedId: unknown): Product {
  const product = productBy(state, requestedId);
  // An unknown id gives undefined, whose family can't match, so it is refused with the same
  // message as a product of another family.
  return product?.family === TRANSACTION_SERVICE ? product : refuse("产品不存在");
}

/**
 * Also used for products in articles, so a change to these fields shows there, too.
 */
export function affairsRow(product: Product, request: RequestContext): AffairsProduct {
  const { id, outId, name, categoryId, state } = product;
  // Country and labels hang on the product's name, not on its id, so renaming a product can change
  // both.
  const { country, labels } = affairsKindOf(name);
  // Any state but "on sale" counts as ended, in the status code as well as in its text. The price
  // is a lower bound: if priceText returns "368元", the row says "368元起".
  return {
    id,
    outId,
    name,
    typeId: categoryId,
    defaultPictureAddress: request.picture(pictureOf("product", name)),
    price: `${priceText(product)}起`,
    productStatus: state === "on sale" ? PRD_ING : PRD_END,
    productStatusStr: state === "on sale" ? "预约中" : "已约满",
    countryStr: country,
    productLabelVoList: labels.map((label) => ({ name: label })),
  };
}

/** Returns one file of each kind that the app can open, and a spreadsheet, which it can't open. */
const materialsOf = ({ outId, name }: Product, { origins: { pagesOrigin } }: RequestContext): AffairsMaterial[] =>
  [
    ["服务手册.pdf", `/media/product/${outId}.pdf`],
    ["办理流程.jpg", pictureOf("poster", name)],
    ["专家讲解.mp4", "/media/market-review.mp4"],
    ["客户问答录音.mp3", "/media/morning-broadcast.mp3"],
    ["费用测算表.xlsx", `/media/product/${outId}.xlsx`],
  ].map(([file, path]) => ({ name: file!, linkUrl: pagesOrigin + path }));
