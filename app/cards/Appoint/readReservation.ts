/*
 * Converts the three nested parts of a reservation into objects with typed fields, so the card
 * needn't check them again. Each part is parsed, accepted only as a record, and then read field by
 * field.
 */
import type { AllOf } from "@/common/AllOf";
import { asServerTime, asId, asNumber, asRecord, asString, parseJson } from "@/common/outsideValues";
import type { ReadReservation, Reservation, ReservationExtra, ReservedProduct, ReservingCustomer } from "@/net/records/Reservation";

/** Parses the parts of a reservation that the services send as JSON texts. Parts that can't be parsed are left out. */
export function readReservation(reservation: Reservation): ReadReservation {
  // Accepts an object as well as a text. A text such as "不是 JSON" gives no product, and the rest
  // of the reservation remains usable.
  const product = asRecord(parseJson(reservation.productInfo));
  const customer = asRecord(parseJson(reservation.customerInfo));
  const extra = asRecord(parseJson(reservation.otherInfo));
  // The spread comes first, so the parsed parts replace the raw ones.
  return {
    ...reservation,
    productInfo: product && readProduct(product),
    customerInfo: customer && readCustomer(customer),
    otherInfo: extra && readExtra(extra),
  };
}

type Fields = Record<string, unknown>;

/**
 * Only the fields listed here survive, so a new one must be added before the card can use it.
 */
const readProduct = (product: Fields): AllOf<ReservedProduct> => ({
  id: asId(product.id),
  productNo: asString(product.productNo),
  name: asString(product.name),
  price: asString(product.price),
  categoryProperty: asNumber(product.categoryProperty),
  departureDate: asServerTime(product.departureDate),
});

const readCustomer = (customer: Fields): AllOf<ReservingCustomer> => ({
  id: asNumber(customer.id),
  name: asString(customer.name),
  mobile: asString(customer.mobile),
});

/**
 * `policyState` decides the buttons of an accepted insurance, and `kroId` is passed on when the
 * files are opened.
 */
const readExtra = (extra: Fields): AllOf<ReservationExtra> => ({
  kroId: asNumber(extra.kroId),
  id: asId(extra.id),
  ownerName: asString(extra.ownerName),
  insuredName: asString(extra.insuredName),
  policyState: asString(extra.policyState),
});
