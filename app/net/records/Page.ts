/** One page of a list from the marketing or insurance service. Their pages count from 0. */
export interface Page<Row> {
  content?: Row[];
  totalElements?: number;
  totalPages?: number;
  last?: boolean;
}
