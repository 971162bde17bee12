import type { clues as calls } from "@/net/calls/clues";
import { dayOf, marketingTimeText } from "../../dates";
import { convertedVisitorsOf } from "../../selectors/conversions";
import { type Reaction, reactionsOf } from "../../selectors/reactions";
import { sharedSubject } from "../../selectors/shares";
import { visitsThrough, visitorIdsIn } from "../../selectors/visits";
import { answersFor } from "../answersFor";
import { ownCustomer } from "../customers/ownCustomer";
import { reactionText } from "../visitors/reactionText";

export const browseRecords = answersFor<typeof calls>({
  /**
   * Returns what a visitor has opened and forwarded, newest first. `wechatInfoId` is the visitor's id. `registerId`, which
   * may be sent instead, is the id of a customer, who may have been several visitors.
   */
  getMarketClueList({ registerId, wechatInfoId }, request) {
    const { state, adviser } = request;
    const whose = wechatInfoId
      ? [Number(wechatInfoId)]
      : convertedVisitorsOf(state, ownCustomer(state, adviser.id, registerId)).map(({ id }) => id);
    const reactions = reactionsOf(state, adviser.id).filter(({ visitor }) => whose.includes(visitor.id));
    const days = reactions.map(({ time }) => dayOf(time));
    const openings = countOpenings(reactions);
    return request.contentPage(
      reactions.map((reaction, index) => {
        const { type, time, share, visit } = reaction;
        return {
          type,
          realm: share.realm,
          title: share.title,
          description: reactionText(type, share),
          accessTime: marketingTimeText(time),
          ...(visit
            ? { duration: visit.seconds, accessCount: openings.get(thingIn(reaction)) }
            : { accessUserCount: visitorIdsIn(visitsThrough(state, share)).length }),
          timeline: days[index - 1] === days[index] ? undefined : days[index],
          last: days[index + 1] !== days[index],
        };
      }),
    );
  },
});

/** Counts how often each visitor has opened the same content, through any share. */
function countOpenings(reactions: Reaction[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const thing of reactions.filter(({ visit }) => visit).map(thingIn)) counts.set(thing, (counts.get(thing) ?? 0) + 1);
  return counts;
}

function thingIn({ visitor, share }: Reaction): string {
  const { realm, entityId } = sharedSubject(share);
  return [visitor.id, realm, entityId].join(" ");
}
