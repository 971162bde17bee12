import type { VisitKind } from "@/net/records/Visitor";
import { dayOf } from "../dates";
import type { State } from "../seed";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";
import { sendingsOf } from "./shares";
import { looksAt, visitsOf } from "./visits";

/** Somebody has looked at something of the adviser's, or has passed it on. */
export interface Activity {
  type: VisitKind;
  time: number;
  /** What was looked at, or the friend's forward itself. */
  share: Share;
  visitor: Visitor;
  /** The look, if it was one. */
  visit?: Visit;
}

/** What happened to the adviser's shares, newest first. */
export function activitiesOf(state: State, adviserId: number): Activity[] {
  const shares = new Map(state.shares.map((share) => [share.id, share]));
  const visitors = new Map(state.visitors.map((visitor) => [visitor.id, visitor]));
  const seen = visitsOf(state, adviserId).map((visit): Activity => {
    const { time, shareId, visitorId } = visit;
    return { type: "VIEW", time, share: shares.get(shareId)!, visitor: visitors.get(visitorId)!, visit };
  });
  const passedOn = friendsForwardsOf(state, adviserId).map((share): Activity => {
    const { channel, time, visitorId } = share;
    return { type: channel, time, share, visitor: visitors.get(visitorId!)! };
  });
  return [...seen, ...passedOn].toSorted((a, b) => b.time - a.time);
}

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
export function sharesUnder(state: State, share: Share): Share[] {
  const below = state.shares.filter(({ from }) => from === share.id);
  return [share, ...below.flatMap((one) => sharesUnder(state, one))];
}

/** The looks at a share, those by way of friends included: whom it has brought. */
export const looksThrough = (state: State, share: Share): Visit[] => looksAt(state, sharesUnder(state, share));
