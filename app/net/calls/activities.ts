import { changes, type FormRecord, type GatewayPaging, type NoParams, type Paging, returnsList, saves, v1, v2 } from "../call";
import type { Activity, ActivityType, CustomerActivity } from "../records/Activity";
import type { Id } from "../records/Id";
import type { ActivityEnrollment, EnrollmentRemarks, OutsideAdvisor, SignupQuery, SignupRecord } from "../records/SignupRecord";

interface ActivityQuery extends GatewayPaging {
  typeId?: Id;
  name?: string;
  /** Restricts the list to these activities. */
  acNos?: string[];
  scope?: "ALL";
  /** 1 returns only activities that may be shared. */
  shareCfg?: 1;
}

interface Application extends EnrollmentRemarks {
  acNo: string;
  customerId: Id;
}

/** The calls that return sign-ups, or whether an activity is full. */
const signUpCalls = [
  "activitySignUpRecord",
  "signupRecordCustomerNew",
  "signupRecordCustomerOld",
  "signupRecordMy",
  "getActivityDetailNew",
  "getActivityList",
  "getRecommendActivity",
  "index",
  "searchAll",
  "searchSingle",
] as const;

/** Activities and the sign-ups of customers. The calls identify an activity by its `no`, and a sign-up by its `id`. */
export const activities = {
  getActivityTypeList: returnsList(v2<FormRecord, ActivityType[]>("acWeb", "ac.activityType.list3")),
  getActivityList: returnsList(v2<ActivityQuery, Activity[]>("acWeb", "ac.activity.page")),
  getActivityDetailNew: v2<{ no: string }, Activity>("acWeb", "ac.activity.app.view"),
  activityViewAdd: changes(v2<{ acNo: string; sourceId: 1 }>("acWeb", "ac.activity.viewadd")),
  activityApply: saves(
    v2<Application>("acWeb", "ac.signup.record.advisor.apply"),
    "signupRecordMyCount",
    "getCustomerInfo",
    ...signUpCalls,
  ),
  activitySignUpInfo: v2<{ id: Id }, ActivityEnrollment>("acWeb", "ac.signup.view.detail"),
  activitySignUpInfoUpdate: saves(
    v2<EnrollmentRemarks & { id: Id }>("acWeb", "ac.signup.view.detail.update"),
    "activitySignUpInfo",
    ...signUpCalls,
  ),
  activitySignUpRecord: returnsList(v2<SignupQuery & Paging, SignupRecord[]>("acWeb", "ac.signup.record.customer")),
  signupRecordCustomerNew: returnsList(v2<SignupQuery & Paging, SignupRecord[]>("acWeb", "signup.record.customer.new")),
  signupRecordCustomerOld: returnsList(v2<SignupQuery & Paging, SignupRecord[]>("acWeb", "signup.record.customer.old")),
  signupRecordMy: returnsList(v2<{ customerId: Id } & Paging, CustomerActivity[]>("acWeb", "ac.signup.record.myactivity")),
  signupRecordMyCount: v2<{ customerId: Id }, number>("acWeb", "ac.signup.record.myCount"),
  /** Returns whether external advisers have signed up customers. */
  outsideadvisorIsExist: v2<{ acNo: string; innerAdvisorId: Id }, boolean>("acWeb", "ac.signup.record.outsideadvisor.isExist"),
  outsideadvisorCount: v2<SignupQuery, { outsideAdvisorAllCusCount?: number }>("acWeb", "ac.signup.record.outsideadvisor.count"),
  outsideadvisorList: returnsList(v2<SignupQuery & Paging, OutsideAdvisor[]>("acWeb", "ac.signup.record.outsideadvisor.list")),
  /** Not declared with `returnsList(…)`, because a reply without a list must not empty the list on the screen. */
  getRecommendActivity: v1<NoParams, Activity[]>("/advisor/recommendActivity.json"),
};
