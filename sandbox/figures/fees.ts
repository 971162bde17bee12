import dayjs from "dayjs";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import { DAY } from "../seed/calendar";
import { firstId } from "../seed/examples";
import { productWorth } from "../seed/productWorth";
import type { Reservation } from "../seed/reservations";
import { inYuan } from "./amounts";
import { monthResult, monthsOf } from "./performance";
import { signed } from "./signings";

interface Earning {
  /** In yuan. */
  amount: number;
  /** When it was paid; until then it is payable. */
  settled?: number;
}

/** What an adviser earns by one contract. */
export interface Fee extends Earning {
  id: number;
  contract: Reservation;
  /** The family of what was sold. */
  family: number;
}

/** What an adviser earns by a month that reached its performance target. */
export interface Bonus extends Earning {
  no: string;
  /** "YYYY-MM". */
  month: string;
  /** In 万元, as the next. */
  performance: number;
  target: number;
}

/** The customer may still step back from the contract; only then is the fee paid. */
const COOLING_OFF = 10 * DAY;

/** Of the performance that was to be reached. */
const BONUS_RATE = 0.001;

const toCent = (yuan: number) => Math.round(yuan * 100) / 100;

const paidFrom = (due: number) => (due <= Date.now() ? due : undefined);

/** The fees of the contracts that are wanted, one for each. */
export function feesOf(state: State, wanted: Parameters<typeof signed>[1]): Fee[] {
  const families = new Map(state.products.map(({ id, family }) => [id, family]));
  return signed(state, wanted).map((contract) => {
    const family = families.get(contract.productId)!;
    return {
      id: firstId.fee + contract.id - firstId.reservation,
      contract,
      family,
      amount: toCent(inYuan(contract.signAmount!) * productWorth[family]!.fee),
      settled: paidFrom(contract.signDate! + COOLING_OFF),
    };
  });
}

/** Newest month first. */
export function bonusesOf(state: State, adviser: Adviser): Bonus[] {
  return monthsOf(state, adviser).flatMap((month) => {
    const { performance, performanceTarget: target } = monthResult(state, [adviser], month);
    if (target === 0 || performance < target) return [];
    const no = `JX${month.replace("-", "")}${adviser.id}`;
    const settled = paidFrom(dayjs(month).add(1, "month").valueOf() + COOLING_OFF);
    return [{ no, month, performance, target, amount: Math.round(inYuan(target) * BONUS_RATE), settled }];
  });
}

/** In yuan. What is paid is a part of all. */
export function feeTotal(earnings: Earning[]) {
  const sum = (some: Earning[]) => toCent(some.reduce((total, { amount }) => total + amount, 0));
  return { all: sum(earnings), paid: sum(earnings.filter(({ settled }) => settled !== undefined)) };
}
