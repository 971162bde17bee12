// @vitest-environment node
import dayjs from "dayjs";
import { expect, it } from "vitest";
import type { Page } from "@/net/records/Page";
import type { TalentMessage } from "@/net/records/TalentRank";
import { requestBy } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { talentBoard } from "./talentBoard";
import { talentMessages } from "./talentMessages";

it("lists a praise at once, and reports it as news only once", () => {
  const colleague = requestBy(example.colleague.id);
  // Uses the colleague's platform, or the adviser would never see the colleague's praise.
  const adviser = requestBy(example.adviser.id, colleague.platform);
  const hasNews = () => talentMessages.getRankMessageNews!({}, adviser);
  const messages = () => talentMessages.getRankMessage!({}, adviser) as Required<Page<TalentMessage>>;
  const day = dayjs().format("YYYY-MM-DD");
  const praise = (giver = colleague) => talentBoard.setRankPraise!({ day, receiverId: example.adviser.id }, giver);

  // Removes the colleague's earlier praise, because nobody can praise twice for the same day.
  adviser.state.praises = adviser.state.praises.filter(({ giverId }) => giverId !== example.colleague.id);
  // Asking for news also marks it as read: the first call reports the praises that are already
  // there, the second finds nothing new.
  expect([hasNews(), hasNews()]).toEqual([true, false]);
  expect(messages().totalElements).toBeGreaterThan(20);

  praise();
  // The new praise must be at the top of the list. The type 0 stands for praise, and the other
  // types for awards.
  expect(messages().content[0]).toMatchObject({ type: 0, name: example.colleague.name, day });
  // Praise is no longer news after it was read. Praise that advisers give themselves is never news.
  expect(hasNews()).toBe(false);
  // The adviser praises themselves here, so the answer below has to stay false.
  praise(adviser);
  expect(hasNews()).toBe(false);
  // Praise from an independent adviser is news like that of a colleague, and again only for the
  // first call.
  praise(requestBy(example.independentAdviser.id, colleague.platform));
  expect([hasNews(), hasNews()]).toEqual([true, false]);
});

it("awards a past day to the adviser with the most visitors", () => {
  const request = requestBy();
  const { content } = talentMessages.getRankMessage!({}, request) as Required<Page<TalentMessage>>;
  const won = content.filter(({ type }) => type !== 0);
  // Without an award the loop below would check nothing and the test would still pass.
  expect(won.length).toBeGreaterThan(0);
  for (const { day = "", time, ordinal, num } of won) {
    // An award is dated to the last second of the day that it was won on.
    expect(time).toBe(`${day}T23:59:59`);
    // The rank and the number in the message must agree with the board of that day.
    expect(talentBoard.getRankList!({ day }, request)).toMatchObject({ ordinal, num });
    // Today's visitors are still being counted, so today can't have been awarded yet.
    expect(day).not.toBe(dayjs().format("YYYY-MM-DD"));
  }
});
