// @vitest-environment node
import { expect, it } from "vitest";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { Platform } from "../platform/Platform";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { chats } from "./chats";

const { adviser, colleague, visitor } = example;
const toIdentifier = `wx${visitor.wechatId}`;

it("keeps what an adviser writes, under the number by which the phone knows it", () => {
  const request = requestBy();
  const reply = chats.sendMessage!({ fromIdentifier: "im101", toIdentifier, msgText: "明天见" }, request) as { random: number };
  expect(String(reply.random)).not.toMatch(/0$/);
  const rows = chats.getConversationDetail!({ fromUserId: adviser.id, toIdentifier, start: 1, limit: 20 }, request) as ChatMessage[];
  expect(rows.at(-1)).toMatchObject({ msgText: "明天见", fromUserId: adviser.id, fromNick: "林晓峰", random: reply.random });
});

it("refuses whoever writes or reads as somebody else, or isn't in the conversation", () => {
  const platform = new Platform();
  const request = requestBy(colleague.id, platform);
  const read = (sent: object) => chats.getConversationDetail!({ fromUserId: colleague.id, start: 1, limit: 20, ...sent }, request);
  expect(() => read({ fromUserId: adviser.id, toIdentifier })).toThrow("只能查看自己的会话");
  expect(() => read({ toIdentifier })).toThrow(expect.objectContaining({ code: 410045 }));
  expect(() => read({ groupId: "gone" })).toThrow(expect.objectContaining({ code: 410045 }));
  expect(() => read({})).toThrow(expect.objectContaining({ code: 410045 }));
  const write = (sent: object) => () =>
    chats.sendMessage!({ fromIdentifier: "im105", toIdentifier: "im101", msgText: "在吗", ...sent }, request);
  expect(write({ fromIdentifier: "im101" })).toThrow("只能以自己的身份发送消息");
  expect(write({ msgText: " " })).toThrow("请输入消息内容");
  expect(write({ toIdentifier: "im105" })).toThrow("对方账号不存在");
  expect(write({})).not.toThrow();
});
