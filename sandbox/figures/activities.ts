import type { VisitKind } from "@/net/records/Visitor";
import type { State } from "../seed";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";
import { dayOf } from "./periods";
import { sendingsOf, subjectBehind } from "./shares";
import { visitsBy } from "./visits";

/** Somebody has looked at something of the adviser's, or has passed it on. */
export interface Activity {
  type: VisitKind;
  time: number;
  /** What was looked at, or the friend's forward itself. */
  share: Share;
  visitor: Visitor;
  visit?: Visit;
  seconds: number;
  /** How often this visitor has opened the same thing, by whichever share. */
  accessCount: number;
  /** How many people a forward has brought. */
  receivers: number;
}

/** What happened to the adviser's shares, or what one visitor did with them: newest first. */
export function activitiesOf(state: State, adviserId: number, visitorId?: number): Activity[] {
  const shares = state.shares.filter((share) => share.adviserId === adviserId);
  const byId = new Map(shares.map((share) => [share.id, share]));
  const visitors = new Map(state.visitors.map((visitor) => [visitor.id, visitor]));
  const isWanted = (id: number | undefined) => id !== undefined && (visitorId === undefined || id === visitorId);
  const looks = state.visits.filter((visit) => isWanted(visit.visitorId) && byId.has(visit.shareId));

  const thingOf = (visit: Visit) => [visit.visitorId, ...Object.values(subjectBehind(byId.get(visit.shareId)!))].join(" ");
  const sameLooks = visitsBy(looks, thingOf);

  const seen = looks.map((visit): Activity => {
    const { time, seconds } = visit;
    const [share, visitor] = [byId.get(visit.shareId)!, visitors.get(visit.visitorId)!];
    return { type: "VIEW", time, share, visitor, visit, seconds, accessCount: sameLooks.get(thingOf(visit))!.length, receivers: 0 };
  });
  const passedOn = friendsForwardsOf(state, adviserId)
    .filter((share) => isWanted(share.visitorId))
    .map((share): Activity => {
      const receivers = new Set(looksThrough(state, share).map((visit) => visit.visitorId)).size;
      const visitor = visitors.get(share.visitorId!)!;
      return { type: share.channel, time: share.time, share, visitor, seconds: 0, accessCount: 0, receivers };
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
export function looksThrough(state: State, share: Share): Visit[] {
  const ids = new Set(sharesUnder(state, share).map(({ id }) => id));
  return state.visits.filter(({ shareId }) => ids.has(shareId));
}
