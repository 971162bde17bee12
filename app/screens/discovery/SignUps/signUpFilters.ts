import { api } from "@/common";

/** Which of the adviser's customers show, in the order in which the drawer offers them. */
export const signUpFilters = [
  { title: "全部客户", api: api.activitySignUpRecord },
  { title: "新客户", api: api.signupRecordCustomerNew },
  { title: "老客户", api: api.signupRecordCustomerOld },
] as const;

export type SignUpFilter = (typeof signUpFilters)[number];
