// @vitest-environment node
import { expect, it } from "vitest";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { Platform } from "../../platform/Platform";
import { requestBy } from "../../platform/requestBy";
import { RequestContext } from "../../platform/RequestContext";
import { example } from "../../seed/examples";
import { chats } from "./chats";

const { adviser, colleague, visitor, visitorWithoutChat } = example;
const toIdentifier = example.visitorsChat.sender;

const pageBefore = (request: RequestContext, id?: string) =>
  chats.getConversationDetail!({ fromUserId: adviser.id, toIdentifier, start: 9, limit: 20, id }, request) as ChatMessage[];

it("returns the twenty messages before a given one, and ignores the page number", () => {
  const request = requestBy();
  const last = pageBefore(request);
  const middle = pageBefore(request, last[0]!.id);
  const first = pageBefore(request, middle[0]!.id);
  expect([last.length, middle.length]).toEqual([20, 20]);
  expect(pageBefore(request, first[0]!.id)).toEqual([]);
  const all = [...first, ...middle, ...last];
  expect(all.map(({ createTime }) => createTime)).toEqual(all.map(({ createTime }) => createTime).toSorted());
  for (const { random, systemNotify } of all) expect(String(random).endsWith("0")).toBe(systemNotify === "system");
  expect(last.find(({ msgType }) => msgType === "image")!.mediaPath).toMatch(/^http:\/\/localhost:2\/pictures/);
  expect(() => pageBefore(request, "custom-1")).toThrow("消息编号有误");
});

it("returns a picture's address on the host that the reader uses", () => {
  const request = requestBy();
  const picture = (host: string) => `[!http://${host}:2/oss/tavix/im/1.png]`;
  chats.sendMessage!({ fromIdentifier: "im101", toIdentifier, msgText: picture("localhost") }, request);
  const origins = { appOrigin: "http://phone:1", pagesOrigin: "http://phone:2", requested: "http://phone:1" };
  const elsewhere = new RequestContext(request.platform, origins, { session: request.session, sent: {} });
  expect(pageBefore(elsewhere).at(-1)!.msgText).toBe(picture("phone"));
});

it("opens a chat with a visitor, unless the visitor has no account", () => {
  const request = requestBy();
  const open = (wechatId: number) => chats.clueDetailImAddChat!({ userId: adviser.id, wechatId }, request);
  const leo = example.customersVisitor.wechatId;
  const write = () => chats.sendMessage!({ fromIdentifier: "im101", toIdentifier: `wx${leo}`, msgText: "您好" }, request);
  expect(write).toThrow("您与对方还没有建立会话");
  expect(open(leo)).toEqual({ toUserVo: { nick: "Leo", identifier: `wx${leo}` } });
  expect(write).not.toThrow();
  expect(open(visitor.wechatId)).toMatchObject({ toUserVo: { identifier: toIdentifier } });
  expect(open(visitorWithoutChat.wechatId)).toEqual({});
});

it("stores a sent message under the number that the phone receives", () => {
  const request = requestBy();
  const reply = chats.sendMessage!({ fromIdentifier: "im101", toIdentifier, msgText: "明天见" }, request) as { random: number };
  expect(String(reply.random)).not.toMatch(/0$/);
  const rows = chats.getConversationDetail!({ fromUserId: adviser.id, toIdentifier, start: 1, limit: 20 }, request) as ChatMessage[];
  expect(rows.at(-1)).toMatchObject({ msgText: "明天见", fromUserId: adviser.id, fromNick: "林晓峰", random: reply.random });
});

it("refuses advisers who send a colleague's id or aren't in the conversation", () => {
  const platform = new Platform();
  const request = requestBy(colleague.id, platform);
  const read = (sent: object) => chats.getConversationDetail!({ fromUserId: colleague.id, start: 1, limit: 20, ...sent }, request);
  expect(() => read({ fromUserId: adviser.id, toIdentifier })).toThrow("只能以自己的身份操作");
  expect(() => read({ toIdentifier })).toThrow(expect.objectContaining({ code: 410045 }));
  expect(() => read({ groupId: "gone" })).toThrow(expect.objectContaining({ code: 410045 }));
  expect(() => read({})).toThrow(expect.objectContaining({ code: 410045 }));
  const write = (sent: object) => () =>
    chats.sendMessage!({ fromIdentifier: "im105", toIdentifier: "im101", msgText: "在吗", ...sent }, request);
  expect(write({ fromIdentifier: "im101" })).toThrow("只能以自己的身份发送消息");
  expect(write({ msgText: " " })).toThrow("请输入消息内容");
  expect(write({ msgText: "长".repeat(240_000) })).toThrow("消息不能超过");
  expect(write({ toIdentifier: "im105" })).toThrow("对方账号不存在");
  expect(write({})).not.toThrow();
});
