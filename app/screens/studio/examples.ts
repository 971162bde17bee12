/*
 * Supplies sample parameters for opening the screens under the "studio" examples, including
 * strategy screens and a dialog. Each key names a screen, and an optional part after "@" tells
 * several examples of the same screen apart. Some values are plain parameters, including API
 * functions that the screen calls itself. Others are functions that build the parameters when
 * called, mostly by loading a record first. The ids must match records that the API returns,
 * because the helpers assert that a record exists instead of handling its absence.
 */
import { readReservation } from "@/cards/Appoint/readReservation";
import { env } from "@/common/env";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import type { ReadReservation } from "@/net/records/Reservation";
import { draftOf } from "./plans/draft/draftOf";

/**
 * Both addresses start from the configured H5 base, so the examples follow the environment they
 * run in.
 */
const media = `${env.kro.baseH5}/media`;
/**
 * Mimics a chosen photo: `name` ends in ".jpg" like a camera file, while `uri` points to an SVG
 * that can be displayed.
 */
const picked = (name: string) => ({ name: `${name}.jpg`, uri: `${env.kro.baseH5}/pictures/cover/${name}.svg` });

/** Returns a reservation of the first customer, as the list of reservations passes it on. */
async function reservation(no: string): Promise<ReadReservation> {
  // Records pass through `readReservation` first, because the screens expect the converted form
  // and not the raw answer.
  const reservations = (await api.getMyReservation({ customerId: 1001 })).data!.map(readReservation);
  // The `!` only silences the type check. If customer 1001 has no reservation with this number,
  // the example receives undefined.
  return reservations.find((one) => one.no === no)!;
}

/**
 * A function and not a stored promise, so importing the examples sends no request.
 */
const plan = async () => (await api.getAssetsDetail({ value: 110003 })).data!;

/** Loads a category of the plan. `amount` is its limit, in 万元. */
const planCategory = async (index: number, amount: number) => ({
  ...draftOf(await plan()).assetsCategory[index]!,
  amount,
  totalAmount: 1000,
  onConfirm: ignore,
});

/**
 * Stands in for callbacks whose result doesn't matter in an example. `planCategory` can use it
 * although it is declared above, because its body runs only after the module has loaded.
 */
const ignore = () => {};

/**
 * `planCategory(0, 500)` takes the first category of the plan and replaces its own `amount` with
 * 500, out of a `totalAmount` of 1000. The index must exist in the plan's draft.
 */
export const examples: ScreenExamples<"studio"> = {
  "studio.appoint@signed": { appointStatus: 3 },
  "studio.appoint@refused": { appointStatus: -1 },
  "studio.appoint@month": {
    api: api.getMyReservation,
    param: { isAll: 0, status: 3 },
    showMiniBar: false,
    showAttachment: false,
    month: true,
  },
  "studio.appoint@disclosed": {
    api: api.myIfaReservationDetail,
    param: { value: 102 },
    showMiniBar: false,
    isDisclosure: true,
    isInvatations: true,
  },
  "studio.appoint.reject": async () => ({ data: await reservation("YY600002") }),
  "studio.appoint.business.modify": async () => ({ appoint: await reservation("YY600009") }),
  "studio.appoint.business.modify@empty": {},
  "studio.appoint.attachment": { api: api.getReserveAttachment, param: { value: 650001 }, isFromAppoint: true },
  "studio.appoint.attachment@customer": {
    api: api.getCustomerAttachmentByClassify,
    param: { objId: 1001, classify: 3 },
    title: "合同文件",
  },
  "studio.appoint.attachment@none": { api: api.getCustomerAttachmentByClassify, param: { objId: 1001, classify: 2 }, title: "资产证明" },
  "studio.appoint.attachment.add": { isFromAppoint: true, valueId: 650001, photos: [picked("身份证正面"), picked("身份证反面")] },
  "studio.appoint.attachment.add@none": { valueId: 1001, classify: 1, photos: [] },
  "studio.appoint.attachment.av": { mediaType: "VIDEO", url: `${media}/market-review.mp4` },
  "studio.appoint.attachment.av@audio": { mediaType: "AUDIO", url: `${media}/morning-broadcast.mp3` },
  "studio.appoint.insurance.improve.info": { reservationId: 680901 },
  "studio.appoint.insurance.upload": { reservationId: 680902 },
  "studio.disclosure.sub.list": async () => ({ disclosure: (await api.getPrdDisclosure({ productId: 20001 })).data![0]! }),
  "studio.disclosure.detail": { disclosureId: 220001, firstProperty: 1 },
  "studio.disclosure.detail@withoutFiles": { disclosureId: 220002, firstProperty: 1 },
  "studio.support.question.detail": {
    answer: "<p>请在<strong>一个工作日</strong>内受理。</p><ol><li>核对客户与金额</li><li>点击“受理”</li></ol>",
  },

  "strategy.list": { api: api.getAssetsList },
  "strategy.list@customers": { api: api.getReservationAssets, value: 500001, hideMiniBar: true },
  "strategy.list@none": { api: api.getReservationAssets, value: 500007, hideMiniBar: true },
  "strategy.detail": { api: api.getAssetsDetail, value: 110003, my: true },
  "strategy.detail@base": { api: api.getAssetsDetail, value: 110001 },
  "strategy.detail@unshared": { api: api.getAssetsDetail, value: 110004 },
  "strategy.detail@single": { api: api.getAssetsDetail, value: 110005, my: true },
  "strategy.detail@customers": { api: api.getReservationAssetsDetail, value: 115002 },
  "strategy.detail@gone": { api: api.getAssetsDetail, value: 1 },
  "strategy.edit": async () => ({ data: await plan() }),
  "strategy.template.list": { onSelect: ignore },
  "strategy.category.add": { amount: 400, totalAmount: 1000, onConfirm: ignore },
  "strategy.category.edit": () => planCategory(0, 500),
  "strategy.category.edit@foreign": () => planCategory(1, 167),
  "strategy.category.list": { onSelect: ignore },
  "strategy.category.product.list": { categoryId: 5001, products: [], onConfirm: ignore },
  "strategy.investor.send": { data: { id: 110003 } },
  "common.box.strategy.investor.send": { onConfirm: ignore },
};
