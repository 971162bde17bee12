import { global } from "@/common/global";
import type { State } from "../seed";
import { DAY } from "../seed/calendar";
import type { OwnerContent } from "../seed/forwardings";
import { advisersSharesOf, sendingsOf, sharesOf } from "./shares";
import { type VisitorWithVisits, groupByVisitor, visitsTo } from "./visits";

/** Returns the adviser's forwarded articles that weren't deleted, newest first. */
export const forwardedBy = ({ ownerContents }: State, adviserId: number): OwnerContent[] =>
  ownerContents.filter((content) => content.adviserId === adviserId && !content.isDeleted).toReversed();

export const sendingTimesOf = (state: State, { id }: OwnerContent): number[] =>
  advisersSharesOf(state, "OWNER_CONTENT", id)
    .flatMap(sendingsOf)
    .map(({ time }) => time);

/** Returns everybody who has opened a forwarded article, also through a friend's forward. */
export const readersOf = (state: State, { id }: OwnerContent): VisitorWithVisits[] =>
  groupByVisitor(state, visitsTo(state, sharesOf(state, "OWNER_CONTENT", id)));

/**
 * Returns the articles of official accounts that advisers have sent in the last 24 hours, the most sent first. The title
 * and picture are those of the latest forwarding.
 */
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
