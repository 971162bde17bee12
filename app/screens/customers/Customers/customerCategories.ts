import { api, global } from "@/common";
import type { Customer, CustomerList } from "@/net/records/Customer";

/** The lists that the tab can show, in the order of the drawer's menu. */
export const customerCategories = {
  all: { title: "全部客户", call: "getAllCustomer" },
  invested: { title: "已投客户", call: "getIncastCustomer" },
  market: { title: "营销线索客户", call: "searchMarketClue" },
  disabled: { title: "失效客户", call: "getOnceCustomer" },
} as const;

export type CustomerCategory = keyof typeof customerCategories;

export const getApi = (category: CustomerCategory) => api[customerCategories[category].call];

/** Returns the lists that the enterprise can use. Customers from marketing leads need the marketing service. */
export const offeredCategories = () =>
  (Object.keys(customerCategories) as CustomerCategory[]).filter((category) => category !== "market" || global.applyMicroMarketing);

export interface ListedCustomer {
  customer: Customer;
  /** False for a former customer, whose page can't be opened. */
  isServed: boolean;
}

/** Reads both forms of the reply: former customers are a plain array, all others are in `list`. */
export function listedCustomers(reply: CustomerList | Customer[] | undefined): ListedCustomer[] {
  const isServed = !Array.isArray(reply);
  const customers = isServed ? reply?.list : reply;
  return (customers ?? []).map((customer) => ({ customer, isServed }));
}
