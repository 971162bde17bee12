import type { growthBoards as calls } from "@/net/calls/growthBoards";
import { marketingTimeText } from "../../dates";
import { talentNoticesOf, type TalentNotice } from "../../figures/talentMessages";
import type { AnswerRequest } from "../../platform/AnswerRequest";
import { answersFor } from "../answersFor";

export const talentMessages = answersFor<typeof calls>({
  /** Whoever reads the messages needn't be told of them any more. */
  getRankMessage(_sent, request) {
    const { content, ...page } = request.content(takeNotices(request).notices);
    return { ...page, content: content.map((notice) => messageOf(notice, request)) };
  },

  /** Tells of each message once. */
  getRankMessageNews: (_sent, request) => takeNotices(request).hasNews,
});

function takeNotices({ state, adviser }: AnswerRequest) {
  const notices = talentNoticesOf(state, adviser.id);
  const hasNews = notices.length > (state.toldTalentNotices.get(adviser.id) ?? 0);
  state.toldTalentNotices.set(adviser.id, notices.length);
  return { notices, hasNews };
}

function messageOf({ day, time, giverId, visitors }: TalentNotice, request: AnswerRequest) {
  const { name, picture } = request.state.advisers.find(({ id }) => id === giverId) ?? request.adviser;
  const championship = giverId === undefined && { type: 1, ordinal: 1, num: visitors };
  return { type: 0, name, avatar: request.picture(picture), day, time: marketingTimeText(time), ...championship };
}
