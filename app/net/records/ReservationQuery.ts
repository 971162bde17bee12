import type { Id } from "./Id";

export interface ReservationQuery {
  /** 0 restricts the list to one month: `ym`, or the present one. */
  isAll?: number;
  /** 1 open, 3 signed, -1 refused; each stands for all states like it. */
  status?: number;
  category?: number;
  customerId?: Id;
  productId?: Id;
  productNo?: string;
  /** "YYYYMM". */
  ym?: string;
}
