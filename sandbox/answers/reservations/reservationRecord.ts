import { enumType } from "@/common/enumType";
import type { Reservation as ReservationRecord } from "@/net/records/Reservation";
import { dateTimeText, dayOf } from "../../dates";
import { inYuan } from "../../figures/amounts";
import { kindOf } from "../../figures/products";
import { customerOf, productOf } from "../../figures/reservations";
import { statesOf } from "../../figures/reservationStates";
import type { State } from "../../seed";
import { unitOf } from "../../seed/productTexts";
import type { Reservation } from "../../seed/reservations";

const { KRO } = enumType.reservationType.reservationCategory;
const { WAN_YUAN, WAN_CURRENCY } = enumType.reservationType.unit;
const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** What its own adviser sees of a reservation. */
export function reservationRecord(reservation: Reservation, state: State): ReservationRecord {
  const { id, no, category, serviceId, createTime, reservationDate, signDate, departure, memo, rejectReason } = reservation;
  const { policyState, ...states } = statesOf(reservation);
  const product = productOf(reservation, state);
  const customer = customerOf(reservation, state);
  const { ownerName = customer?.name, insuredName = customer?.name } = reservation;
  return {
    id,
    no,
    // Only here a product with a layout of its own has a category of its own.
    category: product.family === INVEST_SERVICE_NEW ? INVEST_SERVICE_NEW : category,
    ...states,
    // The services hand these records on as text.
    productInfo: JSON.stringify({
      id: product.id,
      productNo: product.no,
      name: product.name,
      price: `${product.price}${unitOf(product)}`,
      categoryProperty: kindOf(state, product),
      departureDate: departure && dayOf(departure),
    }),
    customerInfo: JSON.stringify({ id: reservation.customerId, name: customer?.name, mobile: customer?.mobile }),
    otherInfo: JSON.stringify({
      [category === KRO ? "kroId" : "id"]: serviceId,
      // Nobody is named before the order.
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

/** With a contract in another currency goes what it comes to in yuan. */
function amountsOf({ reservationAmount, signAmount, foreignAmount }: Reservation, currency?: number) {
  if (foreignAmount === undefined) return { reservationAmount, signAmount, unit: WAN_YUAN };
  return {
    reservationAmount: foreignAmount,
    ...(signAmount !== undefined && { foreignSignAmount: foreignAmount, signAmount: inYuan(signAmount) }),
    unit: WAN_CURRENCY,
    currency,
  };
}

/** What the adviser whom another one cooperates with sees of it: the state as the investment's own, and contracts in yuan. */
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
