import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";
import { totalOf } from "./amounts";
import { membersOf } from "./departments";
import { monthOf } from "./periods";

const { KRO, BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

interface Wanted {
  /** "YYYY-MM". */
  month?: string;
  customerId?: number;
  adviserId?: number;
  /** With everything below it. */
  department?: string;
}

/** The reservations that have become contracts. Every sum of signings, whoever shows it, is made from these. */
export function signed(state: State, { month, customerId, adviserId, department }: Wanted = {}): Reservation[] {
  const members = department === undefined ? undefined : new Set(membersOf(state, department).map(({ id }) => id));
  return state.reservations.filter(
    (reservation) =>
      reservation.signDate !== undefined &&
      (month === undefined || monthOf(reservation.signDate) === month) &&
      (customerId === undefined || reservation.customerId === customerId) &&
      (adviserId === undefined || reservation.adviserId === adviserId) &&
      (members === undefined || members.has(reservation.adviserId)),
  );
}

/** In 万元. */
export const signTotal = (reservations: Reservation[]) => ({
  signNum: reservations.length,
  signAmount: totalOf(reservations.map(({ signAmount = 0 }) => signAmount)),
});

export function byService(contracts: Reservation[]) {
  const ofCategory = (wanted: number) => contracts.filter(({ category }) => category === wanted);
  return { investments: ofCategory(KRO), affairs: ofCategory(BUSINESS), insurance: ofCategory(INSURANCE) };
}
