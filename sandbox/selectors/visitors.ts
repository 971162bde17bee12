import { dayOf } from "../dates";
import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import type { Visitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";
import { type VisitorWithVisits, groupByVisitor, secondsOf, visitsOf } from "./visits";

/** A visitor with the figures of all visits to the adviser's shares, including those through a friend's forward. */
export interface VisitorFigures extends VisitorWithVisits {
  /** Duration of all visits. */
  seconds: number;
  /** How much the visitor seems to trust the adviser, from 0 to 100. */
  trust: number;
  /** The change of `trust` in the last seven days. */
  trustChange: number;
}

/** Returns all visitors of the adviser's shares. The latest visitor is first. */
export const allVisitorsOf = (state: State, adviserId: number): VisitorFigures[] =>
  groupByVisitor(state, visitsOf(state, adviserId)).map(figuresOf);

export const visitorFiguresOf = (state: State, adviserId: number, visitorId: number): VisitorFigures | undefined =>
  allVisitorsOf(state, adviserId).find(({ visitor }) => visitor.id === visitorId);

/** Returns the visitors whose first visit was on that day ("YYYY-MM-DD"). */
export const newVisitorsOf = (state: State, adviserId: number, day: string): VisitorFigures[] =>
  allVisitorsOf(state, adviserId).filter(({ visits }) => dayOf(visits[0]!.time) === day);

/** Returns the visitors whose nickname contains the text, in upper or lower case. */
export const visitorsNamed = (all: VisitorFigures[], name = ""): VisitorFigures[] =>
  all.filter(({ visitor }) => visitor.nickName.toLowerCase().includes(name.trim().toLowerCase()));

export const visitorBy = ({ visitors }: State, visitorId?: number): Visitor | undefined => visitors.find(({ id }) => id === visitorId);

function figuresOf({ visitor, visits }: VisitorWithVisits): VisitorFigures {
  const now = Date.now();
  const trust = trustAt(now, visits);
  return { visitor, visits, seconds: secondsOf(visits), trust, trustChange: trust - trustAt(now - 7 * DAY, visits) };
}

/** Calculates the trust at a given time. Long visits count more than short ones, and a visit loses half of its weight every 30 days. */
function trustAt(time: number, visits: Visit[]): number {
  const sum = visits
    .filter((visit) => visit.time <= time)
    .reduce((total, visit) => total + (1 + Math.min(visit.seconds, 600) / 200) * 0.5 ** ((time - visit.time) / (30 * DAY)), 0);
  return Math.round(100 * (1 - Math.exp(-sum / 12)));
}
