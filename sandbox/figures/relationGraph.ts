import dayjs from "dayjs";
import type { State } from "../seed";
import { type Guest, guestsOf, looksAt, visitorsIn, visitsOf } from "./visits";

/** Who has looked within so many days, today's included, or ever: -1. Whoever looked last comes first. */
export function guestsWithin(state: State, adviserId: number, days: number): Guest[] {
  const today = dayjs().startOf("day");
  const start = days < 0 ? 0 : today.subtract(days - 1, "day").valueOf();
  const looks = visitsOf(state, adviserId).filter(({ time }) => time >= start);
  return guestsOf(state, looks);
}

/** Who has looked at what a visitor passed on of the adviser's. */
export function friendsOf(state: State, adviserId: number, visitorId: number): Guest[] {
  const passedOn = state.shares.filter((share) => share.adviserId === adviserId && share.visitorId === visitorId);
  return guestsOf(state, looksAt(state, passedOn)).filter(({ visitor }) => visitor.id !== visitorId);
}

/** Everybody who comes adds to an adviser's influence, and so does every look. */
export function influenceOf(state: State, adviserId: number): number {
  const looks = visitsOf(state, adviserId);
  return visitorsIn(looks).length + looks.length;
}

/** How many percent of the colleagues have less influence. Only who is ahead of them all gets 100. */
export function influenceRank(state: State, adviserId: number): number {
  const colleagues = state.advisers.filter(({ id, independent }) => id !== adviserId && !independent);
  const own = influenceOf(state, adviserId);
  return Math.floor((100 * colleagues.filter(({ id }) => influenceOf(state, id) < own).length) / colleagues.length);
}
