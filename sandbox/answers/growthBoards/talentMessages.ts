import dayjs from "dayjs";
import type { growthBoards as calls } from "@/net/calls/growthBoards";
import { dayOf, marketingTimeText } from "../../dates";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import { talentBoardOf, groupVisits } from "../../selectors/visits";
import { answersFor } from "../answersFor";

/**
 * A message of the talent board. It has a `giverId` if a colleague has praised the adviser, and the number of `visitors` if
 * the adviser led the board on that day.
 */
interface TalentNotice {
  /** The day of the board, "YYYY-MM-DD". */
  day: string;
  time: number;
  giverId?: number;
  visitors?: number;
}

export const talentMessages = answersFor<typeof calls>({
  /** After this call, `getRankMessageNews` reports only messages that arrive later. */
  getRankMessage(_sent, request) {
    const { content, ...page } = request.contentPage(readNotices(request).notices);
    return { ...page, content: content.map((notice) => messageOf(notice, request)) };
  },

  /** Whether messages have arrived since this call or `getRankMessage` was last sent. */
  getRankMessageNews: (_sent, request) => readNotices(request).hasNews,
});

function readNotices({ state, adviser }: RequestContext) {
  const notices = talentNoticesOf(state, adviser.id);
  const hasNews = notices.length > (state.sentTalentNotices.get(adviser.id) ?? 0);
  state.sentTalentNotices.set(adviser.id, notices.length);
  return { notices, hasNews };
}

function messageOf({ day, time, giverId, visitors }: TalentNotice, request: RequestContext) {
  const { name, picture } = request.state.advisers.find(({ id }) => id === giverId) ?? request.adviser;
  const championship = giverId === undefined && { type: 1, ordinal: 1, num: visitors };
  return { type: 0, name, avatar: request.picture(picture), day, time: marketingTimeText(time), ...championship };
}

/** Returns an adviser's messages, newest first. Praise that advisers give themselves is left out. */
function talentNoticesOf(state: State, adviserId: number): TalentNotice[] {
  const praises = state.praises.filter(({ receiverId, giverId }) => receiverId === adviserId && giverId !== adviserId);
  return [...praises, ...championshipsOf(state, adviserId)].toSorted((a, b) => b.time - a.time);
}

/** Returns a message for each day on which the adviser led the board. Today is left out, because its board can still change. */
function championshipsOf(state: State, adviserId: number): TalentNotice[] {
  const today = dayOf(Date.now());
  return [...groupVisits(state.visits, ({ time }) => dayOf(time))].flatMap(([day, visits]) => {
    const won = talentBoardOf({ ...state, visits }, day).find((row) => row.adviserId === adviserId && row.ordinal === 1);
    return won && day < today ? [{ day, time: dayjs(day).endOf("day").valueOf(), visitors: won.num }] : [];
  });
}
