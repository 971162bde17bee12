import type { clues as calls } from "@/net/calls/clues";
import type { BrowseRecord } from "@/net/records/BrowseRecord";
import { type Activity, activitiesOf } from "../figures/activities";
import { visitorsBehind } from "../figures/conversions";
import { dayOf } from "../figures/periods";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { activityText } from "./activityText";
import { answersFor } from "./answersFor";
import { marketingTimeText } from "./dateText";
import { ownCustomer } from "./ownCustomer";

export const browseRecords = answersFor<typeof calls>({
  /** What one visitor has opened and passed on, or all those who have become a customer: newest first. */
  getMarketClueList({ registerId, wechatInfoId }, request) {
    const { state, adviser } = request;
    const activities = wechatInfoId ? activitiesOf(state, adviser.id, Number(wechatInfoId)) : activitiesBehind(registerId, request);
    const days = activities.map(({ time }) => dayOf(time));
    return request.content(
      activities.map((activity, index) => ({
        ...record(activity),
        timeline: days[index - 1] === days[index] ? undefined : days[index],
        last: days[index + 1] !== days[index],
      })),
    );
  },
});

function activitiesBehind(customerId: unknown, { state, adviser }: AnswerRequest): Activity[] {
  const visitors = new Set(visitorsBehind(state, ownCustomer(state, adviser.id, customerId)).map(({ id }) => id));
  return activitiesOf(state, adviser.id).filter(({ visitor }) => visitors.has(visitor.id));
}

function record({ type, time, share, seconds, accessCount, receivers }: Activity): BrowseRecord {
  const { realm, title } = share;
  return {
    type,
    realm,
    title,
    description: activityText(type, share),
    accessTime: marketingTimeText(time),
    ...(type === "VIEW" ? { duration: seconds, accessCount } : { accessUserCount: receivers }),
  };
}
