import { dayOf } from "../dates";
import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import type { Visitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";
import { type VisitorWithVisits, groupByVisitor, secondsOf, visitsOf } from "./visits";

/** What somebody's looks at the adviser's shares, also by way of a friend, come to. */
export interface VisitorFigures extends VisitorWithVisits {
  /** Of all looks together. */
  seconds: number;
  /** From 0 to 100. */
  trust: number;
  /** Against a week ago. */
  trustChange: number;
}

/** Everybody who has ever looked. Whoever looked last comes first. */
export const allVisitorsOf = (state: State, adviserId: number): VisitorFigures[] =>
  groupByVisitor(state, visitsOf(state, adviserId)).map(figuresOf);

export const visitorFiguresOf = (state: State, adviserId: number, visitorId: number): VisitorFigures | undefined =>
  allVisitorsOf(state, adviserId).find(({ visitor }) => visitor.id === visitorId);

/** Those whose first look was on that day ("YYYY-MM-DD"). */
export const newVisitorsOf = (state: State, adviserId: number, day: string): VisitorFigures[] =>
  allVisitorsOf(state, adviserId).filter(({ looks }) => dayOf(looks[0]!.time) === day);

/** Those whose nickname has this in it. */
export const visitorsNamed = (all: VisitorFigures[], name = ""): VisitorFigures[] =>
  all.filter(({ visitor }) => visitor.nickName.toLowerCase().includes(name.trim().toLowerCase()));

export const visitorBy = ({ visitors }: State, visitorId?: number): Visitor | undefined => visitors.find(({ id }) => id === visitorId);

function figuresOf({ visitor, looks }: VisitorWithVisits): VisitorFigures {
  const now = Date.now();
  const trust = trustAt(now, looks);
  return { visitor, looks, seconds: secondsOf(looks), trust, trustChange: trust - trustAt(now - 7 * DAY, looks) };
}

/** Each look adds to it, a long one more than a glance. What lies a month back counts half. */
function trustAt(time: number, looks: Visit[]): number {
  const sum = looks
    .filter((look) => look.time <= time)
    .reduce((total, look) => total + (1 + Math.min(look.seconds, 600) / 200) * 0.5 ** ((time - look.time) / (30 * DAY)), 0);
  return Math.round(100 * (1 - Math.exp(-sum / 12)));
}
