import { monthOf, monthsSince } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import { productWorth } from "../seed/productWorth";
import type { Reservation } from "../seed/reservations";
import { rounded, totalOf } from "./amounts";
import { productOf } from "./reservations";
import { signed, signTotal } from "./signings";

/** Nothing for whoever has nothing to reach. */
const targetOf = ({ target, campaigns }: Adviser, month: string) => campaigns?.[month] ?? target ?? { sign: 0, performance: 0 };

/** How much a contract counts, in 万元 as they are told: some kinds of product are harder to sell than others. */
export const performanceOf = (state: State, contract: Reservation): number =>
  rounded(contract.signAmount! * productWorth[productOf(contract, state).family]!.performance);

const performanceTotal = (contracts: Reservation[], state: State) => totalOf(contracts.map((contract) => performanceOf(state, contract)));

/** The months that count for an adviser, newest first: from the first contract on, or this one alone. */
export function monthsOf(state: State, { id: adviserId }: Adviser): string[] {
  const dates = signed(state, { adviserId }).map(({ signDate }) => signDate!);
  return monthsSince(Math.min(Date.now(), ...dates));
}

/** What one adviser, or a department's members together, did in a month ("YYYY-MM") and should have done, in 万元. */
export function monthResult(state: State, advisers: Adviser[], month = monthOf(Date.now())) {
  const contracts = signed(state, { month, advisers });
  const targets = advisers.map((adviser) => targetOf(adviser, month));
  return {
    signAmount: signTotal(contracts).signAmount,
    signTarget: totalOf(targets.map(({ sign }) => sign)),
    performance: performanceTotal(contracts, state),
    performanceTarget: totalOf(targets.map(({ performance }) => performance)),
  };
}

/** The share of all others of the same position who did less in that month, from 0 to 1. */
export function rateOutperformed(state: State, adviser: Adviser, month: string): number {
  const contracts = signed(state, { month });
  const resultOf = (id: number) =>
    performanceTotal(
      contracts.filter(({ adviserId }) => adviserId === id),
      state,
    );
  const own = resultOf(adviser.id);
  const others = state.advisers.filter(({ id, position }) => id !== adviser.id && position === adviser.position);
  return others.length > 0 ? others.filter(({ id }) => resultOf(id) < own).length / others.length : 0;
}
