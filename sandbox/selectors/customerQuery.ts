import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Customer } from "../seed/customers";
import { customerFigures } from "./customers";

/** Filters and order of the customer lists. Numbers may arrive as text. Null and empty values don't filter. */
export interface CustomerQuery {
  queryType?: unknown;
  byCount?: unknown;
  authStatus?: unknown;
  startSignNum?: unknown;
  endSignNum?: unknown;
  startSignAmount?: unknown;
  endSignAmount?: unknown;
  sources?: unknown;
  riskValues?: unknown;
  keyWord?: unknown;
}

const SORT_BY_LAST_TALK = 2;
const SORT_BY_CONTRACTS = 3;

/** Returns the customers that match a query, in the requested order. */
export function queryCustomers(state: State, customers: Customer[], query: CustomerQuery = {}): Customer[] {
  const figures = new Map(customers.map((customer) => [customer, customerFigures(state, customer)]));
  const sortValueOf = (customer: Customer): number => {
    const { signNum, signAmount, lastCommunicationTime = 0 } = figures.get(customer)!;
    if (Number(query.queryType) === SORT_BY_LAST_TALK) return lastCommunicationTime;
    if (Number(query.queryType) === SORT_BY_CONTRACTS) return String(query.byCount) === "true" ? signNum : signAmount;
    return 0;
  };
  return customers
    .filter((customer) => {
      const { signNum, signAmount } = figures.get(customer)!;
      return (
        matches(customer, query.keyWord) &&
        (!isGiven(query.authStatus) ||
          (String(query.authStatus) === "1") === (customer.authStatus === enumType.customerAuthStatus.VERIFIED)) &&
        isAmong(customer.source, query.sources) &&
        isAmong(customer.riskValue, query.riskValues) &&
        isWithin(signNum, query.startSignNum, query.endSignNum) &&
        isWithin(signAmount, query.startSignAmount, query.endSignAmount)
      );
    })
    .toSorted((a, b) => sortValueOf(b) - sortValueOf(a) || b.createTime - a.createTime || b.id - a.id);
}

/** Keywords match the name and the mobile number. */
function matches({ name, mobile }: Customer, keyWord: unknown): boolean {
  const word = isGiven(keyWord) ? String(keyWord).trim() : "";
  return name.includes(word) || mobile.includes(word);
}

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== "";

const isAmong = (code: number, codes: unknown) => !Array.isArray(codes) || codes.length === 0 || codes.map(Number).includes(code);

const isWithin = (value: number, least: unknown, most: unknown) =>
  (!isGiven(least) || value >= Number(least)) && (!isGiven(most) || value <= Number(most));
