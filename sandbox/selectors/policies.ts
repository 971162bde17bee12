import type { State } from "../seed";
import { linkKey } from "../seed/linkKey";
import type { Reservation } from "../seed/reservations";
import { byService, signedReservations } from "./signings";

const PREFIX = "BD";

/** Returns the id of a reservation's policy on the insurance site. */
export const policyIdOf = ({ serviceId }: Reservation): string => PREFIX + serviceId;

/** Returns the key that opens the report on a policy for its owner. */
export const reportKeyOf = (policy: Reservation): string => linkKey(`policy ${policy.no}`);

export const reservationIdIn = (policyId: string): string => policyId.slice(PREFIX.length);

/** Returns the signed policies of one adviser, newest first. Without an id, returns those of all advisers. */
export const soldPolicies = (state: State, adviserId?: number): Reservation[] =>
  byService(signedReservations(state, { adviserId })).insurance.toSorted((a, b) => b.signDate! - a.signDate!);
