import { enumType } from "@/common/enumType";
import type { clues as calls } from "@/net/calls/clues";
import type { ClueMessage } from "@/net/records/Clue";
import { visitorsBehind } from "../figures/conversions";
import { dayOf } from "../figures/periods";
import { visitsOf } from "../figures/visits";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { activityText } from "./activityText";
import { answersFor } from "./answersFor";
import { marketingTimeText } from "./dateText";
import { ownCustomer } from "./ownCustomer";

/** As many as the home page has room for. */
const LATEST = 2;

export const clues = answersFor<typeof calls>({
  /** What the visitors looked at who have become this customer: newest first, with a heading above each day. */
  getMarketClueList({ registerId }, request) {
    const { state, adviser } = request;
    const customer = ownCustomer(state, adviser.id, registerId);
    const visitors = new Set(visitorsBehind(state, customer).map(({ id }) => id));
    const visits = visitsOf(state, adviser.id)
      .filter(({ visitorId }) => visitors.has(visitorId))
      .toSorted((a, b) => b.time - a.time);
    const dayAt = (index: number) => visits[index] && dayOf(visits[index].time);
    return request.content(
      visits.map(({ shareId, time, seconds }, index) => {
        const share = state.shares.find(({ id }) => id === shareId)!;
        return {
          realm: share.realm,
          title: share.title,
          description: activityText("VIEW", share),
          accessTime: marketingTimeText(time),
          duration: seconds,
          timeline: dayAt(index - 1) === dayAt(index) ? undefined : dayAt(index),
          last: dayAt(index + 1) !== dayAt(index),
        };
      }),
    );
  },

  getActivityMessage: (_sent, request) => latestLooks(request).slice(0, LATEST),
  getLatestMarketClue: (_sent, request) => latestLooks(request)[0],
});

/** Newest first. */
function latestLooks(request: AnswerRequest): ClueMessage[] {
  const { state, adviser } = request;
  return visitsOf(state, adviser.id)
    .toSorted((a, b) => b.time - a.time)
    .map(({ viewId, visitorId, shareId, time }) => {
      const { nickName, picture } = state.visitors.find(({ id }) => id === visitorId)!;
      const { realm } = state.shares.find(({ id }) => id === shareId)!;
      return {
        id: viewId,
        avatar: request.picture(picture),
        description: `${nickName}看了我分享的${enumType.TrackType[realm]}`,
        accessTime: marketingTimeText(time),
      };
    });
}
