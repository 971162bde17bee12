import type { State } from "../seed";
import { linkKey } from "../seed/linkKey";
import type { Reservation } from "../seed/reservations";
import { byService, signed } from "./signings";

const PREFIX = "BD";

/** The insurance site's name for what has become of a reservation. */
export const policyIdOf = ({ serviceId }: Reservation): string => PREFIX + serviceId;

/** By which a policy's owner gets the report on it. */
export const reportKeyOf = (policy: Reservation): string => linkKey(`policy ${policy.no}`);

export const reservationIdIn = (policyId: string): string => policyId.slice(PREFIX.length);

/** The newest first; without an adviser those of all. */
export const soldPolicies = (state: State, adviserId?: number): Reservation[] =>
  byService(signed(state, { adviserId })).insurance.toSorted((a, b) => b.signDate! - a.signDate!);
