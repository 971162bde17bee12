// @vitest-environment node
import { expect, it } from "vitest";
import { marketingTimeText } from "../dates";
import { requestBy } from "../platform/requestBy";
import { example, firstId } from "../seed/examples";
import { messagesOf } from "../selectors/agenda";
import { communication } from "./communication";
import { customers } from "./customers/customers";
import { visitorTalks } from "./visitors/visitorTalks";

/**
 * Two seeded notes with neighbouring ids: the adviser may delete the first, but not the second,
 * which the adviser didn't add.
 */
const [noted, fromOffice] = [firstId.communication, firstId.communication + 1];

it("lets advisers delete only their own notes, and read and add notes only for their own customers", () => {
  const own = requestBy();
  // Shares the platform, so the stranger is refused because of whose customer it is, and not
  // because the data is missing.
  const stranger = requestBy(example.independentAdviser.id, own.platform);
  const { id: customerId } = example.customer;
  const talk = { customerId, communicationTime: null, remindTime: null, communicationContent: "下周三到访" };

  expect(() => communication.addCommunicationV2!(talk, stranger)).toThrow("不在您的名下");
  expect(() => communication.getComRecord!({ value: customerId }, stranger)).toThrow("不在您的名下");
  // To a stranger the note doesn't exist, since the search covers just the talks of the calling
  // adviser. The owner below does find the office's note and gets a different refusal.
  expect(() => communication.deleteComRecord!({ value: noted }, stranger)).toThrow("沟通记录不存在");
  expect(() => communication.deleteComRecord!({ value: fromOffice }, own)).toThrow("只能删除自己添加的");

  void communication.deleteComRecord!({ value: noted }, own);
  void communication.addCommunicationV2!(talk, own);
  const [latest, ...earlier] = communication.getComRecord!({ value: customerId }, own) as { id: number }[];
  // The new note has no communicationTime, so it is sorted by the moment it was added and comes
  // first. Its empty times come back as null, as they were sent.
  expect(latest).toMatchObject(talk);
  expect(earlier.map(({ id }) => id)).not.toContain(noted);
});

it("reminds of a talk with a visitor, and moves the note to the customer whom the visitor becomes", () => {
  const request = requestBy();
  const { visitor, idleCustomer } = example;
  // The comma matters: the reminder is expected to show just the words before it, while the note
  // keeps the whole text.
  const description = "周五前寄出方案，附上费率表";
  const tracking = { investorId: String(visitor.wechatId), status: "PUBLISHED", description } as const;
  void visitorTalks.addClueInvestorTracking!({ timeNotified: marketingTimeText(Date.now()), tracking }, request);
  const reminder = () => messagesOf(request.state, example.adviser.id)[0]?.memo;
  expect(reminder()).toBe(`回访${visitor.nickName}：周五前寄出方案`);

  // These are functions because the same answers are read again after the merge.
  const latest = () => (communication.getCommunicationList!({}, request) as { rows: object[] }).rows[0];
  const ofCustomer = () => communication.getComRecord!({ value: idleCustomer.id }, request);
  expect(latest()).toMatchObject({ communicationContent: description, customerName: visitor.nickName });
  // The customer starts without notes, so all four records found after the merge have come from
  // the visitor.
  expect(ofCustomer()).toEqual([]);
  const merge = { wechatInfoIdList: [String(visitor.wechatId)], customerId: idleCustomer.id, transformType: 1 };
  void customers.mergeMarketingClue!(merge, request);
  // The name now comes from the customer and no longer from the visitor's nickname, although the
  // note is the same one.
  expect(latest()).toMatchObject({ communicationContent: description, customerName: "钱文彬" });
  expect(ofCustomer()).toMatchObject([{ communicationContent: description }, {}, {}, {}]);
});
