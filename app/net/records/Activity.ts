import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** An event for customers. Every call names it by its `no`, never by its `id`. */
export interface Activity {
  no: string;
  id?: number;
  name: string;
  summary?: string;
  pictureUrl?: string;
  /** HTML. */
  content?: string;
  startTime?: DateValue;
  endTime?: DateValue;
  /** The weekday of the start, as text. */
  week?: string;
  provinceName?: string;
  cityName?: string;
  addressStr?: string;
  /** The maximum number of participants. 0 or nothing means no limit. */
  invitePeopleNum?: number;
  activityLabelStr?: string[];
  activityStatus?: number;
  activityStatusStr?: string;
  /** Shown instead of `activityStatus` if it is set. */
  activityProgressStatus?: number;
  activityProgressStatusStr?: string;
  /** 1 while published. */
  releaseStatus?: number;
  /** 2 while customers can be signed up. */
  signUpStatus?: number;
  signUpStatusStr?: string;
  /** 1 if it may be shared. */
  shareCfg?: number;
  /** The bits of the sum of all entries are 1 for a WeChat friend and 2 for the WeChat moments. */
  shareChannel?: number[];
  fileUrl?: { fileName: string; fileUrl: string }[];
  videoUrl?: { fileName: string; fileUrl: string }[];
  relatedProduct?: { id: Id; firstProperty: number }[];
  /** 0 for a current activity, in the lists of the home pages. */
  isHistory?: number;
}

/** An activity in a customer's list. */
export interface CustomerActivity extends Omit<Activity, "no" | "name"> {
  acNo: string;
  acName: string;
}

export interface ActivityType {
  id: number;
  typeName: string;
  /** 1 if it is shown. */
  showStatus?: number;
}
