import type { DateValue } from "./DateValue";

/** An adviser's month: display texts, and the same figures as numbers in yuan and in hundredths of a percent. */
export interface PerformanceMonth {
  statisticsMonth: DateValue;
  signTarget?: string;
  signFinish?: string;
  signFinishRate?: string;
  performanceTarget?: string;
  performanceFinish?: string;
  performanceFinishRate?: string;
  signTargetNum?: number;
  signFinishNum?: number;
  signFinishRateNum?: number;
  performanceTargetNum?: number;
  performanceFinishNum?: number;
  performanceFinishRateNum?: number;
  /** The share of advisers of the same level who did less. */
  beatPercentNum?: number;
}

export interface PerformanceRecord {
  id: number;
  productName?: string;
  signAmountStr?: string;
  performance?: string;
  /** The customer's name. */
  investor?: string;
}

/** Shown as the server formats it. */
export interface PerformanceDetail {
  performanceNo?: string;
  productName?: string;
  productCategory?: string;
  investor?: string;
  statisticsMonth?: string;
  reservationAmount?: number | string;
  signAmount?: number | string;
  performanceRate?: number | string;
  performanceGradeRate?: number | string;
  performanceAdjustRate?: number | string;
  performanceAmount?: number | string;
}
