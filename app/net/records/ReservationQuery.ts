import type { Id } from "./Id";

export interface ReservationQuery {
  /** 0 restricts a month's list to the adviser's own. */
  isAll?: number;
  status?: number;
  category?: number;
  customerId?: Id;
  productId?: Id;
  productNo?: string;
  /** "YYYYMM". */
  ym?: string;
}
