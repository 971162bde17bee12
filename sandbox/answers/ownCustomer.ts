import { bookOf } from "../figures/customers";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Customer } from "../seed/customers";

/** One of the customers whom the adviser serves. Somebody else's is as good as none. */
export function ownCustomer(state: State, adviserId: number, id: unknown): Customer {
  return bookOf(state, adviserId).find((customer) => customer.id === Number(id)) ?? refuse("客户不存在或已不在您的名下");
}
