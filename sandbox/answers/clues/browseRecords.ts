import type { clues as calls } from "@/net/calls/clues";
import { dayOf, marketingTimeText } from "../../dates";
import { type Activity, activitiesOf, looksThrough } from "../../figures/activities";
import { visitorsBehind } from "../../figures/conversions";
import { subjectBehind } from "../../figures/shares";
import { visitorsIn } from "../../figures/visits";
import { answersFor } from "../answersFor";
import { ownCustomer } from "../customers/ownCustomer";
import { activityText } from "../visitors/activityText";

export const browseRecords = answersFor<typeof calls>({
  /** What one visitor has opened and passed on, or all those who have become a customer: newest first. */
  getMarketClueList({ registerId, wechatInfoId }, request) {
    const { state, adviser } = request;
    const whose = wechatInfoId
      ? [Number(wechatInfoId)]
      : visitorsBehind(state, ownCustomer(state, adviser.id, registerId)).map(({ id }) => id);
    const activities = activitiesOf(state, adviser.id).filter(({ visitor }) => whose.includes(visitor.id));
    const days = activities.map(({ time }) => dayOf(time));
    const openings = countOpenings(activities);
    return request.content(
      activities.map((activity, index) => {
        const { type, time, share, visit } = activity;
        return {
          type,
          realm: share.realm,
          title: share.title,
          description: activityText(type, share),
          accessTime: marketingTimeText(time),
          ...(visit
            ? { duration: visit.seconds, accessCount: openings.get(thingIn(activity)) }
            : { accessUserCount: visitorsIn(looksThrough(state, share)).length }),
          timeline: days[index - 1] === days[index] ? undefined : days[index],
          last: days[index + 1] !== days[index],
        };
      }),
    );
  },
});

/** How often each visitor has opened the same thing, by whichever share. */
function countOpenings(activities: Activity[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const thing of activities.filter(({ visit }) => visit).map(thingIn)) counts.set(thing, (counts.get(thing) ?? 0) + 1);
  return counts;
}

function thingIn({ visitor, share }: Activity): string {
  const { realm, entityId } = subjectBehind(share);
  return [visitor.id, realm, entityId].join(" ");
}
