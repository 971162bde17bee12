import { expect, it } from "vitest";
import { BLANK_MEMORY, memoryOfText, questionOf, withAnswer, withReading } from "./imMemory";
import { readImAnswer } from "./readImAnswer";

const chat = { conversationId: "im105", conversationType: 1, unreadNum: 3, lastNumber: 40 };
const answer = { last: 57, messages: [], conversations: [chat], people: [{ identifier: "im105", nickname: "郑鹏飞", faceURL: "" }] };
const known = withAnswer(BLANK_MEMORY, answer);

it("tells once what was read, also of a chat that was opened before anything was known", () => {
  const read = withReading(known, "im105");
  expect(questionOf(read, true)).toEqual({ after: 57, read: { im105: 40 }, isInFront: true });
  expect(withReading(read, "im105")).toBe(read);
  expect(questionOf(withAnswer(read, answer), true).read).toEqual({});

  const early = withAnswer(withReading(BLANK_MEMORY, "im105"), answer);
  expect(early.conversations).toEqual([{ ...chat, unreadNum: 0 }]);
  expect(early.read).toEqual({ im105: 40 });
  // Its chat begins only later, and then nobody has read it.
  expect(withAnswer(withAnswer(withReading(BLANK_MEMORY, "wx9"), { ...answer, conversations: [] }), answer).read).toEqual({});
});

it("reads its own text again, and nobody else's", () => {
  const read = withReading({ ...known, account: "im101" }, "im105");
  expect(memoryOfText("im101", JSON.stringify(read))).toEqual(read);
  for (const text of [JSON.stringify({ ...read, account: "im102" }), null, "", "{", "[]", '{"account":"im101"}'])
    expect(memoryOfText("im101", text)).toBeUndefined();
});

it("skips what can't be read of an answer", () => {
  const message = { conversationId: "im105", tMsgId: "571", sender: "im105", msg: [{ type: "Text", data: "在吗" }, null, "text"] };
  const odd = { last: 57, messages: [null, {}, message], conversations: [5, { conversationId: "im1" }, chat], people: "none" };
  expect(readImAnswer(odd)).toMatchObject({
    messages: [{ tMsgId: "571", msg: [{ type: "Text", content: "在吗", data: "在吗" }] }],
    conversations: [chat],
    people: [],
  });
  for (const nothing of [undefined, null, "<html>", { code: 1 }]) expect(readImAnswer(nothing)).toBeUndefined();
});
