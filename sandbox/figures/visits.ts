import { dayOf } from "../dates";
import type { State } from "../seed";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";
import { withForwards } from "./shares";

export function visitsTo({ visits }: State, shares: Share[]): Visit[] {
  const ids = new Set(shares.map(({ id }) => id));
  return visits.filter(({ shareId }) => ids.has(shareId));
}

/** The looks at a share, those by way of friends included: whom it has brought. */
export const visitsThrough = (state: State, share: Share): Visit[] => visitsTo(state, withForwards(state, share));

/** The looks at what an adviser shared, on one day ("YYYY-MM-DD") or ever. */
export function visitsOf(state: State, adviserId: number, day?: string): Visit[] {
  const own = state.shares.filter((share) => share.adviserId === adviserId);
  return visitsTo(state, own).filter(({ time }) => day === undefined || dayOf(time) === day);
}

/** In their order, by what they have in common. */
export function groupVisits<Key>(visits: Visit[], keyOf: (visit: Visit) => Key): Map<Key, Visit[]> {
  const groups = new Map<Key, Visit[]>();
  for (const visit of visits) {
    const key = keyOf(visit);
    const group = groups.get(key);
    if (group) group.push(visit);
    else groups.set(key, [visit]);
  }
  return groups;
}

/** Somebody who looks twice is one visitor. */
export const visitorIdsIn = (visits: Visit[]): number[] => [...new Set(visits.map(({ visitorId }) => visitorId))];

/** The number that the boards and the alarms count. */
export const visitorIdsOf = (...whose: Parameters<typeof visitsOf>): number[] => visitorIdsIn(visitsOf(...whose));

export const secondsOf = (visits: Visit[]): number => visits.reduce((sum, { seconds }) => sum + seconds, 0);

export interface VisitorWithVisits {
  visitor: Visitor;
  /** Oldest first, never empty. */
  looks: Visit[];
}

/** Whose looks these are, each visitor once. Whoever looked last comes first. */
export function groupByVisitor(state: State, visits: Visit[]): VisitorWithVisits[] {
  const visitors = new Map(state.visitors.map((visitor) => [visitor.id, visitor]));
  const inOrder = visits.toSorted((a, b) => a.time - b.time);
  return [...groupVisits(inOrder, ({ visitorId }) => visitorId)]
    .map(([id, looks]) => ({ visitor: visitors.get(id)!, looks }))
    .toSorted((a, b) => b.looks.at(-1)!.time - a.looks.at(-1)!.time);
}

/**
 * By whom somebody first came to an adviser: the adviser's own share, then that of each friend who passed it on, the
 * last of them being the one that was opened. Empty for whoever has never come.
 */
export function sharePathTo(state: State, adviserId: number, wanted: number): Share[] {
  const looks = visitsOf(state, adviserId).filter(({ visitorId }) => visitorId === wanted);
  const [first] = looks.toSorted((a, b) => a.time - b.time);
  const upTo = (shareId?: string): Share[] => {
    const share = state.shares.find(({ id }) => id === shareId);
    return share ? [...upTo(share.from), share] : [];
  };
  return upTo(first?.shareId);
}

/** The day's talent board: the most visitors first, nobody without any. Who has equally many shares the rank. */
export function rankOf(state: State, day: string): { adviserId: number; num: number; ordinal: number }[] {
  const board = state.advisers
    .map(({ id }) => ({ adviserId: id, num: visitorIdsOf(state, id, day).length }))
    .filter(({ num }) => num > 0)
    .toSorted((a, b) => b.num - a.num || a.adviserId - b.adviserId);
  return board.map((row) => ({ ...row, ordinal: 1 + board.findIndex(({ num }) => num === row.num) }));
}
