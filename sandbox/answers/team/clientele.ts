import { monthOf } from "../../dates";
import type { State } from "../../seed";
import type { Adviser } from "../../seed/advisers";
import type { Reservation } from "../../seed/reservations";
import { customersOf } from "../../selectors/customers";
import { signedReservations } from "../../selectors/signings";

/** Counts the advisers' customers and those with a contract, in total and for this month. */
export function clienteleOf(state: State, advisers: Adviser[]) {
  const month = monthOf(Date.now());
  const contracts = signedReservations(state);
  const now = buyersOf(contracts.filter(({ signDate }) => monthOf(signDate!) === month));
  const before = buyersOf(contracts.filter(({ signDate }) => monthOf(signDate!) < month));
  const all = advisers.flatMap(({ id }) => customersOf(state, id));
  return {
    registered: all.length,
    signed: all.filter(({ id }) => before.has(id) || now.has(id)).length,
    newlyRegistered: all.filter(({ createTime }) => monthOf(createTime) === month).length,
    signedThisMonth: all.filter(({ id }) => now.has(id)).length,
    /** Customers whose first contract is of this month. They may have registered earlier. */
    newlySigned: all.filter(({ id }) => now.has(id) && !before.has(id)).length,
  };
}

const buyersOf = (contracts: Reservation[]) => new Set(contracts.map(({ customerId }) => customerId));
