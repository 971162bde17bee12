import type { CustomerListQuery } from "@/net/records/CustomerListQuery";

export interface CustomerOrder {
  name: string;
  query: Pick<CustomerListQuery, "queryType" | "byCount" | "asc" | "defaults">;
}

const largestFirst = { queryType: 3, asc: false, defaults: false };

/** The sort orders of the list. The first one is the server's default. */
export const customerOrders: readonly CustomerOrder[] = [
  { name: "创建日期优先", query: { queryType: 1 } },
  { name: "沟通记录优先", query: { queryType: 2 } },
  { name: "投资笔数优先", query: { ...largestFirst, byCount: true } },
  { name: "投资金额优先", query: { ...largestFirst, byCount: false } },
];
