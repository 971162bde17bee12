import { expect, it } from "vitest";
import { type ChatRow, firstRows, withNewer, withOlder } from "./chatRows";

const noon = new Date(2026, 5, 1, 12).getTime();
const at = (minutes: number) => noon + minutes * 60_000;

const said = (random: number, minutes: number, more: Partial<ChatRow> = {}): ChatRow => ({
  id: String(random),
  msgText: `第${random}条`,
  createTime: at(minutes),
  random,
  ...more,
});
/** Sent from here, and no reply came. */
const lost = (msgText: string, minutes: number): ChatRow => ({
  id: `custom-${msgText}`,
  msgText,
  unconfirmedText: msgText,
  createTime: at(minutes),
  fromUserId: 101,
  status: "send_failed",
});
const own = (msgText: string) => ({ msgText, fromUserId: "101" });
const ids = (rows: ChatRow[]) => rows.map(({ id }) => id);

it("shows each message once, in its order, however often and by whatever way it comes", () => {
  let rows = firstRows([said(11, 1), said(21, 2)], []);
  rows = withNewer(rows, [said(21, 2, { random: "21" }), said(31, 3), said(41, 4), said(31, 3)]);
  rows = withOlder(rows, [said(1, 0), said(11, 1)]);
  expect(ids(rows)).toEqual(["1", "11", "21", "31", "41"]);
});

it("leaves what is older than the first page to the next one, though the phone hears of it only now", () => {
  const rows = firstRows([said(31, 3), said(41, 4)], []);
  expect(ids(withNewer(rows, [said(21, 2), said(31, 3), said(41, 4), said(51, 5)]))).toEqual(["31", "41", "51"]);
  expect(ids(withNewer([], [said(21, 2)]))).toEqual(["21"]);
});

it("takes the mark from a message that arrived although no reply came", () => {
  const rows = withNewer([lost("在吗", 5)], [said(51, 5, own("在吗")), said(61, 6, own("在吗"))]);
  expect(rows).toMatchObject([{ id: "custom-在吗", status: undefined, random: 51 }, { id: "61" }]);
});

it.each([
  ["of somebody else", said(51, 5, { msgText: "在吗", fromUserId: 105 })],
  ["from before it", said(51, 1, own("在吗"))],
  ["with another text", said(51, 5, own("在吗？"))],
])("leaves the mark for a message %s", (_which, message) => {
  expect(withNewer([lost("在吗", 5)], [message])).toMatchObject([{ status: "send_failed" }, { id: "51" }]);
});

it("never takes the mark from a message that the platform refused", () => {
  const refused = { ...lost("在吗", 5), unconfirmedText: undefined };
  expect(withNewer([refused], [said(51, 5, own("在吗"))])).toHaveLength(2);
});

it("opens with what is still on its way, at its time, unless the history has it already", () => {
  const page = [said(11, 1), said(51, 5, own("在吗")), said(91, 9)];
  const sending = { ...lost("图片", 12), status: undefined, unconfirmedText: undefined };
  const rows = firstRows(page, [lost("在吗", 5), lost("稍等", 7), sending]);
  expect(ids(rows)).toEqual(["11", "51", "custom-稍等", "91", "custom-图片"]);
});
