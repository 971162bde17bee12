import type { VisitKind } from "@/net/records/Visitor";
import type { State } from "../seed";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import type { Visit } from "../seed/visits";
import { visitorForwardsOf } from "./shares";
import { visitsOf } from "./visits";

/** A visit to one of the adviser's shares, or a visitor's forward of one. */
export interface Reaction {
  type: VisitKind;
  time: number;
  /** The visited share, or the new share that the forward created. */
  share: Share;
  visitor: Visitor;
  /** Missing for a forward. */
  visit?: Visit;
}

/** Returns the visits to the adviser's shares and the forwards by visitors, newest first. */
export function reactionsOf(state: State, adviserId: number): Reaction[] {
  const shares = new Map(state.shares.map((share) => [share.id, share]));
  const visitors = new Map(state.visitors.map((visitor) => [visitor.id, visitor]));
  const seen = visitsOf(state, adviserId).map((visit): Reaction => {
    const { time, shareId, visitorId } = visit;
    return { type: "VIEW", time, share: shares.get(shareId)!, visitor: visitors.get(visitorId)!, visit };
  });
  const passedOn = visitorForwardsOf(state, adviserId).map((share): Reaction => {
    const { channel, time, visitorId } = share;
    return { type: channel, time, share, visitor: visitors.get(visitorId!)! };
  });
  return [...seen, ...passedOn].toSorted((a, b) => b.time - a.time);
}
