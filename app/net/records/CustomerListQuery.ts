import type { Id } from "./Id";

/** The order and the filters of the customer lists. */
export interface CustomerListQuery {
  /** The order: 1 newest customers first, 2 latest communication first, 3 by investments, see `byCount`. */
  queryType?: number;
  /** "1" for verified customers, "0" for the others, "" for all. These aren't the codes of `authStatus` in `Customer`. */
  authStatus?: string;
  startSignNum?: number | null;
  endSignNum?: number | null;
  /** In 万元, like `endSignAmount`. */
  startSignAmount?: number | null;
  endSignAmount?: number | null;
  sources?: Id[] | null;
  riskValues?: Id[] | null;
  /** For `queryType` 3: true orders by the number of investments, false by their amount. */
  byCount?: boolean;
  asc?: boolean;
  defaults?: boolean;
  keyWord?: string;
}
