/** A page of the marketing and the insurance service, whose pages count from 0. */
export interface Page<Row> {
  content?: Row[];
  totalElements?: number;
  totalPages?: number;
  last?: boolean;
}
