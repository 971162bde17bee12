/*
 * Supplies sample parameters for opening the product screens. Entries that differ only after the
 * `@` are variants of one screen. Simple parameters are plain objects, while those that consist of
 * server records are async functions, which fetch the records when they are called. The fixed ids
 * have to exist in the data behind `api`, or these functions yield incomplete parameters or throw.
 */
import { readReservation } from "@/cards/Appoint/readReservation";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { chinaDay } from "@/common/serverTime";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import type { DetailModuleProps } from "./DetailModules/DetailModuleProps";
import type { ProductPosterParams } from "./ProductPoster/ProductPoster";

const { INVEST_SERVICE_NEW, INS_SERVICE } = enumType.productFirstProperty;
const { shareEntityType } = enumType;

/**
 * Spread into the poster, the modules and the `service.v2.detail` entries, so one change here
 * reaches them all.
 */
const configured = { no: "NP50001", templateId: 611 };
/**
 * The name is percent-encoded in the address because it contains Chinese characters, and stays
 * plain in `productName`.
 */
const poster: ProductPosterParams = {
  ...configured,
  uri: `${env.kro.baseH5}/pictures/poster/${encodeURIComponent("启航混合策略私募基金")}.svg`,
  productName: "启航混合策略私募基金",
  advisorShareConfig: 1,
};

/** Returns the parameters for a module of the example product. The sandbox numbers the modules from 1, in the order of their tabs. */
const moduleOf = (moduleTypeId: number): DetailModuleProps => ({
  ...configured,
  moduleTypeId,
  productName: poster.productName,
  advisorShareConfig: 1,
});

/**
 * The `!` has no effect at run time: without `data` in the reply this resolves to `undefined`, and
 * a caller that destructures it throws.
 */
const product = async (id: number) => (await api.getProductPage({ id })).data!;

/**
 * `moduleOf` runs while this object is being built, so `configured` and `poster` have to be
 * defined above it. In the variants, `no` comes after the spread in order to win: `{
 * ...configured, no: "NP50002" }` keeps template 611 and replaces only the number.
 */
export const examples: ScreenExamples<"products"> = {
  "service.list@insurance": { data: { type: [INS_SERVICE] } },
  "service.detail": { product: { id: 20001 } },
  "service.detail@fund": { product: { id: 20101 } },
  "service.detail@older": { product: { id: 20202 }, newTemplate: 0 },
  "service.detail.netvalue": async () => ({ netValueList: (await api.getHistoryNetValue({ value: 20101 })).data!.list! }),
  "service.detail.basicinfo": async () => ({ productDetail: await product(20001) }),
  "service.detail.item": { item: { key: "1", name: "风险揭示" }, productId: 20001 },
  "service.detail.item@files": { item: { key: "6", name: "项目附件", value: "20001" }, productId: 20001 },
  "service.detail.item@accounts": async () => {
    const { id: productId, name: productName, tailFields } = await product(20001);
    // The item is looked up by its key instead of being written out, so it carries the value that
    // the server gave this product.
    return { productId, productName, item: tailFields!.find(({ key }) => key === enumType.productTailType.PRD_ACCOUNT.value)! };
  },
  "service.marketingcopy": { id: 20001 },
  "service.appoint": { productId: 20201, newTemplate: 1 },
  "service.appoint@configured": { productNo: configured.no, type: INVEST_SERVICE_NEW },
  "service.appoint@changed": async () => {
    // Goes through `readReservation` because the code below reads `no`, `productInfo` and
    // `category` from its result, not from the raw reply.
    const reservations = (await api.getMyReservation({ customerId: 1001 })).data!.map(readReservation);
    // The reservation must be among those of customer 1001. If it isn't, reading `productInfo` in
    // the next line throws.
    const appoint = reservations.find(({ no }) => no === "YY600002")!;
    return { productId: appoint.productInfo!.id, modified: true, appoint, type: appoint.category };
  },
  "service.repayment": { product: { productId: 20201, reservationDate: chinaDay(), reservationAmount: 100 } },
  "service.raiseAccount": { product: { id: 20201 } },
  "service.onlineins": { uri: `${env.kro.insH5}/product?id=40001` },
  "service.onlineins@paid": async () => {
    const insurance = (await api.getInsProductDetail({ entId: 11, productId: 40005, onSale: true })).data!;
    return { uri: insurance.productDetailUrl!, insurance, shareType: shareEntityType.H5 };
  },
  "service.transaction.detail": { uri: `${env.kro.h5}/productDetailLM.html?value=30001` },
  "service.information": { params: { productId: 30001 } },
  "service.v2.detail": { product: configured },
  "service.v2.detail@soldOut": { product: { ...configured, no: "NP50002" } },
  "service.v2.detail@withdrawn": { product: { ...configured, no: "NP50003" } },
  "service.detail.material": moduleOf(1),
  "service.detail.detail": moduleOf(2),
  "service.detail.value": moduleOf(3),
  "service.detail.basicinformation": moduleOf(4),
  "service.detail.account": moduleOf(5),
  "service.detail.train": moduleOf(6),
  "service.detail.attachment": moduleOf(7),
  "service.v2.poster": poster,
  "service.v2.poster@watermarked": { ...poster, showWatermark: true },
  "service.v2.poster.setting": poster,
  "service.wealth.detail": { id: "CF125001" },
};
