/*
 * Checks the functions that turn one state of the chats into the next, without a network or
 * storage. The tests chain them as the service does: a reply is merged, a chat is marked as read,
 * and the next request is derived from the result.
 */
import { expect, it } from "vitest";
import { BLANK_MEMORY, parseMemory, updateRequest, withReply, markAsRead } from "./imMemory";
import { readUpdateReply } from "./readUpdateReply";

/**
 * The chat's last message is 40, while the reply's newest is 57, because the numbering covers all
 * chats of the platform.
 */
const chat = { conversationId: "im105", conversationType: 1, unreadNum: 3, lastNumber: 40 };
const answer = { last: 57, messages: [], conversations: [chat], people: [{ identifier: "im105", nickname: "郑鹏飞", faceURL: "" }] };
const known = withReply(BLANK_MEMORY, answer);

it("reports a read conversation once, even if it was opened before the first reply", () => {
  const read = markAsRead(known, "im105");
  expect(updateRequest(read, true)).toEqual({ after: 57, read: { im105: 40 }, isInFront: true });
  // Nothing new was read, so the same object comes back.
  expect(markAsRead(read, "im105")).toBe(read);
  expect(updateRequest(withReply(read, answer), true).read).toEqual({});

  // The chat's `lastNumber` isn't known yet. The first reply supplies the 40 to report, and its 3
  // unread messages become 0.
  const early = withReply(markAsRead(BLANK_MEMORY, "im105"), answer);
  expect(early.conversations).toEqual([{ ...chat, unreadNum: 0 }]);
  expect(early.read).toEqual({ im105: 40 });
  // A conversation that is missing from the first reply isn't reported.
  expect(withReply(withReply(markAsRead(BLANK_MEMORY, "wx9"), { ...answer, conversations: [] }), answer).read).toEqual({});
});

it("restores the stored chats, but not those of another account", () => {
  const read = markAsRead({ ...known, account: "im101" }, "im105");
  expect(parseMemory("im101", JSON.stringify(read))).toEqual(read);
  // A missing, empty, broken or incomplete entry counts as no stored chats.
  for (const text of [JSON.stringify({ ...read, account: "im102" }), null, "", "{", "[]", '{"account":"im101"}'])
    expect(parseMemory("im101", text)).toBeUndefined();
});

it("skips malformed parts of a reply", () => {
  const message = { conversationId: "im105", tMsgId: "571", sender: "im105", msg: [{ type: "Text", data: "在吗" }, null, "text"] };
  // A malformed entry is dropped alone, even inside `msg`, while a list of the wrong type becomes
  // empty.
  const odd = { last: 57, messages: [null, {}, message], conversations: [5, { conversationId: "im1" }, chat], people: "none" };
  expect(readUpdateReply(odd)).toMatchObject({
    messages: [{ tMsgId: "571", msg: [{ type: "Text", content: "在吗", data: "在吗" }] }],
    conversations: [chat],
    people: [],
  });
  for (const nothing of [undefined, null, "<html>", { code: 1 }]) expect(readUpdateReply(nothing)).toBeUndefined();
});
