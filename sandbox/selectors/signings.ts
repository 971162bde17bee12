import { enumType } from "@/common/enumType";
import { monthOf } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Reservation } from "../seed/reservations";
import { totalOf } from "./amounts";

const { KRO, BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

interface ContractFilter {
  /** "YYYY-MM". */
  month?: string;
  customerId?: number;
  adviserId?: number;
  /** Several advisers together, such as a department. */
  advisers?: Adviser[];
}

/** Returns the reservations that have become contracts. All sums of signings are calculated from these. */
export function signedReservations(state: State, { month, customerId, adviserId, advisers }: ContractFilter = {}): Reservation[] {
  const ids = advisers && new Set(advisers.map(({ id }) => id));
  return state.reservations.filter(
    (reservation) =>
      reservation.signDate !== undefined &&
      (customerId === undefined || reservation.customerId === customerId) &&
      (adviserId === undefined || reservation.adviserId === adviserId) &&
      (ids === undefined || ids.has(reservation.adviserId)) &&
      (month === undefined || monthOf(reservation.signDate) === month),
  );
}

/** Counts contracts and adds up their amounts in 万元. */
export const signTotal = (reservations: Reservation[]) => ({
  signNum: reservations.length,
  signAmount: totalOf(reservations.map(({ signAmount = 0 }) => signAmount)),
});

export function byService(contracts: Reservation[]) {
  const ofCategory = (requested: number) => contracts.filter(({ category }) => category === requested);
  return { investments: ofCategory(KRO), affairs: ofCategory(BUSINESS), insurance: ofCategory(INSURANCE) };
}
