import { safeParse } from "@/common/safeParse";
import type { ReadReservation, Reservation } from "@/net/records/Reservation";

const { text, number, id, jsonRecord } = safeParse;

/** The services hand parts of a reservation on as text. One that can't be read counts as missing. */
export function readReservation(reservation: Reservation): ReadReservation {
  const product = jsonRecord(reservation.productInfo);
  const customer = jsonRecord(reservation.customerInfo);
  const extra = jsonRecord(reservation.otherInfo);
  return {
    ...reservation,
    productInfo: product && {
      id: id(product.id),
      productNo: text(product.productNo),
      name: text(product.name),
      price: text(product.price),
      categoryProperty: number(product.categoryProperty),
    },
    customerInfo: customer && { id: number(customer.id), name: text(customer.name), mobile: text(customer.mobile) },
    otherInfo: extra && {
      kroId: number(extra.kroId),
      id: id(extra.id),
      ownerName: text(extra.ownerName),
      insuredName: text(extra.insuredName),
      policyState: text(extra.policyState),
    },
  };
}
