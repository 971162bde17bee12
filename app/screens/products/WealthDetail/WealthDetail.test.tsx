/*
 * Tests the screen of one article: hiding a card, sharing, and what follows a failed or empty
 * load. `load`, `save` and `back` stand behind the real calls and are reset before each test, so a
 * test sets replies on them directly. Where timing matters, a promise is left open and resolved by
 * hand, to see what happens while a call is under way.
 */
import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, ShareUtil } from "@/common";
import type { LeadsReply } from "@/net/call";
import { invalidate } from "@/net/liveData";
import type { WealthArticle } from "@/net/records/WealthArticle";
import { renderAsync, fakeNavigator, mockCall, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { WealthDetail } from "./WealthDetail";

const article: WealthArticle = { id: "CF1", title: "应急金放在哪里", avatar: "https://oss/a.png", description: "<p>三到六个月。</p>" };

const load = vi.fn<typeof api.getFortuneInfoById>();
const save = vi.fn<typeof api.postOwnerConfig>();
const back = vi.fn<() => void>();

beforeEach(async () => {
  await signIn({ token: "t1" });
  // `mockReset` drops the replies and calls of the previous test and returns the mock, so the
  // default reply can be set in the same expression.
  vi.spyOn(api, "getFortuneInfoById").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: article }));
  vi.spyOn(api, "postOwnerConfig").mockImplementation(save.mockReset());
  vi.spyOn(api, "getOwnerConfig").mockResolvedValue({ success: true, param: { CARD: false } });
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true });
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({ success: true });
  vi.spyOn(WealthDetail.prototype, "back").mockImplementation(back.mockReset());
  spaceOutTaps();
});

let screen: WealthDetail;
const open = () => renderAsync(<WealthDetail ref={(shown) => void (screen = shown ?? screen)} id="CF1" />);

it("hides the card after the save, one change at a time", async () => {
  let reply = (_reply: LeadsReply) => {};
  // The save stays open until the test calls `reply`. The second tap falls into that time and must
  // not send another save, and the notice may appear only after the reply.
  save.mockImplementation(() => new Promise((resolve) => (reply = resolve)));
  await open();
  await press("隐藏模块");
  await press("隐藏模块");
  expect(save.mock.calls.map(([{ hide }]) => hide)).toEqual([true]);
  expect(dom.queryByText("分享后不展示该模块")).toBeNull();
  await act(async () => reply({ code: 0 }));
  dom.getByText("分享后不展示该模块");

  await press("显示模块");
  // A code other than 0 is a failure: its message is shown and the card stays hidden as before.
  await act(async () => reply({ code: 1, msg: "服务繁忙" }));
  dom.getByText("服务繁忙");
  dom.getByText("分享后不展示该模块");
});

it("shares the article only once, with a link through WeChat's sign-in", async () => {
  const share = vi.spyOn(ShareUtil, "share").mockImplementation(() => {});
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  let arrive = () => {};
  vi.spyOn(api, "getParentId").mockReturnValue(new Promise((resolve) => (arrive = () => resolve({ success: true, param: "s1" }))));
  await open();
  await press("分享");
  await press("朋友圈");
  // Asks for a second share while the first still waits for its parent id. Only the first may go
  // through, so the one record is that of 朋友圈.
  screen.onShareWechat("微信好友");
  await act(async () => arrive());
  expect(share).toHaveBeenCalledOnce();
  const [text, , link, title] = share.mock.calls[0]!;
  expect([text, title]).toEqual(["林晓峰为您推荐了一篇资讯，点击查看！", article.title]);
  // The link leads to the sign-in and carries the article's page in its `url` parameter, so it
  // takes two rounds of parsing to reach the page.
  const page = new URL(new URL(link!).searchParams.get("url")!);
  expect([page.pathname, page.searchParams.get("value"), page.searchParams.get("parentId")]).toEqual(["/share/wealthNews", "CF1", "s1"]);
  expect(record.mock.calls).toEqual([
    [expect.objectContaining({ type: "SHARE_MOMENTS", id: "s1", "respondent.entityId": "CF1", "field.value": "ARTICLE_GENE_WEALTH" })],
  ]);
});

it("offers to load the article again after a failure, and closes if it no longer exists", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // The first reply is a failure, which offers a retry and never closes the screen by itself. The
  // later ones succeed without data, which means that the article is gone: the screen is still
  // open after 400 ms and has closed after 600 ms.
  load.mockResolvedValueOnce({ success: false, code: 1, msg: "服务繁忙" }).mockResolvedValue({ success: true });
  await open();
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(back).not.toHaveBeenCalled();
  await press(dom.getByText("点击重试"));
  await act(() => vi.advanceTimersByTimeAsync(400));
  dom.getByText("暂无数据");
  expect(back).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(200));
  expect(back).toHaveBeenCalledOnce();
});

it("shows no error of the card after the adviser has gone on to another screen", async () => {
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: false });
  await renderAsync(<WealthDetail navigator={fakeNavigator({ isInFront: () => false })} id="CF1" />);
  expect(dom.queryByText("接口访问出错")).toBeNull();
});

it("keeps showing an article that is withdrawn while the adviser reads it", async () => {
  mockCall("getFortuneInfoById", load);
  await open();
  // The same empty reply closes the screen on a first load. Here it answers a reload, and the
  // article already shown has to remain.
  load.mockResolvedValue({ success: true });
  await act(async () => invalidate("getFortuneInfoById"));
  expect(load).toHaveBeenCalledTimes(2);
  expect(dom.queryByText("暂无数据")).toBeNull();
});
