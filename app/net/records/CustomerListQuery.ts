import type { Id } from "./Id";

/** The order and the filters of the customer lists. */
export interface CustomerListQuery {
  /** 1 newest first, 2 latest communication first, 3 by `byCount`. */
  queryType?: number;
  /** "1" for verified customers, "0" for the others, "" for all. `Customer` has other codes. */
  authStatus?: string;
  startSignNum?: number | null;
  endSignNum?: number | null;
  /** In 万元, like `endSignAmount`. */
  startSignAmount?: number | null;
  endSignAmount?: number | null;
  sources?: Id[] | null;
  riskValues?: Id[] | null;
  /** True orders by the number of investments, false by their amount. */
  byCount?: boolean;
  asc?: boolean;
  defaults?: boolean;
  keyWord?: string;
}
