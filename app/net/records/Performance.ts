import type { DateValue } from "./DateValue";

/** An adviser's figures for one month, as texts and as numbers. As numbers, amounts are in yuan and rates in hundredths of a percent. */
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
  /** The share of advisers of the same level with a lower result. */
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

/** Figures are shown as the server formats them. */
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
