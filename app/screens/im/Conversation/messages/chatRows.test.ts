/*
 * Checks how the functions in `chatRows` merge history pages, received messages and this phone's
 * own messages into one ordered list. Times are minutes after a fixed noon, and a platform message
 * usually has its minute as the leading digits of its `random`, so 31 was sent at minute 3. Rows
 * from the phone carry `writtenAfter`, which marks their time as unconfirmed until a copy from the
 * platform replaces it.
 */
import { expect, it } from "vitest";
import { type ChatRow, newestTime, withChanged, withHistory, withNewer } from "./chatRows";

const noon = new Date(2026, 5, 1, 12).getTime();
const at = (minutes: number) => noon + minutes * 60_000;

const fromServer = (random: number, minutes: number, more: Partial<ChatRow> = {}): ChatRow => ({
  id: String(random),
  msgText: `第${random}条`,
  createTime: at(minutes),
  random,
  ...more,
});
/**
 * The id is a string here but a number in `lost`, so copies are found only because `isSameId`
 * accepts both.
 */
const own = (msgText: string) => ({ msgText, fromUserId: "101" });
/** A sent message whose reply got lost. `after` is the time of the newest message that was there before. */
const lost = (msgText: string, minutes: number, after = minutes): ChatRow => ({
  id: `custom-${msgText}`,
  msgText,
  unconfirmedText: msgText,
  createTime: at(minutes),
  writtenAfter: at(after),
  fromUserId: 101,
  status: "send_failed",
});
/**
 * Without `unconfirmedText`, no received message can be taken for a copy of this one.
 */
const refused = (msgText: string, minutes: number) => ({ ...lost(msgText, minutes), unconfirmedText: undefined });
const ids = (rows: readonly ChatRow[]) => rows.map(({ id }) => id);

it("shows each message once and in order, even if it arrives several times", () => {
  let rows: readonly ChatRow[] = withHistory([], [fromServer(11, 1), fromServer(21, 2)], [], false);
  // Message 21 is the last one already shown, so adding starts after it. The second 31 finds the
  // row of the first and changes nothing.
  rows = withNewer(rows, [fromServer(21, 2, { random: "21" }), fromServer(31, 3), fromServer(41, 4), fromServer(31, 3)]);
  rows = withHistory(rows, [fromServer(1, 0), fromServer(11, 1)], [], true);
  expect(ids(rows)).toEqual(["1", "11", "21", "31", "41"]);
});

it("ignores incoming messages that are older than the first page, as the next page contains them", () => {
  // The last known message is 41, so 21 is skipped along with it and only 51 is added.
  expect(
    ids(withNewer([fromServer(31, 3), fromServer(41, 4)], [fromServer(21, 2), fromServer(31, 3), fromServer(41, 4), fromServer(51, 5)])),
  ).toEqual(["31", "41", "51"]);
  // With no rows, nothing is known yet and nothing is skipped.
  expect(ids(withNewer([], [fromServer(21, 2)]))).toEqual(["21"]);
});

it("sorts messages that were sent without a connection in the platform's order, even if the phone's clock is wrong", () => {
  for (const error of [-60, 0, 60]) {
    // This row has `random` 61 but still an unconfirmed time, so it doesn't count as already
    // shown. Otherwise 31, which comes before 61 in the batch, would be skipped.
    const answer = { ...lost("有新产品", 6 + error, 1), random: 61 };
    const missed = [fromServer(31, 3), fromServer(61, 6, own("有新产品")), fromServer(71, 7)];
    expect(ids(withNewer([fromServer(11, 1), answer], missed))).toEqual(["11", "31", "custom-有新产品", "71"]);
  }
  // Message 31 reached the platform before the adviser's message. This is known only when the platform's copy arrives.
  const late = withNewer([fromServer(11, 1), lost("有新产品", 2, 1)], [fromServer(31, 3)]);
  expect(ids(late)).toEqual(["11", "custom-有新产品", "31"]);
  // The copy has the same text and writer, so the row is taken out and inserted again below 31
  // with the time of minute 4.
  expect(ids(withNewer(late, [fromServer(41, 4, own("有新产品"))]))).toEqual(["11", "31", "custom-有新产品"]);
});

it("sorts a refused message among the others by its time", () => {
  expect(ids(withNewer([fromServer(11, 1), refused("在吗", 5)], [fromServer(31, 3), fromServer(61, 6)]))).toEqual([
    "11",
    "31",
    "custom-在吗",
    "61",
  ]);
});

it("shows a message as sent if it arrived although the reply got lost, but not if only a similar one arrived", () => {
  // Message 51 confirms the row and clears its `unconfirmedText`, so 61 with the same text no
  // longer matches and gets its own row.
  const rows = withNewer([lost("在吗", 65, 4)], [fromServer(51, 5, own("在吗")), fromServer(61, 6, own("在吗"))]);
  expect(rows).toMatchObject([{ id: "custom-在吗", status: undefined, random: 51, createTime: at(5) }, { id: "61" }]);
  for (const other of [fromServer(51, 5, { msgText: "在吗", fromUserId: 105 }), fromServer(51, 5, own("在吗？"))])
    expect(withNewer([lost("在吗", 4)], [other])).toMatchObject([{ status: "send_failed" }, { id: "51" }]);
  expect(withNewer([refused("在吗", 4)], [fromServer(51, 5, own("在吗"))])).toHaveLength(2);
});

it("shows a sent message once if its copy has another text and arrives before the reply", () => {
  // The changed text prevents a match, so 51 first gets a row of its own. The reply's `random`
  // then links the two, and the merged row takes the place of the copy.
  const rows = withNewer([fromServer(11, 1), lost("加微信", 5, 1)], [fromServer(51, 5, own("加**")), fromServer(61, 6)]);
  const answered = withChanged(rows, { ...lost("加微信", 5, 1), random: 51 });
  expect(answered).toMatchObject([{ id: "11" }, { id: "custom-加微信", status: undefined }, { id: "61" }]);
});

it("adds outgoing messages to the first page by their time, unless the page contains them", () => {
  const page = [fromServer(11, 1), fromServer(51, 5, own("在吗")), fromServer(91, 9)];
  // The first was written after minute 1, so message 51 can be its copy, despite the phone's time
  // of 65. The refused ones are placed by their times: 7 goes before 91, and 12 goes to the end.
  const outgoing = [lost("在吗", 65, 1), refused("稍等", 7), refused("在吗", 12)];
  expect(withHistory([], page, outgoing, false)).toMatchObject([
    { id: "11" },
    { random: 51, status: undefined },
    { id: "custom-稍等" },
    { id: "91" },
    { id: "custom-在吗", status: "send_failed" },
  ]);
  // The page contains the same text, but in an earlier message.
  expect(withHistory([], page, [lost("在吗", 12, 9)], false)).toHaveLength(4);
});

it("adds an outgoing message that is older than the page only to its own page", () => {
  const outgoing = [refused("在吗", 5)];
  // Minute 5 would come above the whole page, where messages that haven't loaded may belong in
  // between, so the row is left out.
  const rows = withHistory([], [fromServer(81, 8), fromServer(91, 9)], outgoing, false);
  expect(ids(rows)).toEqual(["81", "91"]);
  const more = withHistory(rows, [fromServer(31, 3), fromServer(61, 6)], outgoing, false);
  expect(ids(more)).toEqual(["31", "custom-在吗", "61", "81", "91"]);
  // The row is already shown, so passing it again with the next page doesn't add it twice.
  expect(ids(withHistory(more, [fromServer(11, 1)], outgoing, false))).toEqual(["11", ...ids(more)]);
  // Even an empty last page places the waiting row, as nothing older can follow.
  expect(ids(withHistory(rows, [], outgoing, true))).toEqual(["custom-在吗", "81", "91"]);
});

it("returns the newest time of the platform's messages, and ignores unconfirmed ones", () => {
  // The phone's time of minute 65 must not count, because the result becomes `writtenAfter` of the
  // next message.
  expect(newestTime([fromServer(11, 1), lost("在吗", 65, 1)])).toBe(at(1));
  expect(newestTime([])).toBe(0);
});
