import type { State } from "../seed";
import type { Share } from "../seed/shares";
import { dayOf } from "./periods";

/** How often something was shared, by itself or by way of something else, on one day ("YYYY-MM-DD") or ever. */
export function sharesOf({ shares }: State, realm: string, entityId: number | string, day?: string): Share[] {
  const isIt = (one: { realm: string; entityId: string } | undefined) => one?.realm === realm && one.entityId === String(entityId);
  return shares.filter((share) => (isIt(share) || isIt(share.association)) && (day === undefined || dayOf(share.time) === day));
}

/** The visitors whom these shares have brought, each once. */
export function visitorsBy({ visits }: State, shares: Share[]): number[] {
  const ids = new Set(shares.map(({ id }) => id));
  return [...new Set(visits.filter(({ shareId }) => ids.has(shareId)).map(({ visitorId }) => visitorId))];
}
