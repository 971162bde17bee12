import type { State } from "../seed";
import type { Share } from "../seed/shares";
import type { Visit } from "../seed/visits";
import { dayOf } from "./periods";

/** The looks at what an adviser shared, on one day ("YYYY-MM-DD") or ever. */
export function visitsOf({ shares, visits }: State, adviserId: number, day?: string): Visit[] {
  const own = new Set(shares.filter((share) => share.adviserId === adviserId).map(({ id }) => id));
  return visits.filter((visit) => own.has(visit.shareId) && (day === undefined || dayOf(visit.time) === day));
}

/** In their order, by what they have in common. */
export function visitsBy<Key>(visits: Visit[], keyOf: (visit: Visit) => Key): Map<Key, Visit[]> {
  const groups = new Map<Key, Visit[]>();
  for (const visit of visits) {
    const group = groups.get(keyOf(visit));
    if (group) group.push(visit);
    else groups.set(keyOf(visit), [visit]);
  }
  return groups;
}

/** Somebody who looks twice is one visitor: the number that the boards and the alarms count. */
export function visitorsOf(state: State, adviserId: number, day?: string): number[] {
  return [...new Set(visitsOf(state, adviserId, day).map(({ visitorId }) => visitorId))];
}

/**
 * By whom somebody first came to an adviser: the adviser's own share, then that of each friend who passed it on, the
 * last of them being the one that was opened. Empty for whoever has never come.
 */
export function roadOf(state: State, adviserId: number, visitorId: number): Share[] {
  const looks = visitsOf(state, adviserId).filter((visit) => visit.visitorId === visitorId);
  const [first] = looks.toSorted((a, b) => a.time - b.time);
  const upTo = (shareId?: string): Share[] => {
    const share = state.shares.find(({ id }) => id === shareId);
    return share ? [...upTo(share.from), share] : [];
  };
  return upTo(first?.shareId);
}

/** The day's talent board: the most visitors first, nobody without any. */
export function rankOf(state: State, day: string): { adviserId: number; num: number }[] {
  return state.advisers
    .map(({ id }) => ({ adviserId: id, num: visitorsOf(state, id, day).length }))
    .filter(({ num }) => num > 0)
    .toSorted((a, b) => b.num - a.num || a.adviserId - b.adviserId);
}
