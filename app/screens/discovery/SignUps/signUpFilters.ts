/** Which of the adviser's customers show, in the order in which the drawer offers them. */
export const signUpFilters = [
  { title: "全部客户", call: "activitySignUpRecord" },
  { title: "新客户", call: "signupRecordCustomerNew" },
  { title: "老客户", call: "signupRecordCustomerOld" },
] as const;

export type SignUpFilter = (typeof signUpFilters)[number];
