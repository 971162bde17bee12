/*
 * Selects the reservations that have a signing date, then counts and sums them or splits them by
 * category. The criteria narrow one another, and one left undefined restricts nothing. What
 * `signed` returns is the input for both `signTotal` and `byService`.
 */
import { enumType } from "@/common/enumType";
import { monthOf } from "../dates";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Reservation } from "../seed/reservations";
import { totalOf } from "./amounts";

const { KRO, BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

interface Wanted {
  /** "YYYY-MM". */
  month?: string;
  customerId?: number;
  adviserId?: number;
  /** All of these together, such as a department. */
  advisers?: Adviser[];
}

/** The reservations that have become contracts. Every sum of signings, whoever shows it, is made from these. */
export function signed(state: State, { month, customerId, adviserId, advisers }: Wanted = {}): Reservation[] {
  // Without advisers this stays undefined and lets everybody through, while an empty list makes an
  // empty set that matches nobody.
  const ids = advisers && new Set(advisers.map(({ id }) => id));
  // The date decides, not the status, and is checked first because the month is taken from it.
  return state.reservations.filter(
    (reservation) =>
      reservation.signDate !== undefined &&
      (customerId === undefined || reservation.customerId === customerId) &&
      (adviserId === undefined || reservation.adviserId === adviserId) &&
      (ids === undefined || ids.has(reservation.adviserId)) &&
      (month === undefined || monthOf(reservation.signDate) === month),
  );
}

/** In 万元. */
export const signTotal = (reservations: Reservation[]) => ({
  signNum: reservations.length,
  signAmount: totalOf(reservations.map(({ signAmount = 0 }) => signAmount)),
});

export function byService(contracts: Reservation[]) {
  const ofCategory = (wanted: number) => contracts.filter(({ category }) => category === wanted);
  // A contract of another category lands in none of the three.
  return { investments: ofCategory(KRO), affairs: ofCategory(BUSINESS), insurance: ofCategory(INSURANCE) };
}
