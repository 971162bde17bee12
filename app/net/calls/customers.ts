import { type GatewayPaging, returnsList, type NoParams, type Paging, saves, v1, v2, type WithToken } from "../call";
import type { Customer, CustomerForm, CustomerList } from "../records/Customer";
import type { CustomerListQuery } from "../records/CustomerListQuery";
import type { CustomerSource } from "../records/CustomerSource";
import type { ByValue, Id } from "../records/Id";
import type { RiskEvaluation } from "../records/RiskEvaluation";
import { agendaCalls } from "./calendar";

interface SourceQuery extends GatewayPaging {
  name?: string;
}

/** The calls that return lists of customers. Their rows also contain the date of the last talk and the sum of the investments. */
export const customerListCalls = [
  "getAllCustomer",
  "getIncastCustomer",
  "getOnceCustomer",
  "searchMarketClue",
  "listInvestor",
  "getMyIdentifiedInvestor",
  "searchInvested",
  "searchAll",
  "searchSingle",
] as const;

const customerCountCalls = ["getMyInfo", "getMyTeam", "getMyTeamDetailBusiness"] as const;

/** Other calls whose data contain the names of customers. */
const customerNames = [
  ...agendaCalls,
  "getCalendarDetail",
  "searchNotice",
  "getCommunicationList",
  "getMyReservation",
  "mySignReservation",
  "activitySignUpRecord",
  "signupRecordCustomerNew",
  "signupRecordCustomerOld",
  "investorEducationRecord",
  "getBankSignRecord",
  "getPerformanceList",
  "getPerformanceDetail",
  "getCommissionDetailList",
  "getComissionDetail",
] as const;

export const customers = {
  getAllCustomer: v2<CustomerListQuery & Paging, CustomerList>("customer", "csc.advisor.search"),
  getIncastCustomer: v2<CustomerListQuery & Paging, CustomerList>("customer", "csc.advisor.searchInvested"),
  /** Returns the former customers, who no longer belong to the adviser. */
  getOnceCustomer: returnsList(v2<CustomerListQuery & Paging, Customer[]>("customer", "csc.advisor.invalidCustomer")),
  searchMarketClue: v2<CustomerListQuery & Paging, CustomerList>("customer", "csc.advisor.marketClueCustomer"),
  listInvestor: v1<{ keyWord?: string } & Paging, CustomerList>("/customer/search.json"),
  getCustomerInfo: v2<ByValue & WithToken, Customer>("customer", "csc.advisor.detail"),
  /** Returns the new customer's id. */
  addConsumerRequest: saves(v1<CustomerForm, number>("/customer/add.json"), ...customerListCalls, ...customerCountCalls),
  updateCustomer: saves(v1<CustomerForm & { id: Id }>("/customer/update.json"), "getCustomerInfo", ...customerListCalls, ...customerNames),
  deleteConsumer: saves(v1<ByValue>("/customer/delete.json"), ...customerListCalls, ...customerCountCalls, ...customerNames),
  customerImport: saves(
    v1<{ customers: { name: string; mobile: string }[] }>("/advisor/addCustomer.json"),
    ...customerListCalls,
    ...customerCountCalls,
  ),
  /** Returns true if the customer no longer belongs to the adviser. */
  checkOnceCustomer: v1<ByValue, boolean>("/customer/checkOnceCustomer.json"),
  /** Not declared with `returnsList(…)`, because a reply without a list must not remove the sources that the app already has. */
  getCustomerChannel: v2<NoParams, CustomerSource[]>("customer", "csc.cussource.searchlist"),
  getCustomerChannelList: returnsList(v2<SourceQuery, Omit<CustomerSource, "seq">[]>("customer", "csc.advisor.cussource.searchpagelist")),
  riskValue: returnsList(v1<WithToken, { id: number; memo: string }[]>("/common/riskValueList.json")),
  /** Takes the customer's `investorId`. */
  getEvaluationResult: v1<ByValue, RiskEvaluation>("/customer/suveryDetail.json"),
  /** Returns the customers for whom the adviser may make reservations. */
  getMyIdentifiedInvestor: returnsList(v1<{ keyWord?: string } & Paging, Customer[]>("/advisor/myCanReserveCustomer.json")),
  /** Merges visitors into a customer. `transformType` is a value of `clueTransformType`. The server refuses the call without a customer. */
  mergeMarketingClue: saves(
    v1<{ wechatInfoIdList: string[]; customerId: Id | null; transformType: number }>("/wechatcustomer/add.json"),
    "getCustomerInfo",
    "getComRecord",
    "getCommunicationList",
    "getRelatedMarketClueList",
    "getMarketClueList",
    "investorEducationRecord",
    ...customerListCalls,
    ...agendaCalls,
  ),
};
