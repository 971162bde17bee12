// @vitest-environment node
import dayjs from "dayjs";
import { expect, it } from "vitest";
import type { TalentRank } from "@/net/records/TalentRank";
import { recordVisit } from "../../changes/recordVisit";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { talentBoard } from "./talentBoard";

const request = requestBy();
const { platform, state } = request;
/**
 * Shares the platform with `request`, so that each adviser sees the visits and praises that the
 * other causes.
 */
const colleague = requestBy(example.colleague.id, platform);
const day = dayjs().format("YYYY-MM-DD");
const boardFor = (by = request) => talentBoard.getRankList!({ day }, by) as Required<TalentRank>;
const rowOf = (id: number, board = boardFor()) => board.ranks.find(({ ownerId }) => ownerId === id)!;

it("ranks the day's advisers, and returns how many more visitors the next higher rank has", () => {
  const { ranks, ordinal, num, interval } = boardFor(colleague);
  // Rows run from the best rank down, so the last one with a smaller ordinal is the next higher
  // rank. The colleague must not be first, or there would be no such row.
  const above = ranks.findLast((row) => row.ordinal < ordinal)!;
  expect(rowOf(example.colleague.id)).toMatchObject({ ordinal, num });
  // With 9, 7, 7 and 4 visitors, the last adviser would need 3 more to draw level with the next
  // higher rank.
  expect(interval).toBe(above.num! - num);
  // Equal numbers share a rank, and the following ranks are skipped.
  expect(ranks.map((row) => row.ordinal)).toEqual(ranks.map((row) => 1 + ranks.filter((other) => other.num! > row.num!).length));

  // A day without a board is answered with zeros and no rows, not refused.
  expect(talentBoard.getRankList!({ day: "2018-01-01" }, request)).toEqual({ ranks: [], ordinal: 0, num: 0, interval: 0 });
});

it("counts a new visitor on the day's board and in the total", () => {
  // Asks again at each call, so that the numbers before and after the visit can be compared.
  const figures = () => [boardFor().num, talentBoard.getRankTotal!({}, request) as number] as const;
  const [today, ever] = figures();
  recordVisit(state, example.share.id);
  expect(figures()).toEqual([today + 1, ever + 1]);
});

it("counts a praise once, shows it to everybody, and refuses one for an adviser who isn't on the board", () => {
  // There may already be praises for the colleague, so the test checks the increase and not a
  // fixed number.
  const { favorite = 0 } = rowOf(example.colleague.id);
  const praise = (receiverId: number) => talentBoard.setRankPraise!({ day, receiverId }, request);
  praise(example.colleague.id);
  // Repeats the same praise, which must succeed without raising the count again.
  praise(example.colleague.id);
  expect(rowOf(example.colleague.id)).toMatchObject({ favorite: favorite + 1, myFavorite: true });
  // The count is the same for everybody, but `myFavorite` depends on who asks: the colleague
  // hasn't given this praise.
  expect(rowOf(example.colleague.id, boardFor(colleague))).toMatchObject({ favorite: favorite + 1, myFavorite: false });
  expect(() => praise(example.refusedAdviser.id)).toThrow("未上榜");
});
