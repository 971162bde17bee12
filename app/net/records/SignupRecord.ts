import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** A list row for a customer's sign-up for an activity. */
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

/** Selects the sign-ups of the adviser's own customers, or of the customers of one external adviser. */
export interface SignupQuery {
  /** The activity's `no`. */
  acNo: string;
  innerAdvisorId?: Id;
  /** The server accepts both spellings. */
  outSideAdvisorId?: Id;
  outsideAdvisorId?: Id;
  start?: number;
  limit?: number;
}

export interface ActivityEnrollment extends EnrollmentRemarks {
  id: number;
  /** A value of `activitySignupStatus`. Only a "PENDING" sign-up can be changed. */
  signupStatus?: string;
}

export interface EnrollmentRemarks {
  /** The name under which the customer is signed up. */
  remarkName?: string | null;
  /** The number of participants, as typed. */
  remarkNumber?: string | null;
  signUpDes?: string | null;
}

/** An external adviser who signs customers up. */
export interface OutsideAdvisor {
  outsideAdvisorId: number;
  outsideAdvisorName?: string;
  outsideAdvisorPhone?: string;
  pictureUrl?: string;
  outsideAdvisorCusCount?: number;
}
