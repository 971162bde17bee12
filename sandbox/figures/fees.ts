import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import { productWorth } from "../seed/productWorth";
import type { Reservation } from "../seed/reservations";
import { signed } from "./signings";

/** What an adviser earns by one contract. */
export interface Fee {
  contract: Reservation;
  /** The family of what was sold. */
  family: number;
  /** In yuan. */
  amount: number;
  /** When it was paid; until then it is payable. */
  settled?: number;
}

/** The customer may still step back from the contract; only then is the fee paid. */
const COOLING_OFF = 10 * DAY;

/** The fees of the contracts that are wanted, one for each. */
export function feesOf(state: State, wanted: Parameters<typeof signed>[1]): Fee[] {
  const families = new Map(state.products.map(({ id, family }) => [id, family]));
  return signed(state, wanted).map((contract) => {
    const family = families.get(contract.productId)!;
    const due = contract.signDate! + COOLING_OFF;
    return {
      contract,
      family,
      amount: Math.round(contract.signAmount! * 10_000 * productWorth[family]!.fee),
      settled: due <= Date.now() ? due : undefined,
    };
  });
}

/** In yuan. What is paid is a part of all. */
export function feeTotal(fees: Fee[]) {
  const sum = (some: Fee[]) => some.reduce((total, { amount }) => total + amount, 0);
  return { all: sum(fees), paid: sum(fees.filter(({ settled }) => settled !== undefined)) };
}
