/*
 * Runs the chat service against a small platform in memory behind a stubbed `fetch`.
 * `platform.write` adds numbered messages and emits an event without data, whereupon `ImModule`
 * requests the changes and `platform.answer` derives them from the last number that the phone
 * knows. The tests hold up replies with `pause`, break the connection with `isReachable`, and
 * compare the received texts with the unread number. The service keeps its state in the module, so
 * listeners and the account have to be removed after each test.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { deviceEvents } from "../deviceEvents";
import { connectPlatform, disconnectPlatform } from "../platform/platformStream";
import { ImModule } from "./ImModule";
import type { ImNativeMessage } from "./ImNativeMessage";
import type { ImUpdateReply, ImUpdateRequest } from "./ImUpdateReply";

const adviser = { identifier: "im101", userSig: "signature" };

/** A platform with one chat, whose replies the tests can delay. */
const platform = {
  lines: [] as ImNativeMessage[],
  readUpTo: 0,
  requests: [] as ImUpdateRequest[],
  isReachable: true,
  /** Replies are sent after this has resolved. */
  pause: Promise.resolve(),

  write(...texts: string[]): void {
    for (const text of texts) {
      // The trailing 1 keeps the id from ending in 0, which would mark a notice. The tenth message
      // gets "101".
      const tMsgId = `${platform.lines.length + 1}1`;
      const own = { isSelf: false, timestamp: 0, sender: "im105", conversationType: 1, conversationId: "im105", tMsgId };
      platform.lines.push({ ...own, msg: [{ type: "Text", content: text }] });
    }
    deviceEvents.emit("ConversationRefresh", {});
  },

  answer({ after, read }: ImUpdateRequest): ImUpdateReply {
    platform.readUpTo = Math.max(platform.readUpTo, read.im105 ?? 0);
    const lastNumber = platform.lines.length;
    const chat = { conversationId: "im105", conversationType: 1, unreadNum: lastNumber - platform.readUpTo, lastNumber };
    // Message n has the index n - 1, so with `after` 1 and three messages, the second and third
    // are returned. A first request gets no messages and learns only the state of the chat.
    const messages = after === undefined ? [] : platform.lines.slice(after);
    const people = [{ identifier: "im105", nickname: "郑鹏飞", faceURL: "" }];
    return { last: lastNumber, messages, people, conversations: [{ ...chat, lastMessage: platform.lines.at(-1) }] };
  },
};

const received: string[] = [];
const stops: (() => void)[] = [];
const textsOf = (json: string) => (JSON.parse(json) as ImNativeMessage[]).map(({ msg }) => msg[0]!.data!);
const unread = () => ImModule.getUnreadNum({ conversationId: "im105", type: 1 });

beforeEach(async () => {
  Object.assign(platform, { lines: [], readUpTo: 0, requests: [], isReachable: true, pause: Promise.resolve() });
  received.length = 0;
  vi.stubGlobal("fetch", async (url: string, { body }: RequestInit) => {
    // This body neither sends anything nor ends, so the connection stays open.
    if (url.endsWith("/push/stream")) return new Response(new ReadableStream());
    const question = JSON.parse(body as string) as ImUpdateRequest;
    platform.requests.push(question);
    if (!platform.isReachable) throw new TypeError("out of reach");
    // The answer is fixed before the pause, so a delayed reply describes the state at the time of
    // the request.
    const answer = JSON.stringify(platform.answer(question));
    await platform.pause;
    return new Response(answer);
  });
  stops.push(ImModule.on("Message", (json) => received.push(...textsOf(json))));
  connectPlatform({ address: "https://platform.example", token: "t1" });
  // Nobody is signed in yet, so the event is ignored, and the sign-in loads the chat. This message
  // therefore counts as unread, but isn't passed to the "Message" listeners.
  platform.write("早上好");
  await ImModule.login(adviser);
  await vi.waitUntil(async () => (await unread()) === 1);
});

afterEach(async () => {
  for (const stop of stops.splice(0)) stop();
  await ImModule.logout();
  disconnectPlatform();
});

it("passes on each message once and in order, before it is counted as unread", async () => {
  const counted: [number, number][] = [];
  stops.push(ImModule.on("ConversationRefresh", async () => void counted.push([received.length, await unread()])));
  platform.write("在吗", "想问一下");
  platform.write("基金");
  // The reconnection replaces the request under way, so one reply brings all three messages. The
  // single refresh then sees 3 received and 4 unread, including the greeting from `beforeEach`.
  deviceEvents.emit("PlatformConnected");
  await expect.poll(unread).toBe(4);
  expect(received).toEqual(["在吗", "想问一下", "基金"]);
  expect(counted).toEqual([[3, 4]]);
});

it("returns the conversations with their last message and the other person's name", async () => {
  expect(JSON.parse(await ImModule.getConversationList())).toEqual({ code: 0, Data: [{ conversationId: "im105", conversationType: 1 }] });
  const last = JSON.parse(await ImModule.getConversationLastMsgType({ conversationId: "im105", type: 1 })) as { Data: ImNativeMessage };
  expect(last.Data.msg[0]).toMatchObject({ content: "早上好", data: "早上好" });
  for (const query of [{ conversationId: "im105" }, { identifier: "im105" }]) {
    expect(JSON.parse(await ImModule.queryUserProfile(query))).toMatchObject({ code: 0, Data: { nickname: "郑鹏飞" } });
  }
  expect(JSON.parse(await ImModule.queryUserProfile({ identifier: "im9" }))).toEqual({ code: -1 });
  expect(JSON.parse(await ImModule.getConversationLastMsgType({ conversationId: "im9", type: 1 }))).toEqual({ code: 0, Data: {} });
});

it("keeps a message as read if a request was under way when it was read", async () => {
  let arrive = () => {};
  platform.pause = new Promise((resolve) => void (arrive = resolve));
  platform.write("在吗");
  // The phone knows only message 1 so far, so the request that replaces the waiting one reports 1
  // as read. The platform then answers with 2 - 1 = 1 unread message.
  await ImModule.setReadMessage({ type: 1, conversationId: "im105" });
  expect(await unread()).toBe(0);
  arrive();
  await expect.poll(() => received).toEqual(["在吗"]);
  // The second message arrived after the first had been read.
  expect(await unread()).toBe(1);
  expect(platform.readUpTo).toBe(1);
});

it("never counts messages in an open chat as unread", async () => {
  const counted: number[] = [];
  stops.push(ImModule.on("Message", () => void ImModule.setReadMessage({ type: 1, conversationId: "im105" })));
  stops.push(ImModule.on("ConversationRefresh", async () => void counted.push(await unread())));
  platform.write("在吗");
  await expect.poll(() => platform.readUpTo).toBe(2);
  // Marking the chat inside "Message" causes a refresh of its own, so the number of events doesn't
  // matter, only that none of them saw an unread message.
  expect(new Set(counted)).toEqual(new Set([0]));
});

it("holds back messages in the background, and reports this state to the platform", async () => {
  await ImModule.appEnterBackground();
  await expect.poll(() => platform.requests.at(-1)?.isInFront).toBe(false);
  platform.write("在吗");
  // The reply to this request is dropped, so `after` stays the same and the platform returns the
  // message again in the foreground.
  deviceEvents.emit("PlatformConnected");
  // Waits until the reply has arrived.
  await new Promise((resolve) => void setTimeout(resolve));
  expect(received).toEqual([]);
  // This also resets the module's background state, which `logout` leaves alone and the next test
  // would inherit.
  await ImModule.appEnterForeground();
  await expect.poll(() => received).toEqual(["在吗"]);
});

it("loads missed messages as soon as the network is back", async () => {
  platform.isReachable = false;
  platform.write("在吗");
  platform.write("想问一下");
  platform.isReachable = true;
  // Repeating a failed request would take 2 seconds, which is longer than `expect.poll` waits by
  // default.
  window.dispatchEvent(new Event("online"));
  await expect.poll(() => received).toEqual(["在吗", "想问一下"]);
});

it("returns the stored chats without a network, but never to another adviser", async () => {
  platform.isReachable = false;
  await ImModule.setReadMessage({ type: 1, conversationId: "im105" });
  disconnectPlatform();

  // Loading the module anew gives it a blank memory, like a restart of the app, while the phone's
  // storage remains.
  const start = async () => {
    vi.resetModules();
    return (await import("./ImModule")).ImModule;
  };
  const again = await start();
  await again.login(adviser);
  expect(JSON.parse(await again.getConversationList())).toMatchObject({ Data: [{ conversationId: "im105" }] });
  expect(await again.getUnreadNum({ conversationId: "im105", type: 1 })).toBe(0);

  const others = await start();
  await others.login({ ...adviser, identifier: "im102" });
  expect(JSON.parse(await others.getConversationList())).toEqual({ code: 0, Data: [] });

  // Until here the chats of im101 are still stored, because the other account's sign-in only
  // ignored them. Signing out removes them.
  await again.logout();
  const afterSignOut = await start();
  await afterSignOut.login(adviser);
  expect(JSON.parse(await afterSignOut.getConversationList())).toEqual({ code: 0, Data: [] });
});

it("leaves storage space for the rest of the app", async () => {
  // This is twice the limit for stored chats, so the entry is removed and the message stays in
  // memory only.
  platform.write("长".repeat(2_000_000));
  await expect.poll(unread).toBe(2);
  expect(JSON.stringify(localStorage).length).toBeLessThan(1_000_000);
});

it("is signed out by another phone until the adviser signs in again", async () => {
  const forced = vi.fn<() => void>();
  stops.push(ImModule.on("forceOffline", forced));
  deviceEvents.emit("forceOffline");
  expect(forced).toHaveBeenCalledOnce();
  expect(await ImModule.getLoginUser()).toBeUndefined();
  platform.write("在吗");
  // The memory has survived the forced sign-out, so loading continues after the last known message
  // and brings the missed one.
  await ImModule.login(adviser);
  expect(await ImModule.getLoginUser()).toBe("im101");
  await expect.poll(() => received).toEqual(["在吗"]);
});
