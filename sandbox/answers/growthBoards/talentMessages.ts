import dayjs from "dayjs";
import type { growthBoards as calls } from "@/net/calls/growthBoards";
import { dayOf, marketingTimeText } from "../../dates";
import { rankOf, groupVisits } from "../../figures/visits";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import { answersFor } from "../answersFor";

/** What the talent board brought an adviser: a colleague's praise, or a day on which nobody had more visitors. */
interface TalentNotice {
  /** Of the board that it is about. */
  day: string;
  time: number;
  giverId?: number;
  visitors?: number;
}

export const talentMessages = answersFor<typeof calls>({
  /** Whoever reads the messages needn't be told of them any more. */
  getRankMessage(_sent, request) {
    const { content, ...page } = request.contentPage(takeNotices(request).notices);
    return { ...page, content: content.map((notice) => messageOf(notice, request)) };
  },

  /** Tells of each message once. */
  getRankMessageNews: (_sent, request) => takeNotices(request).hasNews,
});

function takeNotices({ state, adviser }: RequestContext) {
  const notices = talentNoticesOf(state, adviser.id);
  const hasNews = notices.length > (state.toldTalentNotices.get(adviser.id) ?? 0);
  state.toldTalentNotices.set(adviser.id, notices.length);
  return { notices, hasNews };
}

function messageOf({ day, time, giverId, visitors }: TalentNotice, request: RequestContext) {
  const { name, picture } = request.state.advisers.find(({ id }) => id === giverId) ?? request.adviser;
  const championship = giverId === undefined && { type: 1, ordinal: 1, num: visitors };
  return { type: 0, name, avatar: request.picture(picture), day, time: marketingTimeText(time), ...championship };
}

/** Newest first. Nobody hears of a praise of his own. */
function talentNoticesOf(state: State, adviserId: number): TalentNotice[] {
  const praises = state.praises.filter(({ receiverId, giverId }) => receiverId === adviserId && giverId !== adviserId);
  return [...praises, ...championshipsOf(state, adviserId)].toSorted((a, b) => b.time - a.time);
}

/** Today's board can still change. */
function championshipsOf(state: State, adviserId: number): TalentNotice[] {
  const today = dayOf(Date.now());
  return [...groupVisits(state.visits, ({ time }) => dayOf(time))].flatMap(([day, visits]) => {
    const won = rankOf({ ...state, visits }, day).find((row) => row.adviserId === adviserId && row.ordinal === 1);
    return won && day < today ? [{ day, time: dayjs(day).endOf("day").valueOf(), visitors: won.num }] : [];
  });
}
