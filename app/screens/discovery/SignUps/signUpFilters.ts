/** The filters for the adviser's customers, in the order of the drawer. */
export const signUpFilters = [
  { title: "全部客户", call: "activitySignUpRecord" },
  { title: "新客户", call: "signupRecordCustomerNew" },
  { title: "老客户", call: "signupRecordCustomerOld" },
] as const;

export type SignUpFilter = (typeof signUpFilters)[number];
