/** What a product pays back in one period of a planned investment. */
export interface Repayment {
  /** Counted from 1. */
  periods: number;
  /** "YYYY-MM-DD". */
  endDate: string;
  /** In yuan. */
  repayAmount: number | string;
}
