import type { Id } from "@/net/records/Id";
import type { Reservation } from "@/net/records/Reservation";
import { Screen } from "@/uiKit";

export interface AppointFormParams {
  /** A classic product. */
  productId?: Id;
  newTemplate?: number;
  /** A product with a layout of its own; `type` is 4 then. */
  productNo?: string;
  /** A value of `productFirstProperty`, or the category of the reservation that is changed. */
  type?: number;
  modified?: boolean;
  appoint?: Reservation;
  /** The reservation was changed. */
  callback?: () => void;
}

/** Reserves a product for a customer, or changes a reservation that nobody has treated yet. */
export class AppointForm extends Screen<AppointFormParams> {}
