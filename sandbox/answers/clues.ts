import { enumType } from "@/common/enumType";
import type { clues as calls } from "@/net/calls/clues";
import type { ClueMessage } from "@/net/records/Clue";
import { visitsOf } from "../figures/visits";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { answersFor } from "./answersFor";
import { marketingTimeText } from "./dateText";

/** As many as the home page has room for. */
const LATEST = 2;

export const clues = answersFor<typeof calls>({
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
