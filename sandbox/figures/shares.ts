import type { State } from "../seed";
import type { Sending, Share, Subject } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import { dayOf } from "./periods";

/** Each time that the share's link or code went out. */
export const sendingsOf = ({ time, channel, again = [] }: Share): Sending[] => [{ time, channel }, ...again];

export const lastTimeOf = (share: Share): number => sendingsOf(share).at(-1)!.time;

/** What somebody saw who opened the share: of an entry of the moments the paper, article or course behind it. */
export const subjectBehind = ({ realm, entityId, association }: Share): Subject =>
  realm === "CONTENT" && association ? { entityId, ...association } : { realm, entityId };

/** The shares of something, by itself or by way of something else, that went out on one day ("YYYY-MM-DD") or ever. */
export function sharesOf({ shares }: State, realm: string, entityId: number | string, day?: string): Share[] {
  const isIt = (one: Subject | undefined) => one?.realm === realm && one.entityId === String(entityId);
  return shares.filter(
    (share) => (isIt(share) || isIt(share.association)) && (day === undefined || sendingsOf(share).some(({ time }) => dayOf(time) === day)),
  );
}

/** Those that advisers have sent themselves: what a visitor passes on counts for nobody's forwarding. */
export const forwardsOf = (...subject: Parameters<typeof sharesOf>): Share[] =>
  sharesOf(...subject).filter(({ visitorId }) => visitorId === undefined);

export interface Guest {
  visitor: Visitor;
  /** Of the last look. */
  time: number;
}

/** The visitors whom these shares have brought, each once. Whoever looked last comes first. */
export function visitorsBy({ visits, visitors }: State, shares: Share[]): Guest[] {
  const ids = new Set(shares.map(({ id }) => id));
  const looks = visits.filter(({ shareId }) => ids.has(shareId)).toSorted((a, b) => a.time - b.time);
  const last = new Map(looks.map(({ visitorId, time }) => [visitorId, time]));
  return visitors
    .map((visitor) => ({ visitor, time: last.get(visitor.id) ?? 0 }))
    .filter(({ time }) => time > 0)
    .toSorted((a, b) => b.time - a.time);
}
