import { refuse } from "../../platform/Refusal";
import type { State } from "../../seed";
import type { Customer } from "../../seed/customers";
import { customersOf } from "../../selectors/customers";

/** Finds one of the adviser's customers. Refuses the request if the customer belongs to somebody else. */
export const ownCustomer = (state: State, adviserId: number, id: unknown): Customer => own(state, adviserId, "id", id);

/** Finds one of the adviser's customers by the id of the customer's own account. */
export const ownInvestor = (state: State, adviserId: number, investorId: unknown): Customer =>
  own(state, adviserId, "investorId", investorId);

function own(state: State, adviserId: number, key: "id" | "investorId", value: unknown): Customer {
  return customersOf(state, adviserId).find((customer) => customer[key] === Number(value)) ?? refuse("客户不存在或已不在您的名下");
}
