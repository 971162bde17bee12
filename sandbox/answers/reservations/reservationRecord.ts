import { enumType } from "@/common/enumType";
import type { Reservation as ReservationRecord } from "@/net/records/Reservation";
import { dateTimeText, dayOf } from "../../dates";
import type { State } from "../../seed";
import { priceText, unitOf } from "../../seed/productTexts";
import type { Reservation } from "../../seed/reservations";
import { inYuan } from "../../selectors/amounts";
import { kindOf } from "../../selectors/products";
import { customerOf, productOf } from "../../selectors/reservations";
import { statesOf } from "../../selectors/reservationStates";

const { KRO } = enumType.reservationType.reservationCategory;
const { YUAN, WAN_YUAN, WAN_CURRENCY } = enumType.reservationType.unit;
const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** Returns a reservation as its own adviser sees it. */
export function reservationRecord(reservation: Reservation, state: State): ReservationRecord {
  const { id, no, category, serviceId, createTime, reservationDate, signDate, departure, memo, rejectReason } = reservation;
  const { policyState, ...states } = statesOf(reservation);
  const product = productOf(reservation, state);
  const customer = customerOf(reservation, state);
  const { ownerName = customer?.name, insuredName = customer?.name } = reservation;
  return {
    id,
    no,
    // All investments are stored with the same category. This record has another one for products with a layout of their own.
    category: product.family === INVEST_SERVICE_NEW ? INVEST_SERVICE_NEW : category,
    ...states,
    // The services send these three records as JSON text.
    productInfo: JSON.stringify({
      id: product.id,
      productNo: product.no,
      name: product.name,
      price: priceText(product),
      categoryProperty: kindOf(state, product),
      departureDate: departure && dayOf(departure),
    }),
    customerInfo: JSON.stringify({ id: reservation.customerId, name: customer?.name, mobile: customer?.mobile }),
    otherInfo: JSON.stringify({
      [category === KRO ? "kroId" : "id"]: serviceId,
      // The names are unknown until the order is filled in.
      ...(policyState && { policyState, ownerName, insuredName }),
    }),
    ...amountsOf(reservation, product.currency),
    createTime: dateTimeText(createTime),
    reservationDate: dateTimeText(reservationDate),
    signDate: signDate && dateTimeText(signDate),
    memo,
    rejectReason,
  };
}

/** Amounts below 10,000 yuan are in yuan. A contract in another currency also has its amount in yuan. */
function amountsOf({ reservationAmount, signAmount, foreignAmount }: Reservation, currency?: number) {
  if (foreignAmount === undefined && reservationAmount < 1)
    return { reservationAmount: inYuan(reservationAmount), signAmount: signAmount && inYuan(signAmount), unit: YUAN };
  if (foreignAmount === undefined) return { reservationAmount, signAmount, unit: WAN_YUAN };
  return {
    reservationAmount: foreignAmount,
    ...(signAmount !== undefined && { foreignSignAmount: foreignAmount, signAmount: inYuan(signAmount) }),
    unit: WAN_CURRENCY,
    currency,
  };
}

/**
 * Returns a cooperating adviser's reservation for the adviser who has invited them. `status` is a code of the investment
 * service, and `signAmountForeignCurrency` is in yuan in spite of its name.
 */
export function disclosedRecord(reservation: Reservation, state: State): ReservationRecord {
  const { status, signDate, signAmount } = reservation;
  const product = productOf(reservation, state);
  const customer = customerOf(reservation, state);
  return {
    ...reservationRecord(reservation, state),
    status,
    productName: product.name,
    customerName: customer?.name,
    mobile: customer?.mobile,
    currentUnit: unitOf(product),
    signAmountForeignCurrency: signAmount && inYuan(signAmount),
    performanceDate: signDate && dateTimeText(signDate),
  };
}
