import { enumType } from "@/common/enumType";
import type { disclosures as calls } from "@/net/calls/disclosures";
import type { Notice } from "@/net/records/Notice";
import type { Disclosure, ProductDisclosure } from "@/net/records/ProductDisclosure";
import { dateTimeText } from "../dates";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { State } from "../seed";
import type { DisclosedFile } from "../seed/disclosures";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { messagesOf } from "../selectors/agenda";
import { productBy } from "../selectors/products";
import { answersFor } from "./answersFor";

const { CONSULTING_SERVICE } = enumType.MessageType;
const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;

export const disclosures = answersFor<typeof calls>({
  getPrdDisclosure({ productNo, productId }, request) {
    const { state } = request;
    const requestedId = productNo ?? productId;
    return request.rowsPage(
      disclosedOf(state, requestedId === undefined ? state.products : [productBy(state, requestedId) ?? refuse("产品不存在")]),
    );
  },

  searchPrdDisclosure: ({ productName = "" }, request) =>
    request.rowsPage(
      disclosedOf(
        request.state,
        request.state.products.filter(({ name }) => name.includes(productName)),
      ),
    ),

  getPrdDisclosureDetail: ({ id }, request) => detail(id, false, request),
  getNewPrdDisclosureDetail: ({ no }, request) => detail(no, true, request),

  /** Returns the customers' requests for a consultation, which the message centre also lists. */
  searchNotice(_sent, request) {
    const { state, adviser } = request;
    const consultations = messagesOf(state, adviser.id).filter(({ type }) => type === CONSULTING_SERVICE);
    return request.rowsPage(
      consultations.map(({ params, time, picture }) => ({
        ...(params as Pick<Notice, "source">),
        createTime: dateTimeText(time),
        wechatPic: picture && request.picture(picture),
        ...bookedProduct(params, state),
      })),
    );
  },
});

/** Returns the products that have disclosures. */
const disclosedOf = (state: State, products: Product[]) =>
  products.map((product) => disclosed(product, state)).filter((product) => product.disclosures?.length);

function disclosed({ id, no, name, family: firstProperty, categoryId }: Product, state: State): ProductDisclosure {
  return {
    productId: no ?? id,
    productName: name,
    firstProperty,
    categoryName: state.categories.find((category) => category.id === categoryId)?.name,
    disclosures: state.disclosures
      .filter(({ productId }) => productId === id)
      .map((entry) => ({ id: entry.id, firstProperty, introduction: entry.text, createTime: dateTimeText(entry.time) })),
  };
}

/**
 * Returns a disclosure. Products with a layout of their own have a separate call, which sets `isOfLayoutProduct`. Each of
 * the two calls finds only the disclosures of its own products.
 */
function detail(id: unknown, isOfLayoutProduct: boolean, request: RequestContext): Disclosure {
  const { products, disclosures: all } = request.state;
  const entry = all.find((known) => known.id === Number(id));
  const product = products.find((known) => known.id === entry?.productId);
  if (!entry || !product || (product.family === INVEST_SERVICE_NEW) !== isOfLayoutProduct) return refuse("该信息披露不存在");
  return {
    introduction: entry.text,
    createTime: dateTimeText(entry.time),
    attachments: entry.attachments?.map((file) => attachment(file, product, request)),
  };
}

function attachment({ name, kind }: DisclosedFile, { outId }: Product, request: RequestContext) {
  if (kind === "document") return { attachmentName: `${name}.pdf`, url: `${request.origins.pagesOrigin}/media/product/${outId}.pdf` };
  // The app recognizes pictures by the file extension, but doesn't know "svg".
  return { attachmentName: `${name}.png`, url: request.picture(pictureOf("poster", name)).replace(/svg$/, "png") };
}

function bookedProduct({ source, objId }: Record<string, unknown>, state: State) {
  const product = source === enumType.noticeSource.service ? productBy(state, objId) : undefined;
  return product && { productType: product.family, newTemplate: product.isOlder ? 0 : 1 };
}
