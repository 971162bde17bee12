import { enumType } from "@/common/enumType";
import type { clues as calls } from "@/net/calls/clues";
import type { ClueMessage } from "@/net/records/Clue";
import { marketingTimeText } from "../../dates";
import type { RequestContext } from "../../platform/RequestContext";
import { reactionsOf } from "../../selectors/reactions";
import { answersFor } from "../answersFor";

/** Number of messages that fit on the home page. */
const MAX_MESSAGES = 2;

export const clues = answersFor<typeof calls>({
  getActivityMessage: (_sent, request) => latestVisits(request, MAX_MESSAGES),
  getLatestMarketClue: (_sent, request) => latestVisits(request, 1)[0],
});

/** Returns the latest visits for the home page. The list of alarms, which opens from there, also contains forwards. */
const latestVisits = (request: RequestContext, count: number): ClueMessage[] =>
  reactionsOf(request.state, request.adviser.id)
    .filter(({ type }) => type === "VIEW")
    .slice(0, count)
    .map(({ visit, visitor, share, time }) => ({
      id: visit!.viewId,
      avatar: request.picture(visitor.picture),
      description: `${visitor.nickName}看了我分享的${enumType.TrackType[share.realm]}`,
      accessTime: marketingTimeText(time),
    }));
