import { monthOf } from "../../dates";
import type { State } from "../../seed";
import type { Adviser } from "../../seed/advisers";
import type { Reservation } from "../../seed/reservations";
import { percentOf, sharesInPercent, totalOf } from "../../selectors/amounts";
import { monthResult } from "../../selectors/performance";
import { productOf, reservedIn } from "../../selectors/reservations";
import { signedReservations, signTotal } from "../../selectors/signings";

/** Groups of members by the percentage of the signing target that they have reached. */
const levels = [
  { key: "已达成", from: 100 },
  { key: "达成过半", from: 50 },
  { key: "未过半", from: 0 },
];

/** Counts the members in each group of `levels`, by this month's contracts. */
export function countByLevel(state: State, members: Adviser[]) {
  const groups = members.map((member) => {
    const { signAmount, signTarget } = monthResult(state, [member]);
    return levels.find(({ from }) => percentOf(signAmount, signTarget) >= from)!;
  });
  const counts = levels.map((level) => groups.filter((group) => group === level).length);
  const shares = sharesInPercent(counts);
  return levels.map(({ key }, index) => ({ key, count: counts[index]!, percent: shares[index]! }));
}

const reservedNow = (state: State, members: Adviser[]) => reservedIn(state, members, monthOf(Date.now()));
const amountOf = (reservations: Reservation[]) => totalOf(reservations.map(({ reservationAmount }) => reservationAmount));

/** Returns the total of this month's reservations, in 万元. */
export const reservedTotal = (state: State, members: Adviser[]): number => amountOf(reservedNow(state, members));

/** Returns the amounts signed and reserved this month by product, in 万元. The most signed product is first. */
export function productSales(state: State, members: Adviser[]): { name: string; signAmount: number; reserved: number }[] {
  const contracts = signedReservations(state, { month: monthOf(Date.now()), advisers: members });
  const reservations = reservedNow(state, members);
  return [...new Set([...contracts, ...reservations].map((one) => productOf(one, state)))]
    .map(({ id, name }) => {
      const isOfProduct = ({ productId }: Reservation) => productId === id;
      const { signAmount } = signTotal(contracts.filter(isOfProduct));
      return { name, signAmount, reserved: amountOf(reservations.filter(isOfProduct)) };
    })
    .toSorted((one, other) => other.signAmount - one.signAmount || other.reserved - one.reserved);
}
