/*
 * Renders the whole visitor page with stubbed API methods and checks what it shows, requests and
 * opens. Before each test, the adviser is signed in, three queries get default replies, and
 * `pushModal` and `showToast` are replaced on the prototype, so that navigation and messages can
 * be read from `push` and `toast`. A test that needs another reply to a query sets it before
 * calling `open`, because the page runs its queries as it is rendered.
 */
import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { global, screenName } from "@/common";
import { api } from "@/net/api";
import { fakeFetch } from "@/net/fakeFetch";
import type { Visitor, VisitorProfile } from "@/net/records/Visitor";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { VisitorDetail } from "./VisitorDetail";

const busy = { success: false, msg: "服务繁忙" };
const customer: Visitor = { wechatId: "900001", nickName: "海阔天空" };
const push = vi.fn<(screen: string, params: object) => void>();
const toast = vi.fn<(text?: string) => void>();

beforeEach(async () => {
  spaceOutTaps();
  global.appUserConfig = {};
  await signIn();
  // The profile fails by default, so the tests that don't concern it see only the data in
  // `customer`.
  vi.spyOn(api, "getInvestorDetail").mockResolvedValue(busy);
  vi.spyOn(api, "getInvestorTagList").mockResolvedValue({ success: true, param: [{ id: 1, name: "稳健理财" }] });
  vi.spyOn(api, "getImConfig").mockResolvedValue({ success: true, data: { enableIm: true } });
  // `push` and `toast` are shared by all tests. `mockReset` clears the calls of the previous test
  // and returns the same mock, which is then installed again.
  vi.spyOn(VisitorDetail.prototype, "pushModal").mockImplementation(push.mockReset());
  vi.spyOn(VisitorDetail.prototype, "showToast").mockImplementation(toast.mockReset());
});

const open = (visitor = customer) => renderAsync(<VisitorDetail customer={visitor} />);
const tags = () => dom.getAllByRole("listitem").map(({ textContent }) => textContent);

it.each<[VisitorProfile, string[]]>([
  [{ trustRank: 80, rankChanged: 5 }, ["80AI信任度", "5较上周上升"]],
  [{ rankChanged: -3 }, ["0AI信任度", "3较上周下降"]],
  [{ rankChanged: 0 }, ["0AI信任度", "0较上周上升"]],
  [{ rankChanged: null }, ["0AI信任度", "0较上周上升"]],
  [{}, ["0AI信任度"]],
])("shows the visitor's trust and its change: %o", async (param, figures) => {
  // Brings back the real method, so that the request runs through to the faked fetch instead of
  // ending at the stub.
  vi.mocked(api.getInvestorDetail).mockRestore();
  fakeFetch({ success: true, param });
  await open();
  // The direction of the change stands only in the icon's alternative text, which `textContent`
  // leaves out, so it is appended: a change of 5 gives "5较上周" and then "上升". The trust figure has
  // no image and gets nothing.
  const shown = [...document.querySelectorAll("figure")].map((figure) => figure.textContent + (figure.querySelector("img")?.alt ?? ""));
  expect(shown).toEqual(figures);
});

it("loads nothing about a visitor without an id, and disables talks and chats", async () => {
  const calls = (["getInvestorDetail", "getInvestorTagList", "getInvestorDetailPath", "getMarketClueList", "getTrackingList"] as const).map(
    (name) => vi.spyOn(api, name),
  );
  await open({});
  for (const call of calls) expect(call).not.toHaveBeenCalled();
  dom.getByText("暂无互动记录");
  expect(["发起聊天", "添加沟通"].map((name) => dom.getByRole<HTMLButtonElement>("button", { name }).disabled)).toEqual([true, true]);
});

it("shows the tags that the editor passes back", async () => {
  await open();
  await press("添加标签");
  // The page passes a callback among the screen's params. The test keeps the params to play the
  // editor's part below.
  const [screen, params] = push.mock.lastCall!;
  expect([screen, params]).toEqual([screenName.LEADS_TRACK_TAG_ADD, { customer, tagsChange: expect.any(Function) }]);
  // Calls the callback as the editor would. `act` lets the page render again before the tags are
  // read.
  await act(async () => (params as { tagsChange: (list: object[]) => void }).tagsChange([{ id: 2, name: "养老规划" }]));
  // The loaded tag "稳健理财" is gone: the editor's list replaces the tags and isn't added to them.
  expect(tags()).toEqual(["养老规划"]);
});

it("opens a chat, or shows why it can't be opened", async () => {
  const createChat = vi.spyOn(api, "clueDetailImAddChat");
  await open();
  // Four replies that lead to no chat: a failure without a message, one with the server's message,
  // a success without data, and data without the other person. The first and third end in the same
  // general text.
  for (const reply of [{ success: false }, busy, { success: true }, { success: true, data: {} }]) {
    createChat.mockResolvedValueOnce(reply);
    await press("发起聊天");
  }
  expect(toast.mock.calls.flat()).toEqual(["获取im失败", "服务繁忙", "获取im失败", "对方信息为空"]);
  expect(push).not.toHaveBeenCalled();

  createChat.mockResolvedValueOnce({ success: true, data: { toUserVo: { nick: "海阔天空", identifier: "wx900001" } } });
  await press("发起聊天");
  expect(createChat).toHaveBeenLastCalledWith({ userId: 101, wechatId: "900001" });
  const data = { title: "海阔天空", convType: 1, sender: "wx900001" };
  expect(push.mock.calls).toEqual([[screenName.IM_CONVERSATION_DETAIL, { data }]]);
});

it("opens no chat if the adviser has opened another screen meanwhile", async () => {
  // Keeps the promise's `resolve`, so that the test decides when the server answers. A promise
  // runs its executor at once, so `answer` is already set when the button is pressed.
  let answer = () => {};
  vi.spyOn(api, "clueDetailImAddChat").mockReturnValue(
    new Promise((resolve) => (answer = () => resolve({ success: true, data: { toUserVo: { nick: "海阔天空", identifier: "wx900001" } } }))),
  );
  const isInFront = vi.fn<() => boolean>().mockReturnValue(true);
  await renderAsync(<VisitorDetail customer={customer} navigator={fakeNavigator({ isInFront })} />);
  await press("发起聊天");
  // The order matters: the request starts while the page is in front, the page then loses its
  // place, and only after that does the reply arrive.
  isInFront.mockReturnValue(false);
  await act(async () => answer());
  expect(push).not.toHaveBeenCalled();
});

it("only offers to add a talk if the enterprise has no chats", async () => {
  // Without a reply the page falls back to `global.appUserConfig.showIm`. `beforeEach` has emptied
  // that object, so the value is undefined and counts as no chats.
  vi.mocked(api.getImConfig).mockResolvedValue(busy);
  await open();
  expect(dom.queryByRole("button", { name: "发起聊天" })).toBeNull();
  await press("添加沟通");
  const talk = { investorId: "900001", investorName: "海阔天空" };
  expect(push.mock.calls).toEqual([[screenName.LEADS_MARKETING_CLUE_ADD_TRACKING, talk]]);
});
