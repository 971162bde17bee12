import type { AllOf } from "@/common/AllOf";
import { safeParse } from "@/common/safeParse";
import type { ReadReservation, Reservation, ReservationExtra, ReservedProduct, ReservingCustomer } from "@/net/records/Reservation";

const { text, number, id, date, jsonRecord } = safeParse;

/** Parses the parts of a reservation that the services send as JSON texts. Parts that can't be parsed are left out. */
export function readReservation(reservation: Reservation): ReadReservation {
  const product = jsonRecord(reservation.productInfo);
  const customer = jsonRecord(reservation.customerInfo);
  const extra = jsonRecord(reservation.otherInfo);
  return {
    ...reservation,
    productInfo: product && readProduct(product),
    customerInfo: customer && readCustomer(customer),
    otherInfo: extra && readExtra(extra),
  };
}

type Fields = Record<string, unknown>;

const readProduct = (product: Fields): AllOf<ReservedProduct> => ({
  id: id(product.id),
  productNo: text(product.productNo),
  name: text(product.name),
  price: text(product.price),
  categoryProperty: number(product.categoryProperty),
  departureDate: date(product.departureDate),
});

const readCustomer = (customer: Fields): AllOf<ReservingCustomer> => ({
  id: number(customer.id),
  name: text(customer.name),
  mobile: text(customer.mobile),
});

const readExtra = (extra: Fields): AllOf<ReservationExtra> => ({
  kroId: number(extra.kroId),
  id: id(extra.id),
  ownerName: text(extra.ownerName),
  insuredName: text(extra.insuredName),
  policyState: text(extra.policyState),
});
