import { global } from "@/common/global";
import type { State } from "../seed";
import type { OwnerContent } from "../seed/ownerContents";
import type { Share } from "../seed/shares";
import type { Visitor } from "../seed/visitors";
import { sendingsOf, sharesOf } from "./shares";

/** The adviser's forwarded articles that are still there, the last one first. */
export const forwardedBy = ({ ownerContents }: State, adviserId: number): OwnerContent[] =>
  ownerContents.filter((content) => content.adviserId === adviserId && !content.isDeleted).toReversed();

/** Each time that the adviser has sent it. What visitors pass on is theirs. */
export const sendingTimesOf = (state: State, { id }: OwnerContent): number[] =>
  sharesOf(state, "OWNER_CONTENT", id)
    .filter(({ visitorId }: Share) => visitorId === undefined)
    .flatMap(sendingsOf)
    .map(({ time }) => time);

export interface Reader {
  visitor: Visitor;
  /** Of the last look. */
  time: number;
}

/** Whoever has opened a forwarded article, each once. Who has looked last comes first. */
export function readersOf(state: State, { id }: OwnerContent): Reader[] {
  const shares = new Set(sharesOf(state, "OWNER_CONTENT", id).map((share) => share.id));
  const looks = state.visits.filter(({ shareId }) => shares.has(shareId)).toSorted((a, b) => a.time - b.time);
  const last = new Map(looks.map(({ visitorId, time }) => [visitorId, time]));
  return state.visitors
    .flatMap((visitor) => ({ visitor, time: last.get(visitor.id) ?? 0 }))
    .filter(({ time }) => time > 0)
    .toSorted((a, b) => b.time - a.time);
}

const DAY = 24 * 3_600_000;

/** The articles of official accounts that advisers have sent most often within a day, each as its last forwarder has named it. */
export function mostForwarded(state: State, now = Date.now()): { content: OwnerContent; times: number }[] {
  const byLink = new Map<string, { content: OwnerContent; times: number }>();
  for (const content of state.ownerContents) {
    const link = content.uri.input;
    const times = sendingTimesOf(state, content).filter((time) => time > now - DAY).length;
    if (times === 0 || !link.startsWith(global.VALID_WECHAT_URI_PREFIX)) continue;
    byLink.set(link, { content, times: times + (byLink.get(link)?.times ?? 0) });
  }
  return [...byLink.values()].toSorted((a, b) => b.times - a.times);
}
