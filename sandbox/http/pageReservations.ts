import type { IncomingMessage, ServerResponse } from "node:http";
import { enumType } from "@/common/enumType";
import { asRecord, parseJson } from "@/common/outsideValues";
import { ownCustomer } from "../answers/customers/ownCustomer";
import { addReservation } from "../changes/reservations";
import { approvedAdviser } from "../platform/approvedAdviser";
import type { Platform } from "../platform/Platform";
import { Refusal, refuse } from "../platform/Refusal";
import { productBy } from "../selectors/products";
import { readMessage } from "./Message";
import { sendJson } from "./sendJson";

const { TRANSACTION_SERVICE, INS_SERVICE } = enumType.productFirstProperty;
const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

export const reservationPath = "/reserve";

/** Stores a reservation from the page of an insurance or an affairs service, where the adviser has chosen a customer. */
export async function handleReservation(platform: Platform, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const sent = asRecord(parseJson((await readMessage(request)).body.toString())) ?? {};
  try {
    reserve(platform, sent);
    sendJson(response, {});
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    sendJson(response, { msg: error.message }, 400);
  }
}

const categories: Readonly<Record<number, number>> = { [TRANSACTION_SERVICE]: BUSINESS, [INS_SERVICE]: INSURANCE };

function reserve(platform: Platform, { productId, customerId, token }: Record<string, unknown>): void {
  const { state } = platform;
  const { id: adviserId } = approvedAdviser(platform, String(token)) ?? refuse("请重新登录");
  const product = productBy(state, productId);
  const category = product && categories[product.family];
  if (!category) return refuse("产品不存在");
  if (product.state !== "on sale") refuse("该产品已停止预约");
  const customer = ownCustomer(state, adviserId, customerId);
  addReservation(state, {
    category,
    adviserId,
    customerId: customer.id,
    productId: product.id,
    reservationAmount: product.price,
    reservationDate: Date.now(),
  });
}
