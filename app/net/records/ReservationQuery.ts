import type { Id } from "./Id";

export interface ReservationQuery {
  /** 0 restricts the list to one month: `ym`, or the current one. */
  isAll?: number;
  /** 1 open, 3 signed, -1 refused. Each includes all similar states. */
  status?: number;
  category?: number;
  customerId?: Id;
  productId?: Id;
  productNo?: string;
  /** "YYYYMM". */
  ym?: string;
}
