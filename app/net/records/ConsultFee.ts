import type { DateValue } from "./DateValue";

/** Consulting fees with their sums. Amounts are shown as the server formats them. */
export interface ConsultFees<Row> {
  paidCommission?: number | string;
  /** The payable amount. */
  totalCommission?: number | string;
  rows?: Row[];
}

export interface ConsultFeeMonth {
  statisticsMonth: DateValue;
  commission?: number | string;
  paid?: number | string;
}

export interface ConsultFeeRecord {
  id: number;
  productName?: string;
  signAmountStr?: string;
  commission?: number | string;
  investor?: string;
  paid?: boolean;
}

export interface ConsultBonusRecord {
  rewardNo: string;
  rewardName?: string;
  reward?: number | string;
  memo?: string;
  paid?: boolean;
}

export interface ConsultFeeDetail {
  reservationNo?: string;
  productName?: string;
  productCategory?: string;
  investor?: string;
  /** The month. The spelling is the server's. */
  statisticsMonthe?: DateValue;
  /** The date of the settlement, or "未结算" before it. */
  settleDate?: DateValue;
  reservationAmount?: number | string;
  signAmount?: number | string;
  commissionRate?: number | string;
  commissionGradeRate?: number | string;
  evaluateGradeRate?: number | string;
  commissionAmount?: number | string;
}

export interface ConsultBonusDetail {
  no?: string;
  name?: string;
  amount?: number | string;
  month?: DateValue;
  /** The date of the settlement, or "未结算" before it. */
  settleDate?: DateValue;
  memo?: string;
}

/** This month's fees, in yuan. */
export interface FeeOverview {
  advisorId?: number;
  commissionAmount?: number;
  performanceAmount?: number;
  rewardAmount?: number;
  signAmount?: number;
  paidCommissionAmount?: number;
  statisticsMonth?: DateValue;
}
