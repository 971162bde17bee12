import type { State } from "../seed";
import type { Visit } from "../seed/visits";
import { dayOf } from "./periods";

/** The looks at what an adviser shared, on one day ("YYYY-MM-DD") or ever. */
export function visitsOf({ shares, visits }: State, adviserId: number, day?: string): Visit[] {
  const own = new Set(shares.filter((share) => share.adviserId === adviserId).map(({ id }) => id));
  return visits.filter((visit) => own.has(visit.shareId) && (day === undefined || dayOf(visit.time) === day));
}

/** Somebody who looks twice is one visitor: the number that the boards and the alarms count. */
export function visitorsOf(state: State, adviserId: number, day?: string): number[] {
  return [...new Set(visitsOf(state, adviserId, day).map(({ visitorId }) => visitorId))];
}

/** The day's talent board: the most visitors first, nobody without any. */
export function rankOf(state: State, day: string): { adviserId: number; num: number }[] {
  return state.advisers
    .map(({ id }) => ({ adviserId: id, num: visitorsOf(state, id, day).length }))
    .filter(({ num }) => num > 0)
    .toSorted((a, b) => b.num - a.num || a.adviserId - b.adviserId);
}
