import { enumType } from "@/common/enumType";
import type { insurance as calls } from "@/net/calls/insurance";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import type { InsuranceRates } from "@/net/records/InsuranceRates";
import { accept, reject, remove } from "../../changes/reservations";
import { isTrue } from "../../platform/isTrue";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import { insuranceKindOf } from "../../seed/insuranceKinds";
import { pictureOf } from "../../seed/pictureOf";
import type { Product } from "../../seed/products";
import { priceText } from "../../seed/productTexts";
import { feeRateOf, performanceRates } from "../../seed/productWorth";
import { inYuan } from "../../selectors/amounts";
import { mostReserved } from "../../selectors/mostReserved";
import { listedProducts } from "../../selectors/products";
import { shownProducts } from "../../selectors/recommendations";
import { answersFor } from "../answersFor";
import { reservationToHandle } from "../reservations/reservationToHandle";

const { INS_SERVICE } = enumType.productFirstProperty;
const { INSURANCE } = enumType.reservationType.reservationCategory;

export const insurance = answersFor<typeof calls>({
  isAreaOpenIns: () => true,
  insSupportFerno: () => 1,

  hotInsurance: (_sent, request) =>
    request
      .contentPage(mostReserved(request.state, ({ family }) => family === INS_SERVICE))
      .content.map((product) => insuranceProduct(product, request)),

  productAvailable: ({ categoryId }, request) =>
    request.contentPage(listedProducts(request.state, INS_SERVICE, categoryId).map((product) => insuranceProduct(product, request))),

  searchProductAvailable: ({ productName = "" }, request) =>
    request.contentPage(
      listedProducts(request.state, INS_SERVICE)
        .filter(({ name }) => name.includes(productName))
        .map((product) => insuranceProduct(product, request)),
    ),

  openAvailable: (_sent, request) =>
    request.contentPage(
      request.state.products
        .filter(({ family, state }) => family === INS_SERVICE && state === "on sale")
        .map((product) => insuranceProduct(product, request)),
    ),

  getInsProductListByIds: ({ productIds = "" }, request) =>
    shownProducts(request.state, productIds.split("_"), INS_SERVICE).map((product) => insuranceProduct(product, request)),

  getInsProductDetail: ({ productId }, request) => insuranceProduct(listedInsurance(request.state, productId), request),
  getInsProductRate: ({ productId }, { state }) => ratesOf(listedInsurance(state, productId)),

  comparisonAvailableProducts({ productId }, { state }) {
    const product = listedInsurance(state, productId);
    const isAlike = ({ name }: Product) => insuranceKindOf(name) === insuranceKindOf(product.name);
    const others = listedProducts(state, INS_SERVICE).filter((one) => one !== product);
    const rows = (products: Product[]) => products.map(({ id, name }) => ({ productId: id, productName: name }));
    return { 同类产品: rows(others.filter(isAlike)), 其他产品: rows(others.filter((one) => !isAlike(one)).slice(0, MAX_OTHER_KINDS)) };
  },

  insReservationHandle({ reservationId, state }, request) {
    if (isTrue(state)) accept(reservationToHandle(request, "受理", INSURANCE, reservationId));
    else reject(reservationToHandle(request, "拒绝", INSURANCE, reservationId));
  },
  insReservationDelete: ({ reservationId }, request) => remove(reservationToHandle(request, "删除", INSURANCE, reservationId)),
});

/** Maximum number of products under 其他产品, which can be compared with the chosen product. */
const MAX_OTHER_KINDS = 8;

const listedInsurance = (state: State, requestedId: unknown): Product =>
  listedProducts(state, INS_SERVICE).find(({ id }) => id === Number(requestedId)) ?? refuse("产品已下架");

const toHalfPercent = (rate: number) => Math.round(rate * 2) / 2;

/** Returns the adviser's rates by payment period. Longer periods earn more, most of it in the first year. */
function ratesOf(product: Product): InsuranceRates {
  const { name } = product;
  const periods = (insuranceKindOf(name).payment.match(/\d+/g) ?? ["1"]).map(Number);
  const rateList = periods.map((paymentPeriod) => {
    const first = feeRateOf(product) * Math.sqrt(paymentPeriod / Math.max(...periods));
    const charge = (year: number, part: number) => (year > paymentPeriod ? 0 : toHalfPercent(first * part));
    return {
      paymentPeriod,
      firstServiceCharge: charge(1, 1),
      secondServiceCharge: charge(2, 1 / 3),
      thirdServiceCharge: charge(3, 1 / 6),
      fourthServiceCharge: charge(4, 1 / 10),
      fifthServiceCharge: charge(5, 1 / 10),
    };
  });
  return { productName: name, rateList, discountRate: `<p>各缴费期均为 ${100 * performanceRates[product.family]}%。</p>` };
}

const { ACTION_TYPE_ONLINE_PAY, ACTION_TYPE_ONLINE_ORDER } = enumType.reservationType.insActionType;

/**
 * Returns how a product is ordered. Every third one is paid online, at an address to which the app appends the recommending
 * adviser.
 */
export const paymentOf = (id: number, { origins }: Pick<RequestContext, "origins">) =>
  id % 3 === 0
    ? { actionType: ACTION_TYPE_ONLINE_PAY, productDetailUrl: `${origins.pagesOrigin}/policy/product/${id}?reference=` }
    : { actionType: ACTION_TYPE_ONLINE_ORDER };

export function insuranceProduct(product: Product, request: RequestContext): InsuranceProduct {
  const { id, name, price } = product;
  const { lights } = insuranceKindOf(name);
  return {
    productId: id,
    productName: name,
    ...paymentOf(id, request),
    minPic: request.picture(pictureOf("insurance", name)),
    productLightSpot: lights[id % lights.length],
    referencePremium: inYuan(price),
    referencePremiumDisplay: `${priceText(product)}/年起`,
    maxRate: feeRateOf(product),
  };
}
