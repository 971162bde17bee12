import type { DateValue } from "./DateValue";

export interface TeamMember {
  id: number;
  name: string;
  mobile?: string;
  pictureUrl?: string;
  /** 0 if the member has never used the app. */
  useApp?: number;
  deptName?: string;
  /** A display text, like `monthSign`. */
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

/** Amounts are in 万元 and rates in percent. The others are numbers of customers. */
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
