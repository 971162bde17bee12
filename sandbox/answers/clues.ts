import { enumType } from "@/common/enumType";
import type { clues as calls } from "@/net/calls/clues";
import { visitsOf } from "../figures/visits";
import { answersFor } from "./answersFor";
import { marketingTimeText } from "./dateText";

/** As many as the home page has room for. */
const LATEST = 2;

export const clues = answersFor<typeof calls>({
  getActivityMessage(_sent, request) {
    const { state, adviser } = request;
    const latest = visitsOf(state, adviser.id)
      .toSorted((a, b) => b.time - a.time)
      .slice(0, LATEST);
    return latest.map(({ viewId, visitorId, shareId, time }) => {
      const { nickName, picture } = state.visitors.find(({ id }) => id === visitorId)!;
      const { realm } = state.shares.find(({ id }) => id === shareId)!;
      return {
        id: viewId,
        avatar: request.picture(picture),
        description: `${nickName}看了我分享的${enumType.TrackType[realm]}`,
        accessTime: marketingTimeText(time),
      };
    });
  },
});
