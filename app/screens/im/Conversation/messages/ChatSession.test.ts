import { beforeEach, expect, it, vi } from "vitest";
import { ImModule } from "@/native/chat/ImModule";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ChatMessage } from "@/net/records/ChatMessage";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { adviser, signIn } from "@tests/support/screens";
import { ChatSession } from "./ChatSession";

let chats = 0;
let partner: { convType: number; sender: string };
let listeners: Set<(json: string) => void>;
let chat: ChatSession;
let isInFront: boolean;

const openChat = (other: typeof partner) => new ChatSession(other, adviser, { onChange() {}, isInFront: () => isInFront });

beforeEach(async () => {
  await signIn();
  await imInfoStorage.saveImInfo({ identifier: "im101", userSig: "s", sdkAppid: 1 });
  listeners = new Set();
  isInFront = true;
  vi.spyOn(ImModule, "on").mockImplementation((_event: string, listener: (json: string) => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  vi.spyOn(ImModule, "setReadMessage").mockResolvedValue();
  vi.spyOn(api, "getConversationDetail").mockResolvedValue({ success: true, data: [] });
  partner = { convType: 1, sender: `wx${chats++}` };
  chat = openChat(partner);
});

const message = (tMsgId: string, text: string, more: Partial<ImNativeMessage> = {}): ImNativeMessage => ({
  isSelf: false,
  timestamp: Date.now(),
  sender: partner.sender,
  conversationType: 1,
  conversationId: partner.sender,
  tMsgId,
  msg: [{ type: "Text", content: text }],
  ...more,
});
const own = { isSelf: true, sender: "im101" };

const receive = (...messages: ImNativeMessage[]) => listeners.forEach((listener) => listener(JSON.stringify(messages)));
const texts = () => chat.rows?.map(({ msgText }) => msgText);
const untilShown = (...shown: string[]) => vi.waitFor(() => expect(texts()).toEqual(shown));
const history = (...page: Partial<ChatMessage>[]) =>
  vi.mocked(api.getConversationDetail).mockResolvedValueOnce({ success: true, data: page as ChatMessage[] });

it("shows all incoming messages in order, even those that arrived before the first page", async () => {
  chat.listen();
  receive(message("21", "二"), message("31", "三"));
  receive(message("41", "四"));
  history({ id: "1", msgText: "一", random: 11 }, { id: "2", msgText: "二", random: 21 });
  await chat.loadPage();
  await untilShown("一", "二", "三", "四");
  receive(message("41", "四"), message("50", "有人加入", { sender: "@TIM#SYSTEM" }), message("61", "六"));
  await untilShown("一", "二", "三", "四", "有人加入", "六");
  expect(chat.rows!.map(({ systemNotify }) => systemNotify).slice(-2)).toEqual(["system", "normal"]);
});

it("shows only messages of this conversation, and none after it was closed", async () => {
  const stop = chat.listen();
  await chat.loadPage();
  receive(message("11", "给别人的", { ...own, conversationId: "im105" }), message("21", "撤回的", { msg: [], status: 6 }));
  receive(message("31", "另一窗口发的", own));
  await untilShown("另一窗口发的");
  expect(ImModule.setReadMessage).toHaveBeenCalledTimes(1);

  const other = openChat({ convType: 1, sender: "im105" });
  other.listen();
  await other.loadPage();
  // The sender's name is still loading when the chat closes.
  receive(message("41", "还在吗"));
  stop();
  receive(message("51", "在", { conversationId: "im105" }));
  await vi.waitFor(() => expect(other.rows).toMatchObject([{ msgText: "在" }]));
  expect(texts()).toEqual(["另一窗口发的"]);
});

it("marks messages as read only when the adviser sees them", async () => {
  chat.listen();
  await chat.loadPage();
  isInFront = false;
  receive(message("11", "在吗"));
  await untilShown("在吗");
  expect(ImModule.setReadMessage).not.toHaveBeenCalled();
  isInFront = true;
  chat.markRead();
  chat.markRead();
  expect(ImModule.setReadMessage).toHaveBeenCalledOnce();
});

it("shows the chat service's notices about a group, but no second notice of new members", async () => {
  const group = openChat({ convType: 2, sender: "g1" });
  group.listen();
  await group.loadPage();
  const service = { sender: "@TIM#SYSTEM", conversationId: "@TIM#SYSTEM", conversationType: 3 };
  const about = (groupId: string, content: string) => ({ ...service, msg: [{ type: "GroupSystem", content, groupId } as const] });
  const inGroup = { conversationId: "g1", conversationType: 2 };
  receive(
    message("11", "", { ...inGroup, msg: [{ type: "GroupTips", content: "有人加入" }] }),
    message("21", "", about("g2", "别的群已解散")),
    message("31", "", about("g1", "您已成为群主")),
    message("41", "欢迎", inGroup),
  );
  await vi.waitFor(() => expect(group.rows?.map(({ msgText }) => msgText)).toEqual(["您已成为群主", "欢迎"]));
});

it("shows a sent message once if its copy arrives before the reply", async () => {
  let answer!: (reply: ApiResult<{ random: number }>) => void;
  vi.spyOn(api, "sendMessage").mockReturnValue(new Promise((resolve) => (answer = resolve)));
  chat.listen();
  await chat.loadPage();
  chat.outgoing.sendText("您好");
  expect(texts()).toEqual(["您好"]);
  await vi.waitFor(() => expect(api.sendMessage).toHaveBeenCalled());
  receive(message("11", "您好", own), message("21", "另一窗口发的", own), message("31", "收到"));
  await untilShown("您好", "另一窗口发的", "收到");
  answer({ success: true, data: { random: 11 } });
  receive(message("41", "好"));
  await untilShown("您好", "另一窗口发的", "收到", "好");
});

it("shows a failed message again after its page of the history has loaded", async () => {
  vi.spyOn(api, "sendMessage").mockResolvedValue({ success: false, code: 1 });
  const stop = chat.listen();
  await chat.loadPage();
  chat.outgoing.sendText("在吗");
  await vi.waitFor(() => expect(chat.rows).toMatchObject([{ status: "send_failed" }]));
  stop();

  chat = openChat(partner);
  const page = Array.from({ length: 20 }, (_, index) => ({ id: `${index}`, random: `${index}1`, createTime: Date.now() + 60_000 }));
  history(...page);
  await chat.loadPage();
  expect(chat.rows).toHaveLength(20);
  await chat.loadPage();
  expect(chat.rows?.[0]).toMatchObject({ msgText: "在吗", status: "send_failed" });
});

it("loads an older page again after a failure", async () => {
  history({ id: "7", msgText: "七", random: 71 });
  await chat.loadPage();
  vi.mocked(api.getConversationDetail).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await chat.loadPage();
  history({ id: "6", msgText: "有人加入", random: 60 });
  await chat.loadPage();
  const requests = vi.mocked(api.getConversationDetail).mock.calls.map(([{ start, id }]) => [start, id]);
  expect(requests).toEqual([
    [1, undefined],
    [2, "7"],
    [2, "7"],
  ]);
  expect(chat.rows).toMatchObject([{ msgText: "有人加入", systemNotify: "system" }, { msgText: "七" }]);
});
