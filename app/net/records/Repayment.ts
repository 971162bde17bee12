/** The repayment of a planned investment in one period. */
export interface Repayment {
  /** The period's number, from 1. */
  periods: number;
  /** "YYYY-MM-DD". */
  endDate: string;
  /** In yuan. */
  repayAmount: number | string;
}
