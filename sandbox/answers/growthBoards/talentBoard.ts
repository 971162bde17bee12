/*
 * Answers the daily ranking of advisers by their visitors, the total of an adviser's visitors, and
 * the giving of praise. Ranks are worked out by `talentBoardOf` for the requested day, while
 * praises are stored in `state.praises`, where `setRankPraise` adds them and `getRankList` counts
 * them. Both check the same board, so a praise needs a receiver who is listed on that day.
 */
import type { growthBoards as calls } from "@/net/calls/growthBoards";
import { refuse } from "../../platform/Refusal";
import { talentBoardOf, visitorIdsOf } from "../../selectors/visits";
import { answersFor } from "../answersFor";

export const talentBoard = answersFor<typeof calls>({
  getRankList({ day = "" }, request) {
    const { state, adviser } = request;
    const board = talentBoardOf(state, day);
    const praises = state.praises.filter((praise) => praise.day === day);
    const ranks = board.map(({ adviserId, num, ordinal }) => {
      const { name, picture } = state.advisers.find(({ id }) => id === adviserId)!;
      const received = praises.filter(({ receiverId }) => receiverId === adviserId);
      return {
        ordinal,
        ownerId: adviserId,
        name,
        avatar: request.picture(picture),
        num,
        favorite: received.length,
        myFavorite: received.some(({ giverId }) => giverId === adviser.id),
      };
    });
    // An adviser who isn't on the board counts as having 0 visitors, so `interval` becomes the
    // distance to the lowest row above 0.
    const { ordinal, num } = board.find(({ adviserId }) => adviserId === adviser.id) ?? { ordinal: 0, num: 0 };
    // The nearest row with more visitors, skipping equal ones: with 9, 7, 7 and 4, an adviser with
    // 7 gets the interval 2. The leader has no such row and gets 0.
    const above = board.findLast((row) => row.num > num);
    return { ranks, ordinal, num, interval: above ? above.num - num : 0 };
  },

  getRankTotal: (_sent, { state, adviser }) => visitorIdsOf(state, adviser.id).length,

  /** Accepts a repeated praise without counting it, because the first reply may have been lost. */
  setRankPraise({ day = "", receiverId }, { state, adviser }) {
    // The id may arrive as text, but the comparisons below are strict.
    const praise = { day, giverId: adviser.id, receiverId: Number(receiverId) };
    if (!talentBoardOf(state, day).some(({ adviserId }) => adviserId === praise.receiverId)) refuse("该咨询顾问当日未上榜");
    // Leaves out `time`, which would make each repetition look like a new praise.
    const isSame = (one: typeof praise) => one.day === praise.day && one.giverId === praise.giverId && one.receiverId === praise.receiverId;
    if (!state.praises.some(isSame)) state.praises.push({ ...praise, time: Date.now() });
  },
});
