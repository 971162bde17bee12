// @vitest-environment node
import { createServer } from "node:http";
import { afterAll, beforeAll, beforeEach, expect, it } from "vitest";
import type { ImUpdateReply, ImUpdateRequest } from "@/native/chat/ImUpdateReply";
import type { ChatPageData } from "../pages/chat/chatPageData";
import { Sandbox } from "../Sandbox";
import { example } from "../seed/examples";
import { addressOf, listen } from "../serve";

const { adviser, colleague, visitorsChat, colleaguesChat, withdrawnChat, voiceChat, ownGroup } = example;
/**
 * In a single chat, the conversation's id for the adviser is the other person's account, so this
 * value serves both as sender and as conversation id below.
 */
const visitor = visitorsChat.sender;

const sandbox = new Sandbox({ edition: "kro", log: () => {} });
const server = createServer(sandbox.listener);
let address: string;

beforeAll(async () => {
  const port = await listen(server, 0, "127.0.0.1");
  // One server plays both the app and the pages here. Its port is known only after listening, so
  // the ports are filled in at this point.
  sandbox.ports = { app: port, pages: port };
  address = addressOf("127.0.0.1", port);
});
// The tests share one sandbox, so messages and read positions of one test would otherwise reach
// the next. Phones are signed in inside the tests, after this reset.
beforeEach(() => control("reset", {}));
afterAll(() => {
  server.close();
  // Streams opened by listen are still connected, and server.close alone would wait for them.
  server.closeAllConnections();
});

/**
 * Without a token the header reads "Bearer undefined". The control requests are sent this way, as
 * they need no sign-in.
 */
const send = (path: string, body: unknown, token?: string) =>
  fetch(address + path, { method: "POST", headers: { Authorization: `Bearer ${token}` }, body: JSON.stringify(body) });

const control = async (name: string, body: object): Promise<unknown> => (await send(`/sandbox/${name}`, body)).json();

/** Signs an adviser's phone in. Each `ask` returns what is new in the chats since the last `ask`. */
function phoneOf(adviserId: number) {
  const { token } = sandbox.platform.sessions.signIn(adviserId);
  // Undefined until the first ask, and JSON.stringify then leaves it out, so that the server
  // returns the messages of the last minute. Later it is the id of the last line received.
  let after: number | undefined;
  return {
    async ask(question: Partial<ImUpdateRequest> = {}) {
      // The question is spread last, so a test can override each of the default values.
      const reply = await send("/push/chats", { after, read: {}, isInFront: true, ...question }, token);
      const answer = (await reply.json()) as ImUpdateReply;
      after = answer.last;
      const conversation = (id: string) => answer.conversations.find(({ conversationId }) => conversationId === id);
      // Chats without unread messages are left out, so an empty object means that everything has
      // been read.
      const unread = Object.fromEntries(
        answer.conversations.flatMap((one) => (one.unreadNum ? [[one.conversationId, one.unreadNum]] : [])),
      );
      return { ...answer, conversation, unread };
    },
    async listen() {
      const reply = await fetch(`${address}/push/stream`, { headers: { Authorization: `Bearer ${token}` } });
      const reader = reply.body!.pipeThrough(new TextDecoderStream()).getReader();
      // Waits for the first chunk, so that the stream is open before a test triggers an event, and
      // the next read returns the event instead of the opening.
      await reader.read();
      // Each call waits for one more chunk, and gives undefined once the stream has ended.
      return async () => (await reader.read()).value;
    },
  };
}

it("starts with three unread messages for the colleague, and none for the first adviser", async () => {
  const first = await phoneOf(adviser.id).ask();
  // The messages that exist at the start are older than a minute, so the first request returns
  // none of them, though each conversation still shows its last message.
  expect([first.messages, first.unread]).toEqual([[], {}]);
  expect(first.conversation(withdrawnChat.sender)!.lastMessage).toMatchObject({ isSelf: false, status: 6, msg: [] });
  expect(first.conversation(voiceChat.sender)!.lastMessage!.msg).toEqual([{ type: "Audio", content: "[音频]", data: "[音频]" }]);
  expect(first.people).toContainEqual({ identifier: visitor, nickname: "海阔天空", faceURL: expect.any(String) });
  // The two unread messages of the single chat are counted under the first adviser's account, the
  // one in the group under the group's id.
  expect((await phoneOf(colleague.id).ask()).unread).toEqual({ im101: 2, [ownGroup.sender]: 1 });
});

it("sends each message once and in order, and counts it until it has been read", async () => {
  const phone = phoneOf(adviser.id);
  await control("chat", { from: visitor, to: "im101", texts: ["早上好"] });
  expect((await phone.ask()).messages.map(({ msg }) => msg[0]!.content)).toEqual(["早上好"]);
  // The server limits the number to the id of the chat's last line, so this marks everything so
  // far as read without knowing that id.
  await phone.ask({ read: { [visitor]: Number.MAX_SAFE_INTEGER } });
  // Opened after the request above, because marking messages as read pushes a ConversationRefresh
  // too, and that one would be taken for the event of the new messages.
  const next = await phone.listen();
  expect(await control("chat", { from: visitor, to: "im101", texts: ["在吗", "想问一下"] })).toEqual({ success: true });
  expect(await next()).toBe("event: ConversationRefresh\ndata: {}\n\n");
  await control("chat", { from: colleaguesChat.sender, groupId: ownGroup.sender, texts: ["收到"] });

  const news = await phone.ask();
  const received = news.messages.map(({ conversationId, sender, msg }) => [conversationId, sender, msg[0]!.content]);
  // Lines are sorted by id across chats. In a group, the conversation is the group and the sender
  // is the member who wrote.
  expect(received).toEqual([
    [visitor, visitor, "在吗"],
    [visitor, visitor, "想问一下"],
    [ownGroup.sender, "im105", "收到"],
  ]);
  expect(news.unread).toEqual({ [visitor]: 2, [ownGroup.sender]: 1 });

  // Only the visitor's chat is reported as read, so the group's message stays unread in the next
  // reply.
  const read = { [visitor]: news.conversation(visitor)!.lastNumber };
  const later = await phone.ask({ read });
  expect([later.messages, later.unread]).toEqual([[], { [ownGroup.sender]: 1 }]);
  // A late request can't mark messages as unread, and a number that is too high doesn't mark later messages as read.
  expect((await phone.ask({ read: { [visitor]: 1, [ownGroup.sender]: 1e9 } })).unread).toEqual({});
  // One unread message shows that the position stayed at the last line of that time: a lower one
  // would count older messages again, a higher one would hide this message.
  await control("chat", { from: visitor, to: "im101", texts: ["好的"] });
  expect((await phone.ask()).unread).toEqual({ [visitor]: 1 });
});

it("sends links in a customer's text with the host name that each reader uses", async () => {
  const phone = phoneOf(adviser.id);
  await phone.ask();
  await control("chat", { from: visitor, to: "im101", texts: [`${address}/share/1`] });
  // Both names reach the same server, but a link made for one reader must not show the host name
  // of the other.
  const elsewhere = address.replace("127.0.0.1", "localhost");
  const seen = await fetch(`${elsewhere}/sandbox/chats`, { method: "POST", body: JSON.stringify({ as: visitor }) });
  expect(((await seen.json()) as ChatPageData).lines.at(-1)!.pieces).toEqual([expect.objectContaining({ link: `${elsewhere}/share/1` })]);
  expect((await phone.ask()).messages[0]!.msg[0]!.content).toBe(`${address}/share/1`);
});

it("notifies an adviser's other windows of what has been read", async () => {
  const phone = phoneOf(colleague.id);
  const { conversation } = await phone.ask();
  const next = await phone.listen();
  // Reporting a number above the stored position triggers the event. The same number sent again
  // would push nothing, because the position would not increase.
  await phone.ask({ read: { im101: conversation("im101")!.lastNumber } });
  expect(await next()).toBe("event: ConversationRefresh\ndata: {}\n\n");
});

it("pushes a single chat's message to an adviser who has left the app", async () => {
  const phone = phoneOf(adviser.id);
  const next = await phone.listen();
  // This request marks the session as being in the background, which the server remembers for the
  // message that follows.
  await phone.ask({ isInFront: false });
  await control("chat", { from: visitor, to: "im101", texts: ["[!/a.png]"] });
  let text = "";
  // Other events may come first, and chunks need not match events, so the text is collected until
  // the notification appears.
  while (!text.includes("DidReceiveMessage")) text += await next();
  // The picture's code is replaced by [图片] in the notification, after the sender's name.
  const extra = { noticeType: 16, identifier: visitor, nickName: "海阔天空", content: "海阔天空：[图片]" };
  expect(text).toContain(`event: DidReceiveMessage\ndata: ${JSON.stringify({ extra })}`);
});

it("refuses streams for a while, but still replies to requests", async () => {
  const phone = phoneOf(adviser.id);
  const next = await phone.listen();
  await control("disconnect", { seconds: 600 });
  // The open stream ends at once, which the reader sees as undefined.
  expect(await next()).toBeUndefined();
  // The connection is dropped without a reply, so fetch itself fails and there is no status to
  // check.
  await expect(phone.listen()).rejects.toThrow("fetch failed");
  expect((await phone.ask()).conversations.length).toBeGreaterThan(5);
  // Zero seconds lifts the refusal early. The test passes if the following listen resolves.
  await control("disconnect", { seconds: 0 });
  await phone.listen();
});

it("refuses unknown tokens and malformed requests", async () => {
  expect((await send("/push/chats", {}, "dead")).status).toBe(401);
  // The token is valid here, so the 400 comes from the body: an array is not a record.
  expect((await send("/push/chats", [], sandbox.platform.sessions.signIn(adviser.id).token)).status).toBe(400);
  const unreadable = await fetch(`${address}/sandbox/chats`, { method: "POST", body: "{as:" });
  expect([unreadable.status, await unreadable.json()]).toEqual([400, { success: false, msg: "请求格式有误" }]);
  // Among these are a message to oneself, a text of spaces only, and a string where a list of
  // texts is expected.
  const refused = [
    { from: "wx1", to: "im101", texts: ["在吗"] },
    { from: visitor, to: visitor, texts: ["在吗"] },
    { from: visitor, groupId: ownGroup.sender, texts: ["在吗"] },
    { from: visitor, to: "im101", texts: [" "] },
    { from: visitor, to: "im101", texts: "在吗" },
  ];
  const replies = await Promise.all(refused.map((order) => control("chat", order)));
  // The orders are refused in the reply's body, with some message for the user, so the exact
  // wording can change without breaking the test.
  expect(replies).toEqual(refused.map(() => ({ success: false, msg: expect.any(String) })));
});
