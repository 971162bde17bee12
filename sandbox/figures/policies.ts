import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";
import { signed } from "./signings";

const { INSURANCE } = enumType.reservationType.reservationCategory;

/** The insurance site's name for what has become of a reservation. */
export const policyIdOf = ({ serviceId }: Reservation): string => `BD${serviceId}`;

/** One of the adviser's own reservations of insurances. */
export const insuranceBy = (
  { reservations }: State,
  adviserId: number | undefined,
  isMeant: (reservation: Reservation) => boolean,
): Reservation | undefined =>
  reservations.find((one) => one.category === INSURANCE && one.adviserId === adviserId && !one.deleted && isMeant(one));

/** The newest first; without an adviser those of all. */
export const soldPolicies = (state: State, adviserId?: number): Reservation[] =>
  signed(state, { adviserId })
    .filter(({ category }) => category === INSURANCE)
    .toSorted((a, b) => b.signDate! - a.signDate!);
