import type { State } from "../seed";
import type { Customer } from "../seed/customers";
import { signed, signTotal } from "./signings";

/** The customers whom an adviser serves; former ones have left the book. */
export function bookOf({ customers }: State, adviserId: number): Customer[] {
  return customers.filter((customer) => customer.adviserId === adviserId && !customer.former);
}

/** What a customer's page counts. */
export function customerFigures(state: State, { id }: Customer) {
  const { signNum, signAmount } = signTotal(signed(state, { customerId: id }));
  const clueNum = state.visitors.filter(({ customerId }) => customerId === id).length;
  const hasBusiness = state.reservations.some(({ customerId }) => customerId === id);
  return { signNum, signAmount, clueNum, canDelete: hasBusiness || clueNum > 0 ? 0 : 1 };
}
