import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A customer's sign-up for an activity, as a row. */
export interface SignupRecord {
  id: number;
  customerId: number;
  customerName?: string;
  customerMobile?: string;
  cusPictureUrl?: string;
  signupTime?: DateValue;
  activityStatus?: number;
  activityStatusStr?: string;
}

/** The adviser's own customers, or those of one adviser from outside. */
export interface SignupQuery {
  /** The activity's `no`. */
  acNo: string;
  innerAdvisorId?: Id;
  /** The server takes both spellings. */
  outSideAdvisorId?: Id;
  outsideAdvisorId?: Id;
  start?: number;
  limit?: number;
}

export interface ActivityEnrollment extends EnrollmentRemarks {
  id: number;
  /** An `activitySignupStatus`; only a "PENDING" one can be changed. */
  signupStatus?: string;
}

export interface EnrollmentRemarks {
  /** The name under which the customer is announced. */
  remarkName?: string | null;
  /** How many will come, as typed. */
  remarkNumber?: string | null;
  signUpDes?: string | null;
}

/** An adviser from outside who signs customers up. */
export interface OutsideAdvisor {
  outsideAdvisorId: number;
  outsideAdvisorName?: string;
  outsideAdvisorPhone?: string;
  pictureUrl?: string;
  outsideAdvisorCusCount?: number;
}
