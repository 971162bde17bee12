import { monthOf, monthsSince } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import { performanceRates } from "../seed/productWorth";
import type { Reservation } from "../seed/reservations";
import { rounded, totalOf } from "./amounts";
import { productOf } from "./reservations";
import { signedReservations, signTotal } from "./signings";

/** Advisers without targets get zeros. */
const targetOf = ({ target, campaigns }: Adviser, month: string) => campaigns?.[month] ?? target ?? { sign: 0, performance: 0 };

/** Returns the performance of a contract in 万元, rounded as it is shown. The rate depends on the product. */
export const performanceOf = (state: State, contract: Reservation): number =>
  rounded(contract.signAmount! * performanceRates[productOf(contract, state).family]);

const performanceTotal = (contracts: Reservation[], state: State) => totalOf(contracts.map((contract) => performanceOf(state, contract)));

/** Returns the months from the adviser's first contract to the current one, newest first. */
export function monthsOf(state: State, { id: adviserId }: Adviser): string[] {
  const dates = signedReservations(state, { adviserId }).map(({ signDate }) => signDate!);
  return monthsSince(Math.min(Date.now(), ...dates));
}

/** Returns the results and targets of a month ("YYYY-MM") in 万元, added up for all given advisers and rounded as they are shown. */
export function monthResult(state: State, advisers: Adviser[], month = monthOf(Date.now())) {
  const contracts = signedReservations(state, { month, advisers });
  const targets = advisers.map((adviser) => targetOf(adviser, month));
  return {
    signAmount: rounded(signTotal(contracts).signAmount),
    signTarget: totalOf(targets.map(({ sign }) => sign)),
    performance: rounded(performanceTotal(contracts, state)),
    performanceTarget: totalOf(targets.map(({ performance }) => performance)),
  };
}

/** Returns the fraction (0 to 1) of the colleagues in the same position whose performance in that month was lower. */
export function rateOutperformed(state: State, adviser: Adviser, month: string): number {
  const contracts = signedReservations(state, { month });
  const resultOf = (id: number) =>
    performanceTotal(
      contracts.filter(({ adviserId }) => adviserId === id),
      state,
    );
  const own = resultOf(adviser.id);
  const others = state.advisers.filter(({ id, position }) => id !== adviser.id && position === adviser.position);
  return others.length > 0 ? others.filter(({ id }) => resultOf(id) < own).length / others.length : 0;
}
