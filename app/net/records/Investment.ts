import type { DateValue } from "./DateValue";

/** A signed investment reservation. */
export interface Investment {
  id: number;
  no?: string;
  productName?: string;
  /** A `productType`. */
  categoryProperty?: number;
  /** In the unit that `currentUnit` names, 万元 when it is absent. */
  signAmountStr?: string;
  currentUnit?: string;
  /** In yuan. */
  signAmount?: number;
  term?: string;
  performanceDate?: DateValue;
  /** When interest starts. */
  valueDate?: DateValue;
  expiryDate?: DateValue;
  /** In yuan. */
  expectedReturn?: number;
  /** 1: there is a repayment plan. */
  repayPlanStatus?: number;
  customerName?: string;
  mobile?: string;
}
