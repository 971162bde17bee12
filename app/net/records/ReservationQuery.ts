import type { Id } from "./Id";

export interface ReservationQuery {
  /** 0 restricts the list to one month: `ym`, or the current one. */
  isAll?: number;
  /** The overall state, like `status` in `Reservation`: 1 open, 3 signed, -1 unsuccessful. */
  status?: number;
  category?: number;
  customerId?: Id;
  productId?: Id;
  productNo?: string;
  /** "YYYYMM". */
  ym?: string;
}
