import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/**
 * A reservation of any service: `category` tells which, and with it what `businessStatus` means and by which id
 * the reservation is handled.
 */
export interface Reservation {
  id?: number;
  no?: string;
  /** 1 investment, 2 affairs, 3 insurance; anything else counts as 1. */
  category?: number;
  /** The overall state, a `statusEnum`: 1 open, 3 signed, -1 unsuccessful. A cooperating adviser's records tell all seven apart. */
  status?: number;
  /** The service's own state: `statusEnum`, `businessStatusEnum` or `insReservationStatus`. */
  businessStatus?: number;
  businessStatusName?: string;
  /** This and the next two may arrive as the JSON text of the record. */
  productInfo?: ReservedProduct | string;
  customerInfo?: ReservingCustomer | string;
  otherInfo?: ReservationExtra | string;
  productName?: string;
  customerName?: string;
  mobile?: string;
  reservationAmount?: number | string;
  /** Of an overseas product: what it comes to in yuan. */
  signAmount?: number | string;
  /** In the currency of an overseas product. */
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

/** One whose parts have been read, whatever form they came in. */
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
  /** A `productType`. */
  categoryProperty?: number;
  /** When the tour of an affairs product leaves. */
  departureDate?: DateValue;
}

export interface ReservingCustomer {
  id?: number;
  name?: string;
  mobile?: string;
}

export interface ReservationExtra {
  /** An investment reservation is handled by this id. */
  kroId?: number;
  /** An insurance reservation is handled by this one. */
  id?: Id;
  ownerName?: string;
  insuredName?: string;
  /** An `insPolicyStatus`. */
  policyState?: string;
}

/** What the reservation form sends; a product has an id or a number, by its family. */
export interface ReservationForm {
  productId?: Id | null;
  productNo?: string | null;
  customerId: Id;
  reservationAmount: number | string;
  /** "YYYY-MM-DD". */
  reservationDate: string;
  memo?: string | null;
}
