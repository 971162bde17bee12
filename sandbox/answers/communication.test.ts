// @vitest-environment node
import { expect, it } from "vitest";
import { requestBy } from "../platform/requestBy";
import { example, firstId } from "../seed/examples";
import { communication } from "./communication";

const [noted, fromOffice] = [firstId.communication, firstId.communication + 1];

it("lets advisers delete only what they have noted down, and read and write only of their own customers", () => {
  const own = requestBy();
  const stranger = requestBy(example.independentAdviser.id, own.platform);
  const { id: customerId } = example.customer;
  const talk = { customerId, communicationTime: null, remindTime: null, communicationContent: "下周三到访" };

  expect(() => communication.addCommunicationV2!(talk, stranger)).toThrow("不在您的名下");
  expect(() => communication.getComRecord!({ value: customerId }, stranger)).toThrow("不在您的名下");
  expect(() => communication.deleteComRecord!({ value: noted }, stranger)).toThrow("不在您的名下");
  expect(() => communication.deleteComRecord!({ value: fromOffice }, own)).toThrow("只能删除自己添加的");

  void communication.deleteComRecord!({ value: noted }, own);
  void communication.addCommunicationV2!(talk, own);
  const [latest, ...earlier] = communication.getComRecord!({ value: customerId }, own) as { id: number }[];
  expect(latest).toMatchObject(talk);
  expect(earlier.map(({ id }) => id)).not.toContain(noted);
});
