import type { DateValue } from "./DateValue";

export interface TeamMember {
  id: number;
  name: string;
  mobile?: string;
  pictureUrl?: string;
  /** 0: has never used the app. */
  useApp?: number;
  deptName?: string;
  /** Display texts, as the next. */
  monthSignTarget?: string;
  monthSign?: string;
}

export interface TeamMemberDetail {
  name: string;
  mobile?: string;
  pictureUrl?: string;
  deptName?: string;
  positionName?: string;
  email?: string;
  joinDate?: DateValue;
}

/** Amounts in 万元, rates in percent, the rest numbers of customers. */
export interface TeamMemberBusiness {
  monthSignTarget?: number;
  monthSignAmount?: number;
  monthCommissionTarget?: number;
  monthCommission?: number;
  signTargetRate?: number;
  commissionRate?: number;
  registerCusNums?: number;
  signCusNums?: number;
  monthNewRegisterCusNums?: number;
  monthNewSignCusNums?: number;
  monthSignCusNums?: number;
}
