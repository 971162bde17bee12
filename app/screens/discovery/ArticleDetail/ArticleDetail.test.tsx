/*
 * Tests the article screen from the outside: the tests render it with mocked server calls, press
 * its controls or send messages as its page, and check the text shown, the calls made and the
 * screens opened. `beforeEach` gives the calls successful replies, and a test overrides those it
 * is about, before opening the screen or between two presses. Tests that need the services or the
 * switch start with `openDrawn`, because these are drawn only after the page has reported
 * `onRenderEnd`; the others use `open`.
 */
import { act, cleanup, screen as dom, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName, ShareUtil } from "@/common";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { invalidate } from "@/net/liveData";
import type { Article } from "@/net/records/Article";
import { shareTaskFlags } from "@/storage/shareTasks";
import { renderAsync, fakeNavigator, mockCall, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { ArticleDetail, type ArticleDetailParams } from "./ArticleDetail";

const insurance = { firstProperty: 3, prdId: 40001, prdName: "康佑一生" };
const article: Article = { outId: "a7", title: "先懂保障", content: "%3Cp%3E%u4F60", status: 1, shareCfg: 1, prds: [insurance] };
const busy = { success: false, code: 1, msg: "服务繁忙" };

const load = vi.fn<typeof api.getDetailInfo>();
const readSetting = vi.fn<typeof api.getOwnerConfig>();
const readEntry = vi.fn<typeof api.getOwnerEntryStatus>();
const addEntry = vi.fn<typeof api.saveOwnerEntry>();
const changeEntry = vi.fn<typeof api.publishOwnerEntry>();
const list = vi.fn<typeof api.getMarketingList>();

beforeEach(async () => {
  // Hides the errors about frames, which don't load in these tests.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  await signIn({ token: "t1" });
  // `mockReset` also drops recorded calls and unused one-time replies, so nothing from an earlier
  // test carries over.
  mockCall("getDetailInfo", load.mockReset().mockResolvedValue({ success: true, data: article }));
  vi.spyOn(api, "getOwnerConfig").mockImplementation(readSetting.mockReset().mockResolvedValue({ success: true, param: { CARD: true } }));
  mockCall("getOwnerEntryStatus", readEntry.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(api, "saveOwnerEntry").mockImplementation(addEntry.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(api, "publishOwnerEntry").mockImplementation(changeEntry.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(api, "getMarketingList").mockImplementation(list.mockReset().mockResolvedValue({ success: true, param: { content: [] } }));
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true });
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({ success: true });
  spaceOutTaps();
  // Both spies are declared further down, which works because this hook runs only after the whole
  // module has been evaluated.
  for (const spy of [opened, close]) spy.mockReset();
});

/** Sends a message as the article's page, because frames don't load in these tests. */
function sendPageMessage(type: string, data: object = {}) {
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  frame.focus();
  // A browser reports the origin "null" for a document with an opaque origin, such as a sandboxed
  // frame. `source` ties the message to this frame.
  const message = Object.assign(new Event("message"), {
    data: JSON.stringify({ type, data }),
    origin: "null",
    source: frame.contentWindow,
  });
  return act(async () => void window.dispatchEvent(message));
}

const opened = vi.fn<(screen: ScreenToOpen) => void>();
const close = vi.fn<() => void>();

async function open(params: Partial<ArticleDetailParams> = {}): Promise<void> {
  // Pushed and modal screens share one spy, so `opened` records them in a single sequence.
  const navigator = fakeNavigator({ push: opened, showModal: opened, pop: close });
  await renderAsync(<ArticleDetail navigator={navigator} showType="push-pop" param={{ value: 7 }} {...params} />);
}

async function openDrawn(params?: Partial<ArticleDetailParams>) {
  await open(params);
  await dom.findByTitle("网页内容");
  await sendPageMessage("onRenderEnd");
  const toggle = await dom.findByRole("switch", { name: "推荐到我的智能名片" });
  return {
    toggle: () => press(toggle),
    isOn: () => toggle.getAttribute("aria-checked") === "true",
  };
}

it("adds an article to the smart card and removes it, with a single entry", async () => {
  const { toggle, isOn } = await openDrawn();
  await toggle();
  expect(isOn()).toBe(true);
  // The default reply of `getOwnerEntryStatus` has no `param`, so the entry has no status and the
  // first press creates one.
  expect(addEntry.mock.calls).toEqual([[expect.objectContaining({ position: "LEADS", entity: { realm: "ARTICLE", entityId: 7 } }), 101]]);

  await toggle();
  await toggle();
  // Now that the entry has a status, presses change it instead: the second archives it and the
  // third publishes it again.
  expect(changeEntry.mock.calls.map(([{ entityId, publish }]) => [entityId, publish])).toEqual([
    [7, false],
    [7, true],
  ]);
  // The fourth press asks for removal, but a refusal leaves the stored entry untouched, so the
  // switch stays on.
  changeEntry.mockResolvedValueOnce(busy);
  await toggle();
  dom.getByText("取消推荐失败");
  expect(isOn()).toBe(true);
  expect(addEntry).toHaveBeenCalledOnce();
});

it("creates no second entry if the current one couldn't be loaded at first", async () => {
  // The first failure is used up when the screen opens, the second when the first press loads the
  // entry again. The second press then finds "PUBLISHED", which is what it asks for, so nothing is
  // saved.
  readEntry.mockResolvedValueOnce(busy).mockResolvedValueOnce(busy).mockResolvedValue({ success: true, param: "PUBLISHED" });
  const { toggle, isOn } = await openDrawn();
  await toggle();
  dom.getByText("推荐到微营销失败");
  expect(isOn()).toBe(false);
  await toggle();
  expect(isOn()).toBe(true);
  expect([addEntry, changeEntry].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

it("creates no second entry after a lost reply", async () => {
  const lost = { success: false, msg: "未收到结果" };
  const loseReply = async () => {
    invalidate("getOwnerEntryStatus");
    return lost;
  };
  const { toggle, isOn } = await openDrawn();
  addEntry.mockImplementationOnce(loseReply);
  // The reload that `invalidate` causes fails too, so the switch stays off until the next press
  // loads "PUBLISHED" and has nothing left to save.
  readEntry.mockResolvedValueOnce(lost).mockResolvedValue({ success: true, param: "PUBLISHED" });
  await toggle();
  dom.getByText("未收到结果");
  expect(isOn()).toBe(false);
  await toggle();
  expect(isOn()).toBe(true);

  changeEntry.mockImplementationOnce(loseReply);
  // This time the reload succeeds with "ARCHIVED", so the switch goes off although the reply to
  // the change was lost.
  readEntry.mockResolvedValue({ success: true, param: "ARCHIVED" });
  await toggle();
  expect(isOn()).toBe(false);
  expect([addEntry, changeEntry].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

it("uses the same id in the link and the record of a share, leaves out a hidden card, and completes the insurance task", async () => {
  const share = vi.spyOn(ShareUtil, "share").mockImplementation(() => {});
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  // The first press gets no id, so sharing stops with the server's message; the second continues
  // with "s1".
  vi.spyOn(api, "getParentId").mockResolvedValueOnce(busy).mockResolvedValue({ success: true, param: "s1" });
  await open({ param: { value: 7, subscribeCategory: "保险" } });
  await dom.findByTitle("网页内容");
  await press("分享");
  dom.getByText("服务繁忙");
  expect(dom.queryByRole("button", { name: "朋友圈" })).toBeNull();

  await press("分享");
  await press("朋友圈");
  const [text, , link] = share.mock.calls[0]!;
  // The article has no summary, so the text is built from the adviser's name.
  expect(text).toBe("林晓峰为您推荐了一篇资讯，点击查看！");
  const address = new URL(link!);
  // The link may carry the page's address in a `url` parameter; otherwise the link is the page
  // itself.
  const page = new URL(address.searchParams.get("url") ?? address);
  expect(page.pathname).toBe("/share/discoverNews");
  // `value` is the article's `outId`, while `articleId` is the id that the screen was opened with.
  expect(Object.fromEntries(page.searchParams)).toMatchObject({
    value: "a7",
    articleId: "7",
    parentId: "s1",
    hideCard: "true",
    faId: "fa101",
  });
  expect(record.mock.calls).toEqual([[expect.objectContaining({ type: "SHARE_MOMENTS", id: "s1", "respondent.entityId": "a7" })]]);
  // The screen doesn't wait for the task to be saved, so the flag is polled.
  await waitFor(async () => expect((await shareTaskFlags()).isShareInfo).toMatchObject({ isFinished: true }));
});

it("adds the adviser's insurances to an insurance article without duplicates, and works without them", async () => {
  const entry = (entityId: number) => ({ id: entityId, position: "ARTICLE_INS", entity: { realm: "INS", entityId } });
  list.mockImplementation(async ({ position }) => ({
    success: true,
    param: { content: position === "ARTICLE_INS" ? [entry(40001), entry(40002)] : [] },
  }));
  const products = [
    { productId: 40001, productName: "康佑一生" },
    { productId: 40002, productName: "臻爱传家" },
  ];
  const read = vi.spyOn(api, "getInsProductListByIds").mockResolvedValue({ statusCode: 0, data: products });
  const param = { value: 7, subscribeCategory: "保险" };
  await openDrawn({ param });
  expect(read).toHaveBeenCalledWith({ entId: 11, productIds: "40001_40002" });
  // 40001 is in the article and among the adviser's insurances; `withInsurances` drops the second
  // one, so each name appears once.
  for (const { productName } of products) expect(dom.getAllByText(productName)).toHaveLength(1);
  cleanup();

  // A failure here costs only the adviser's additions: the message is shown and the article's own
  // insurance stays.
  read.mockResolvedValue({ statusCode: 500, errorMsg: "保险服务繁忙" });
  await openDrawn({ param });
  dom.getByText("保险服务繁忙");
  dom.getByText("康佑一生");
  cleanup();

  list.mockResolvedValue({ success: true, param: { content: [] } });
  await openDrawn({ param });
  // Without entries there are no ids to look up, so the count stays at the two earlier calls.
  expect(read).toHaveBeenCalledTimes(2);
});

it("opens the links in the article's text", async () => {
  await openDrawn();
  // Eight messages open only six screens: this address is not accepted as a web address, and the
  // product after it has neither `prdId` nor `no`.
  await sendPageMessage("pdf", { pdf: { title: "说明书", uri: "javascript:alert(1)" } });
  await sendPageMessage("product", { product: { name: "稳盈" } });
  await sendPageMessage("pdf", { pdf: { title: "说明书", uri: "https://site.example/a.pdf" } });
  await sendPageMessage("video", { video: { title: "回顾", uri: "https://site.example/a.mp4" } });
  await sendPageMessage("product", { product: { name: "稳盈", prdId: "20001" } });
  // Without a `prdId`, `linkedService` takes `no` as the id.
  await sendPageMessage("product", { product: { name: "启航", firstProperty: "4", no: "NP1", templateId: "611" } });
  await sendPageMessage("transaction", { product: { name: "设立", prdId: "30001" } });
  await sendPageMessage("ins", { product: { name: "康佑", prdId: "40001" } });
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(6));
  expect(opened.mock.calls.map(([{ screen }]) => screen)).toEqual([
    screenName.COMPONENTS_PDF,
    screenName.PLAINVIDEO,
    screenName.SERVICE_DETAIL,
    screenName.SERVICE_V2_DETAIL,
    screenName.SERVICE_TRANSACTION_DETAIL,
    screenName.SERVICE_ONLINEINS,
  ]);
});

it("shows an article if the setting of its card can't be loaded, but doesn't share it", async () => {
  const begin = vi.spyOn(api, "getParentId").mockResolvedValue(busy);
  // One failure is for opening the screen and one for the first press, which therefore ends before
  // a share is started. The second press loads the setting and gets as far as `getParentId`.
  readSetting.mockResolvedValueOnce(busy).mockResolvedValueOnce(busy);
  await open();
  dom.getByText("服务繁忙");
  dom.getByTitle("网页内容");
  await press("分享");
  expect(begin).not.toHaveBeenCalled();
  await press("分享");
  expect(begin).toHaveBeenCalledOnce();
  dom.getByText("分享后不展示该模块");
});

it("shows an article before anything else has loaded", async () => {
  // Never settles, so the three calls stay pending for the whole test.
  const noReply = new Promise<never>(() => {});
  readSetting.mockReturnValue(noReply);
  readEntry.mockReturnValue(noReply);
  list.mockReturnValue(noReply);
  await open();
  dom.getByTitle("网页内容");
  expect(dom.queryByLabelText("加载中")).toBeNull();
});

it("keeps an article that is withdrawn while the adviser is reading it", async () => {
  await open();
  // Status 2 counts as withdrawn, but `#loadArticle` keeps the article that is already shown.
  load.mockResolvedValue({ success: true, data: { ...article, status: 2 } });
  await act(async () => invalidate("getDetailInfo"));
  expect(load).toHaveBeenCalledTimes(2);
  dom.getByTitle("网页内容");
  expect(dom.queryByText("内容已失效！")).toBeNull();
});

it("closes if the article no longer exists", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // The three replies must have the same effect: a refusal with this message, an article with
  // status 2, and a success without data.
  for (const reply of [{ success: false, msg: "没有该资讯信息!" }, { success: true, data: { ...article, status: 2 } }, { success: true }]) {
    load.mockResolvedValueOnce(reply);
    await open();
    dom.getByText("内容已失效！");
    // The screen goes back in the callback of its toast, so the faked clock is moved on instead of
    // waiting.
    await act(() => vi.advanceTimersByTimeAsync(5000));
    expect(close).toHaveBeenCalledOnce();
    close.mockReset();
    cleanup();
  }
});
