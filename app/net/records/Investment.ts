import type { DateValue } from "./DateValue";

/** A signed investment reservation. */
export interface Investment {
  id: number;
  no?: string;
  productName?: string;
  /** A value of `productType`. */
  categoryProperty?: number;
  /** In the unit that `currentUnit` names, or in 万元 if that is missing. */
  signAmountStr?: string;
  currentUnit?: string;
  /** In yuan. */
  signAmount?: number;
  term?: string;
  performanceDate?: DateValue;
  /** The date on which interest starts. */
  valueDate?: DateValue;
  expiryDate?: DateValue;
  /** In yuan. */
  expectedReturn?: number;
  /** 1 if there is a repayment plan. */
  repayPlanStatus?: number;
  customerName?: string;
  mobile?: string;
}
