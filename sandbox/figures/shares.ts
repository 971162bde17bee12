import { dayOf } from "../dates";
import type { State } from "../seed";
import type { Sending, Share, Subject } from "../seed/shares";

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

/** The adviser's own shares, one for each time that something went out: on one day ("YYYY-MM-DD") or ever, newest first. */
export const ownSharesOf = (state: State, adviserId: number, day?: string): Share[] =>
  sentOut(state, adviserId, day).filter(({ visitorId }) => visitorId === undefined);

/** The same of what visitors have passed on. */
export const friendsForwardsOf = (state: State, adviserId: number, day?: string): Share[] =>
  sentOut(state, adviserId, day).filter(({ visitorId }) => visitorId !== undefined);

function sentOut({ shares }: State, adviserId: number, day?: string): Share[] {
  return shares
    .filter((share) => share.adviserId === adviserId)
    .flatMap((share) => sendingsOf(share).map((sending) => ({ ...share, ...sending })))
    .filter(({ time }) => day === undefined || dayOf(time) === day)
    .toSorted((a, b) => b.time - a.time);
}

/** A share and all that came of it: what friends passed on of it, and their friends of that. */
export function withForwards(state: State, share: Share): Share[] {
  const below = state.shares.filter(({ from }) => from === share.id);
  return [share, ...below.flatMap((one) => withForwards(state, one))];
}
