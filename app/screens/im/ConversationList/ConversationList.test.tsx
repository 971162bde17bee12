/*
 * Mounts the conversation screen with the real chat module and a stubbed `fetch`, so that loading,
 * signing in and merging run together. A test decides what the platform reports by assigning
 * `conversations`, and when it answers by assigning `platformReply`. "ConversationRefresh" then
 * makes an open screen read again. Calls to `api` are replaced test by test, and `modal` records
 * which screens would open.
 */
import { act, cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { GlobalNotification, screenName } from "@/common";
import { ImModule } from "@/native/chat/ImModule";
import type { ImConversationState } from "@/native/chat/ImUpdateReply";
import { deviceEvents } from "@/native/deviceEvents";
import { connectPlatform, disconnectPlatform } from "@/native/platform/platformStream";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { userStorage } from "@/storage/userStorage";
import { adviser, renderAsync, signIn, spaceOutTaps } from "@tests/support/screens";
import { ConversationList } from "./ConversationList";

const user = { ...adviser, shortBy: "天维" };
const people = [{ identifier: "wx1", nickname: "海阔天空", faceURL: "" }];

/** Returns a conversation whose last message contains `text` and was sent `minute` minutes after 12:00. */
function chat(conversationId: string, unreadNum: number, text: string, minute: number): ImConversationState {
  const conversationType = conversationId.startsWith("group") ? 2 : 1;
  const about = { conversationId, conversationType };
  // The time is built in the local time zone, so the rows show 1970.01.01 wherever the tests run.
  // `rows` finds them by that year.
  const written = {
    isSelf: false,
    sender: "wx1",
    tMsgId: "11",
    timestamp: new Date(1970, 0, 1, 12, minute).getTime(),
    msg: [{ type: "Text" as const, data: text }],
  };
  return { ...about, unreadNum, lastNumber: minute, groupName: "沙龙", lastMessage: { ...about, ...written } };
}

let conversations: ImConversationState[];
let platformReply: Promise<void>;
/**
 * The list is replaced before the event, so that the refresh already finds the new one. It is
 * replaced as a whole: a conversation that isn't passed is missing from the platform's next reply.
 */
const changeConversations = (...changed: ImConversationState[]) => {
  conversations = changed;
  act(() => deviceEvents.emit("ConversationRefresh", {}));
};

const open = (showZorvaneExpert?: boolean) => renderAsync(<ConversationList showZorvaneExpert={showZorvaneExpert} />);
/**
 * The year in the name leaves out other buttons, such as the one for the settings. The text of a
 * row is joined without spaces: "2海阔天空1970.01.01在吗" is the unread number, the title, the date and
 * the last message.
 */
const rows = () => dom.getAllByRole("button", { name: /1970/ }).map(({ textContent }) => textContent);
const modal = vi.fn<(name: string, params: unknown) => void>();

beforeEach(async () => {
  spaceOutTaps();
  vi.spyOn(ConversationList.prototype, "showModal").mockImplementation(modal.mockReset());
  await signIn(user);
  await imInfoStorage.saveImInfo({ identifier: "im101", userSig: "s", sdkAppid: 1 });
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true, data: user as MyInfo });
  // The unread numbers add up to 2 + 120 + 0 = 122, and 120 is above the 99 that a row shows at
  // most. "wx9" isn't among `people`, so its row has no name and no partner to write to.
  conversations = [chat("wx1", 2, "在吗", 1), chat("group1", 120, "收到", 2), chat("wx9", 0, "再见", 0)];
  platformReply = Promise.resolve();
  // The stream stays open and sends nothing, so changes come only from the events that the tests
  // emit. Other requests wait for `platformReply`, and read `conversations` after that wait.
  vi.stubGlobal("fetch", async (url: string) => {
    if (url.endsWith("/push/stream")) return new Response(new ReadableStream());
    await platformReply;
    return Response.json({ last: 1, messages: [], people, conversations });
  });
  // Comes after the stub, so that the connection's own requests reach it too.
  connectPlatform({ address: "https://platform.example", token: "t" });
});

// The screen is unmounted first, so that it doesn't react to the logout or the lost connection.
afterEach(async () => {
  cleanup();
  await ImModule.logout();
  disconnectPlatform();
});

it("lists the newest conversations first, and shows changes", async () => {
  await open();
  await dom.findByRole("heading", { name: "会话消息(122)" });
  // Sorted by minute: group1 (2), wx1 (1), wx9 (0). The dash is the title of the conversation
  // without a profile.
  expect(rows()).toEqual(["群99+沙龙1970.01.01海阔天空: 收到", "2海阔天空1970.01.01在吗", "-1970.01.01再见"]);
  changeConversations(chat("wx1", 0, "在吗", 1), chat("group1", 0, "收到", 2));
  await dom.findByRole("heading", { name: "会话消息" });
  // Conversations that are no longer listed stay until the screen closes.
  expect(rows()).toEqual(["群沙龙1970.01.01海阔天空: 收到", "海阔天空1970.01.01在吗", "-1970.01.01再见"]);

  // `getByText` compares the whole text of an element, so this finds the title of wx1 and not the
  // group's line "海阔天空: 收到".
  fireEvent.click(dom.getByText("海阔天空"));
  fireEvent.click(dom.getByText("沙龙"));
  fireEvent.click(dom.getByText("再见"));
  // Three taps, but two calls: wx9 has no `sender`, so the third tap shows the toast below instead
  // of a chat.
  expect(modal.mock.calls).toMatchObject([
    [screenName.IM_CONVERSATION_DETAIL, { data: { title: "海阔天空", convType: 1, sender: "wx1" } }],
    [screenName.IM_CONVERSATION_DETAIL, { data: { title: "沙龙", convType: 2, sender: "group1" } }],
  ]);
  await dom.findByText("用户已失效，无法再次发起聊天");
});

it("doesn't show a group again that was left during a refresh, unless somebody invites the adviser again", async () => {
  await open();
  await dom.findByText("沙龙");
  // The promise runs its function at once, so `goOn` is the real release before anything can call
  // it.
  let goOn = () => {};
  const released = new Promise<void>((resolve) => void (goOn = resolve));
  const held = vi.spyOn(ImModule, "getUnreadNum").mockImplementation(() => released.then(() => 7));
  changeConversations(chat("group1", 7, "收到", 2), chat("wx1", 7, "在吗", 1));
  // The refresh must already be waiting for its unread numbers. If the group were removed earlier,
  // the test wouldn't cover a refresh that has read the group before it was left.
  await expect.poll(() => held.mock.calls.length).toBeGreaterThan(0);
  act(() => GlobalNotification.updateImQuitGroupListeners("group1"));
  expect(dom.queryByText("沙龙")).toBeNull();
  // Only later calls reach the real method again. Those already made still answer 7 once they are
  // released.
  held.mockRestore();
  await act(async () => goOn());
  // The 7 belongs to wx1 and proves that the held refresh has finished. Its result still contained
  // group1, which the screen filtered out because it remembers the groups left.
  await dom.findByLabelText("7条未读");
  expect(dom.queryByText("沙龙")).toBeNull();

  // A reply without group1 makes the screen forget that the group was left. Only then does the
  // next reply, which lists it again, bring the row back.
  changeConversations(chat("wx1", 1, "在吗", 1));
  await dom.findByLabelText("1条未读");
  changeConversations(chat("wx1", 1, "在吗", 1), chat("group1", 1, "欢迎回来", 3));
  await dom.findByText("沙龙");
});

it("shows that there are no messages only after the platform's reply", async () => {
  conversations = [];
  let answer = () => {};
  platformReply = new Promise((resolve) => void (answer = resolve));
  await open();
  // An empty list and an unanswered request must look different, so there is no empty view while
  // the reply is held.
  expect(dom.queryByText("暂无消息")).toBeNull();
  answer();
  await dom.findByText("暂无消息");
});

it("loads the account if the app's start hasn't done so, and offers a retry if that fails", async () => {
  await imInfoStorage.deleteImInfo();
  const account = { identifier: "im101", userSig: "s", sdkAppid: 1 };
  // The first request succeeds and later ones fail, which serves the two halves of this test.
  vi.spyOn(api, "getImUserInfo").mockResolvedValueOnce({ success: true, data: account }).mockResolvedValue({ success: false });
  await open();
  await dom.findByRole("heading", { name: "会话消息(122)" });
  expect(await imInfoStorage.getImInfo()).toEqual(account);

  cleanup();
  // Without the logout, the chat module would still have a user, and the screen would open without
  // requesting the account.
  await ImModule.logout();
  await imInfoStorage.deleteImInfo();
  await open();
  await dom.findByText("点击重试");
  expect(dom.getByRole("heading").textContent).toBe("会话消息");
});

it("offers a retry on a slow connection, and shows the loading view during it", async () => {
  // The fake clock also moves on with real time. Otherwise `findBy…` and other waits would stand
  // still between the explicit steps.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await imInfoStorage.deleteImInfo();
  let reply = () => {};
  const account = { identifier: "im101", userSig: "s", sdkAppid: 1 };
  const pending = new Promise<void>((resolve) => void (reply = resolve)).then(() => ({ success: true, data: account }));
  vi.spyOn(api, "getImUserInfo").mockReturnValue(pending);
  await open();
  // Reaches the screen's limit of 10 seconds, after which it offers the retry although the request
  // is still pending.
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  fireEvent.click(dom.getByText("点击重试"));
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(dom.queryByLabelText("加载中")).not.toBeNull();
  // Both attempts wait for this same promise. The result of the first is ignored, and the second
  // one shows the list.
  reply();
  await dom.findByText("沙龙");
});

// On the test's clock, the first attempt fails at 0 s and the second starts at 8 s. At 17 s it
// must still be loading, although the first one's limit was at 10 s. Its own limit passes at 18 s,
// and the third starts at 18.5 s. At 21.5 s that one must still be loading, although the second
// one's request failed at 20 s.
it("keeps loading during a retry, although an earlier attempt times out or ends meanwhile", async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await imInfoStorage.deleteImInfo();
  const failIn = (time: number) => () => new Promise<{ success: false }>((reply) => setTimeout(reply, time, { success: false }));
  vi.spyOn(api, "getImUserInfo")
    .mockImplementationOnce(failIn(0))
    .mockImplementationOnce(failIn(12_000))
    .mockImplementation(failIn(60_000));
  const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
  const retryFor = async (time: number) => {
    fireEvent.click(dom.getByText("点击重试"));
    await wait(time);
    expect(dom.queryByText("点击重试")).toBeNull();
    // Also a check, because `getByLabelText` throws if the loading view is missing.
    dom.getByLabelText("加载中");
  };
  await open();
  await wait(8000);
  await retryFor(9000);
  await wait(1500);
  await retryFor(3000);
});

it("stores nothing of an adviser who signed out before the replies, and doesn't change the next adviser's data", async () => {
  const next = { ...user, id: 102, name: "叶知秋" };
  let reply = () => {};
  const held = new Promise<void>((resolve) => void (reply = resolve));
  vi.spyOn(api, "getMyInfo").mockReturnValue(held.then(() => ({ success: true, data: user as MyInfo })));
  const account = { identifier: "im101", userSig: "s", sdkAppid: 1 };
  vi.spyOn(api, "getImUserInfo").mockReturnValue(held.then(() => ({ success: true, data: account })));
  await imInfoStorage.deleteImInfo();
  await open();
  // Unmounting ends the screen's lifetime while both requests are pending. The next adviser is
  // stored before the replies arrive, so a late write would show up in the checks below.
  cleanup();
  await userStorage.saveUser(next);
  await act(async () => reply());
  expect(await userStorage.getUser()).toEqual(next);
  expect(await imInfoStorage.getImInfo()).toBeNull();
});

it("expands the lists of experts, and opens a chat with those who have an account", async () => {
  const expert = { employeeId: 1, entId: 11 };
  vi.spyOn(api, "getExpertList").mockResolvedValue({
    success: true,
    data: {
      expertList: [{ ...expert, expertName: "梁雨桐", identifier: "im106" }],
      zvExpertList: [{ ...expert, expertName: "沈砚秋" }],
    },
  });
  await open(true);
  expect((await dom.findAllByRole("tab")).map(({ textContent }) => textContent)).toEqual(["消息(122)", "专家库"]);
  // With the tabs, the unread number moves from the heading to the label of the first tab.
  dom.getByRole("heading", { name: "会话消息" });
  expect(dom.queryByText("梁雨桐")).toBeNull();
  fireEvent.click(await dom.findByText("天维专家"));
  fireEvent.click(dom.getByText("梁雨桐"));
  expect(modal.mock.calls).toEqual([[screenName.IM_CONVERSATION_DETAIL, { data: { title: "梁雨桐", convType: 1, sender: "im106" } }]]);
  fireEvent.click(dom.getByText("Zorvane专家"));
  // This expert has no `identifier`, so there is nobody to open a chat with.
  fireEvent.click(dom.getByText("沈砚秋"));
  await dom.findByText("用户已失效，无法再次发起聊天");
});

it("opens the screen for the adviser's WeChat id", async () => {
  await open();
  fireEvent.click(dom.getByRole("button", { name: "设置" }));
  fireEvent.click(await dom.findByRole("button", { name: "设置微信号" }));
  expect(modal).toHaveBeenCalledExactlyOnceWith(screenName.IM_SET_WECHAT, {});
});
