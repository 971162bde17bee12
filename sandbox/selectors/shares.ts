import { dayOf } from "../dates";
import type { State } from "../seed";
import type { Sending, Share, Subject } from "../seed/shares";

/** Returns every sending of the share's link or code, oldest first. */
export const sendingsOf = ({ time, channel, again = [] }: Share): Sending[] => [{ time, channel }, ...again];

export const lastTimeOf = (share: Share): number => sendingsOf(share).at(-1)!.time;

/**
 * Returns the content that visitors of the share see. For a post in the moments, this is the paper, article or course to
 * which the post links.
 */
export const sharedSubject = ({ realm, entityId, association }: Share): Subject =>
  realm === "CONTENT" && association ? { entityId, ...association } : { realm, entityId };

/** Returns the shares of a subject, and of posts in the moments that link to it. `day` ("YYYY-MM-DD") limits them to one day. */
export function sharesOf({ shares }: State, realm: string, entityId: number | string, day?: string): Share[] {
  const isIt = (one: Subject | undefined) => one?.realm === realm && one.entityId === String(entityId);
  return shares.filter(
    (share) => (isIt(share) || isIt(share.association)) && (day === undefined || sendingsOf(share).some(({ time }) => dayOf(time) === day)),
  );
}

/** Returns only the shares that advisers have sent themselves, without the forwards by visitors. */
export const advisersSharesOf = (...subject: Parameters<typeof sharesOf>): Share[] =>
  sharesOf(...subject).filter(({ visitorId }) => visitorId === undefined);

/** Returns one entry for each sending of the adviser's own shares, on one day ("YYYY-MM-DD") or ever, newest first. */
export const ownSharesOf = (state: State, adviserId: number, day?: string): Share[] =>
  sendingsWithin(state, adviserId, day).filter(({ visitorId }) => visitorId === undefined);

/** Returns one entry for each forward of the adviser's shares by a visitor, on one day ("YYYY-MM-DD") or ever, newest first. */
export const visitorForwardsOf = (state: State, adviserId: number, day?: string): Share[] =>
  sendingsWithin(state, adviserId, day).filter(({ visitorId }) => visitorId !== undefined);

function sendingsWithin({ shares }: State, adviserId: number, day?: string): Share[] {
  return shares
    .filter((share) => share.adviserId === adviserId)
    .flatMap((share) => sendingsOf(share).map((sending) => ({ ...share, ...sending })))
    .filter(({ time }) => day === undefined || dayOf(time) === day)
    .toSorted((a, b) => b.time - a.time);
}

/** Returns a share with all forwards of it by visitors, including forwards of forwards. */
export function withForwards(state: State, share: Share): Share[] {
  const below = state.shares.filter(({ from }) => from === share.id);
  return [share, ...below.flatMap((one) => withForwards(state, one))];
}

/** Returns the adviser's own share and the forwards that lead from it to a share, which is the last one. */
export function forwardingPath(state: State, shareId?: string): Share[] {
  const share = state.shares.find(({ id }) => id === shareId);
  return share ? [...forwardingPath(state, share.from), share] : [];
}
