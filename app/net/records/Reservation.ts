import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A reservation of any service. `category` determines the meaning of `businessStatus`, and the id by which the reservation is changed. */
export interface Reservation {
  id?: number;
  no?: string;
  /** 1 for investments, 2 for affairs, 3 for insurances. Anything else counts as 1. */
  category?: number;
  /**
   * The overall state, a value of `statusEnum`: 1 open, 3 signed, -1 unsuccessful. Other values occur only in the records of
   * cooperating advisers.
   */
  status?: number;
  /** The service's own state: `statusEnum`, `businessStatusEnum` or `insReservationStatus`. */
  businessStatus?: number;
  businessStatusName?: string;
  /** May be the JSON text of the record, like `customerInfo` and `otherInfo`. */
  productInfo?: ReservedProduct | string;
  customerInfo?: ReservingCustomer | string;
  otherInfo?: ReservationExtra | string;
  productName?: string;
  customerName?: string;
  mobile?: string;
  reservationAmount?: number | string;
  /** For an overseas product: the amount converted to yuan. */
  signAmount?: number | string;
  /** For an overseas product: the amount in its own currency. */
  foreignSignAmount?: number | string;
  signAmountForeignCurrency?: number | string;
  currencyStr?: string;
  /** 1 yuan, 2 ten thousand yuan, 3 ten thousand of `currency`. */
  unit?: number;
  currency?: number;
  currentUnit?: string;
  createTime?: DateValue;
  reservationDate?: DateValue;
  signDate?: DateValue;
  performanceDate?: DateValue;
  memo?: string;
  rejectReason?: string;
}

/** A reservation whose JSON texts have been parsed. */
export interface ReadReservation extends Reservation {
  productInfo?: ReservedProduct;
  customerInfo?: ReservingCustomer;
  otherInfo?: ReservationExtra;
}

export interface ReservedProduct {
  id?: Id;
  name?: string;
  productNo?: string;
  /** A figure followed by its unit. */
  price?: string;
  /** A value of `productType`. */
  categoryProperty?: number;
  /** The departure date, for an affairs product that is a tour. */
  departureDate?: DateValue;
}

export interface ReservingCustomer {
  id?: number;
  name?: string;
  mobile?: string;
}

export interface ReservationExtra {
  /** The id by which an investment reservation is changed. */
  kroId?: number;
  /** The id by which an insurance reservation is changed. */
  id?: Id;
  ownerName?: string;
  insuredName?: string;
  /** A value of `insPolicyStatus`. */
  policyState?: string;
}

/** The record that the reservation form sends. Depending on its family, the product has an id or a number. */
export interface ReservationForm {
  productId?: Id | null;
  productNo?: string | null;
  customerId: Id;
  reservationAmount: number | string;
  /** "YYYY-MM-DD". */
  reservationDate: string;
  memo?: string | null;
}
