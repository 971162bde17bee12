import { enumType } from "@/common/enumType";
import type { clues as calls } from "@/net/calls/clues";
import type { ClueMessage } from "@/net/records/Clue";
import { marketingTimeText } from "../../dates";
import { reactionsOf } from "../../figures/reactions";
import type { RequestContext } from "../../platform/RequestContext";
import { answersFor } from "../answersFor";

/** As many as the home page has room for. */
const LATEST = 2;

export const clues = answersFor<typeof calls>({
  getActivityMessage: (_sent, request) => latestLooks(request, LATEST),
  getLatestMarketClue: (_sent, request) => latestLooks(request, 1)[0],
});

/** The looks as the alarms list them, to which the home page leads. */
const latestLooks = (request: RequestContext, count: number): ClueMessage[] =>
  reactionsOf(request.state, request.adviser.id)
    .filter(({ type }) => type === "VIEW")
    .slice(0, count)
    .map(({ visit, visitor, share, time }) => ({
      id: visit!.viewId,
      avatar: request.picture(visitor.picture),
      description: `${visitor.nickName}看了我分享的${enumType.TrackType[share.realm]}`,
      accessTime: marketingTimeText(time),
    }));
