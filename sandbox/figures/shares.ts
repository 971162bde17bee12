import type { State } from "../seed";
import type { Sending, Share, Subject } from "../seed/shares";
import { dayOf } from "./periods";

/** Each time that the share's link or code went out. */
export const sendingsOf = ({ time, channel, again = [] }: Share): Sending[] => [{ time, channel }, ...again];

export const lastTimeOf = (share: Share): number => sendingsOf(share).at(-1)!.time;

/** The shares of something, by itself or by way of something else, that went out on one day ("YYYY-MM-DD") or ever. */
export function sharesOf({ shares }: State, realm: string, entityId: number | string, day?: string): Share[] {
  const isIt = (one: Subject | undefined) => one?.realm === realm && one.entityId === String(entityId);
  return shares.filter(
    (share) => (isIt(share) || isIt(share.association)) && (day === undefined || sendingsOf(share).some(({ time }) => dayOf(time) === day)),
  );
}

/** The visitors whom these shares have brought, each once. */
export function visitorsBy({ visits }: State, shares: Share[]): number[] {
  const ids = new Set(shares.map(({ id }) => id));
  return [...new Set(visits.filter(({ shareId }) => ids.has(shareId)).map(({ visitorId }) => visitorId))];
}
