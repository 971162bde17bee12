import type { DateValue } from "./DateValue";
import type { Id } from "./Id";

/** An event for customers. The calls identify it by its `no`, never by its `id`. */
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
  /** The maximum number of participants. There is no limit if it is 0 or missing. */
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
  /**
   * The channels to which the activity may be shared: 1 is a WeChat friend, 2 the WeChat moments. The sum of all entries
   * counts, so 3 means both.
   */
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
