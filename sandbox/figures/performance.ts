import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import { productWorth } from "../seed/productWorth";
import type { Reservation } from "../seed/reservations";
import { monthsSince } from "./periods";
import { signed, signTotal } from "./signings";

/** Nothing for whoever has nothing to reach. */
const targetOf = ({ target, campaigns }: Adviser, month: string) => campaigns?.[month] ?? target ?? { sign: 0, performance: 0 };

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** How much a contract counts, in 万元: some kinds of product are harder to sell than others. */
export function performanceOf({ products }: State, { productId, signAmount = 0 }: Reservation): number {
  const { family } = products.find(({ id }) => id === productId)!;
  return signAmount * productWorth[family]!.performance;
}

/** The months that count for an adviser, newest first: from the first contract on, or this one alone. */
export function monthsOf(state: State, { id: adviserId }: Adviser): string[] {
  const dates = signed(state, { adviserId }).map(({ signDate }) => signDate!);
  return monthsSince(Math.min(Date.now(), ...dates));
}

/** What one adviser, or a department's members together, did in a month ("YYYY-MM") and should have done, in 万元. */
export function monthResult(state: State, advisers: Adviser[], month: string) {
  const ids = new Set(advisers.map(({ id }) => id));
  const contracts = signed(state, { month }).filter(({ adviserId }) => ids.has(adviserId));
  const targets = advisers.map((adviser) => targetOf(adviser, month));
  return {
    signAmount: signTotal(contracts).signAmount,
    signTarget: sum(targets.map(({ sign }) => sign)),
    performance: sum(contracts.map((contract) => performanceOf(state, contract))),
    performanceTarget: sum(targets.map(({ performance }) => performance)),
  };
}

/** The share of all others of the same position who did less in that month, from 0 to 1. */
export function shareBeaten(state: State, adviser: Adviser, month: string): number {
  const contracts = signed(state, { month });
  const resultOf = (id: number) =>
    sum(contracts.filter(({ adviserId }) => adviserId === id).map((contract) => performanceOf(state, contract)));
  const own = resultOf(adviser.id);
  const others = state.advisers.filter(({ id, position }) => id !== adviser.id && position === adviser.position);
  return others.length > 0 ? others.filter(({ id }) => resultOf(id) < own).length / others.length : 0;
}
