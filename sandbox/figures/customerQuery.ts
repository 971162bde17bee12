import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Customer } from "../seed/customers";
import { customerFigures } from "./customers";

/** What the customer lists are asked for. Numbers may come as text; what is null or empty asks for nothing. */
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

const BY_TALK = 2;
const BY_CONTRACTS = 3;

/** The customers that a list, a picker or the search is asked for, in the order that was asked for. */
export function queried(state: State, customers: Customer[], query: CustomerQuery = {}): Customer[] {
  const figures = new Map(customers.map((customer) => [customer, customerFigures(state, customer)]));
  const placeOf = (customer: Customer): number => {
    const { signNum, signAmount, lastCommunicationTime = 0 } = figures.get(customer)!;
    if (Number(query.queryType) === BY_TALK) return lastCommunicationTime;
    if (Number(query.queryType) === BY_CONTRACTS) return String(query.byCount) === "true" ? signNum : signAmount;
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
    .toSorted((a, b) => placeOf(b) - placeOf(a) || b.createTime - a.createTime || b.id - a.id);
}

/** Keywords are looked for in the name and in the mobile number. */
function matches({ name, mobile }: Customer, keyWord: unknown): boolean {
  const word = isGiven(keyWord) ? String(keyWord).trim() : "";
  return name.includes(word) || mobile.includes(word);
}

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== "";

const isAmong = (code: number, wanted: unknown) => !Array.isArray(wanted) || wanted.length === 0 || wanted.map(Number).includes(code);

const isWithin = (value: number, least: unknown, most: unknown) =>
  (!isGiven(least) || value >= Number(least)) && (!isGiven(most) || value <= Number(most));
