/*
 * Drives the article editor from loading to sharing, with the server calls and the share function
 * replaced by spies. The editing page doesn't run here, so the tests play its part: `open` renders
 * the screen and reports that the article is drawn, and `sendContent` delivers a text together
 * with the chosen share target. That message starts the upload, the save and the share, whose
 * spied calls the tests then compare. `beforeEach` restores successful replies, so a test queues a
 * failure just before the step that should meet it.
 */
import { act, cleanup, fireEvent, screen as dom, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, env, ShareUtil } from "@/common";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { ArticleEditor } from "./ArticleEditor";
import type { ArticleSource } from "./loadArticle";

// Hands the photo back unchanged, or throws if its content begins with "broken", which
// `PastedPictures` reports as a picture that can't be read.
vi.mock("@/native/pictures/photoCopies", () => ({
  async photoCopies(photo: Blob) {
    if ((await photo.text()).startsWith("broken")) throw new Error("No picture");
    return { whole: photo };
  },
}));

const link = "https://mp.weixin.qq.com/s/a";
const page = `<h1 id="activity-name">存款利率</h1><a id="js_name">理财小院</a><div id="js_content"><p>先分清楚三种钱</p></div>`;

const read = vi.fn<typeof api.readArticlePage>();
const upload = vi.fn<typeof api.uploadFile>();
const save = vi.fn<typeof api.saveOwnerContent>();
const hide = vi.fn<typeof api.postOwnerConfig>();
const record = vi.fn<typeof api.momentForward>();
const share = vi.fn<typeof ShareUtil.share>();

beforeEach(async () => {
  await signIn({ entId: 7 });
  spaceOutTaps();
  // `mockReset` also drops replies that an earlier test queued with `Once` but never used up.
  vi.spyOn(api, "readArticlePage").mockImplementation(read.mockReset().mockResolvedValue(page));
  vi.spyOn(api, "uploadFile").mockImplementation(upload.mockReset().mockResolvedValue(true));
  // Starts again for each test, so the first page stored gets id 1 and the second id 2. A reply
  // queued with `Once` bypasses `keep` and uses up no id.
  let saved = 0;
  const keep: typeof api.saveOwnerContent = async (content) => ({ success: true, param: { ...content, id: ++saved } });
  vi.spyOn(api, "saveOwnerContent").mockImplementation(save.mockReset().mockImplementation(keep));
  vi.spyOn(api, "postOwnerConfig").mockImplementation(hide.mockReset().mockResolvedValue({ success: false }));
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(ShareUtil, "share").mockImplementation(share.mockReset());
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "s1" });
  vi.spyOn(api, "getMarketingList").mockResolvedValue({ success: true, param: { content: [] } });
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true });
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({ success: true });
});

/** Sends a message to the app in the name of the editing page, whose frame is empty in tests. */
function sendFromPage(type: string, data: object, times = 1) {
  const { contentWindow: source } = dom.getByTitle<HTMLIFrameElement>("网页内容");
  // Builds a new event for each dispatch. "null" is the origin that browsers give for a sandboxed
  // frame without an origin of its own.
  const message = () => Object.assign(new Event("message"), { data: JSON.stringify({ type, data }), origin: "null", source });
  return act(async () => {
    // Nothing is awaited between the dispatches, so a repeated message arrives before the first
    // save can finish.
    for (let count = 0; count < times; count += 1) window.dispatchEvent(message());
  });
}

async function open(source: ArticleSource = { uri: link }): Promise<void> {
  await renderAsync(<ArticleEditor {...source} />);
  await dom.findByTitle("网页内容");
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  // An own property hides the browser's getter. It has to be in place before the first message,
  // because `sendFromPage` names this object as the sender. Its `postMessage` does nothing, so the
  // page never replies by itself.
  Object.defineProperty(frame, "contentWindow", { value: { postMessage: () => {} } });
  fireEvent.load(frame);
  // Without this message `isDrawn` stays false, and the buttons for resetting and saving would
  // only show a toast.
  await sendFromPage("onRenderEnd", { title: "", authorName: "", avatar: "" });
  await sendFromPage("summary", { summary: "先分清楚" });
}

/**
 * The nested `data` is the request that the page returns with its text. Its `shareType` makes the
 * editor publish, so no test has to press the share buttons first.
 */
const sendContent = (description = "<p>改过的</p>", shareType = "朋友圈", times = 1) =>
  sendFromPage("content", { description, data: { shareType } }, times);
const lastLink = () => new URL(share.mock.lastCall![2]!).searchParams;

it("saves and shares once if the page replies twice, and again later with the same title", async () => {
  await open();
  await sendContent("<p>改过的</p>", "朋友圈", 2);
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
  expect(save).toHaveBeenCalledOnce();
  expect(save.mock.lastCall![0]).toMatchObject({ title: "存款利率", authorName: "理财小院", uri: { input: link } });
  // The page now shows the saved text, which contains no title or author and begins with a pasted picture.
  await sendFromPage("onRenderEnd", { title: "", authorName: "", avatar: "data:image/png;base64,iVBORw0KGgo=" });
  await sendContent("<p>又改过的</p>", "微信好友");
  await waitFor(() => expect(share).toHaveBeenCalledTimes(2));
  expect(save.mock.lastCall![0].avatar).toBeFalsy();
  // The empty title in the page's second report changes nothing, and the summary from `open` is
  // kept because that report contains none.
  for (const [text, , , title] of share.mock.calls) expect([text, title]).toEqual(["先分清楚", "存款利率"]);
  // The ids differ because the second share stores a page of its own.
  expect(record.mock.calls.map(([details]) => [details.type, details["respondent.entityId"], details.title])).toEqual([
    ["SHARE_MOMENTS", 1, "存款利率"],
    ["SHARE_CHAT", 2, "存款利率"],
  ]);
});

// The failures are functions because the table is built before `beforeEach` runs, which would
// reset a reply queued here.
it.each([
  ["uploaded", () => upload.mockResolvedValueOnce(false)],
  ["registered", () => save.mockResolvedValueOnce({ success: false, code: 1, msg: "服务繁忙" })],
])("doesn't share a page that couldn't be %s, and can save it again at once", async (_, fail) => {
  fail();
  await open();
  await sendContent();
  await dom.findByText("保存失败");
  expect(share).not.toHaveBeenCalled();
  await sendContent();
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
});

/**
 * Padding to 30,000 characters gives 40,000 in base64, so the address exceeds the limit of 30,000
 * above which a picture is uploaded. The ornament stays far below it.
 */
const pasted = (content: string) => `data:image/png;base64,${btoa(content.padEnd(30_000))}`;
const ornament = "data:image/gif;base64,R0lGODlhAQABAAAAACw=";

it("uploads pasted pictures before the page, and only once for two attempts", async () => {
  save.mockResolvedValueOnce({ success: false, code: 1, msg: "服务繁忙" });
  await open();
  // `uploadFile` only gets an object URL, so the files themselves are collected where these URLs
  // are created.
  const createUrl = vi.spyOn(URL, "createObjectURL");
  const text = `<p>正文</p><img src="${pasted("a")}"><img src="${ornament}"><img src="${pasted("b")}">`;
  await sendContent(text);
  await dom.findByText("保存失败");
  await sendContent(text);
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
  // The first attempt uploads two pictures and the page. The second finds both pictures in the map
  // of known addresses and uploads only the page.
  expect(upload.mock.calls.map(([{ type }]) => type)).toEqual(["image", "image", "file", "file"]);
  const [first, second] = upload.mock.calls.map(([{ ossFile }]) => `${env.aliyun.cdn}/${ossFile}`);
  const pages = createUrl.mock.calls.map(([file]) => file as Blob).filter(({ type }) => type.startsWith("text/html"));
  const [saved = "", again] = await Promise.all(pages.map((file) => file.text()));
  expect(again).toBe(saved);
  expect([...saved.matchAll(/src="([^"]*)"/g)].map(([, address]) => address)).toEqual([first, ornament, second]);
});

// The first address is refused before the check of its length, the second when the photo is read.
// Only the third case reaches the upload and its queued failure.
it.each([
  ["can't be read", "有图片无法读取，请删除后重新添加", "blob:null/1"],
  ["isn't one", "有图片无法读取，请删除后重新添加", pasted("broken")],
  ["can't be uploaded", "图片上传失败，请重试", pasted("a")],
])("shares nothing if a pasted picture %s", async (_, message, address) => {
  upload.mockResolvedValueOnce(false);
  await open();
  await sendContent(`<p>正文</p><img src="${address}">`);
  await dom.findByText(message);
  expect([save, share].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

it("shows the loading view while the page reads pasted photos", async () => {
  await open();
  await press("保存并转发");
  await press("朋友圈");
  dom.getByLabelText("加载中");
  await sendContent();
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
  await waitFor(() => expect(dom.queryByLabelText("加载中")).toBeNull());
});

it.each([
  ["finds a page that was stored although the reply got lost", 1],
  ["stores a page again that never arrived", 2],
])("%s", async (_, times) => {
  // The reply leaves open whether the page was stored, so the next attempt looks through the
  // stored pages before it saves again.
  save.mockResolvedValueOnce({ success: false, msg: "未收到结果" });
  await open();
  await sendContent();
  await dom.findByText("未收到结果");
  const stored = { ...save.mock.lastCall![0], id: 7 };
  // The failed lookup ends the second attempt without a save. The third attempt either finds the
  // page with id 7, or finds none and stores it under id 1.
  vi.spyOn(api, "listMomentsHistoryArticle")
    .mockResolvedValueOnce({ success: false, msg: "网络未连接" })
    .mockResolvedValueOnce({ success: true, param: { content: times === 1 ? [stored] : [] } });
  await sendContent();
  await dom.findByText("网络未连接");
  await sendContent();
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
  expect(save).toHaveBeenCalledTimes(times);
  expect(record.mock.lastCall![0]["respondent.entityId"]).toBe(times === 1 ? 7 : 1);
});

it("shows that a second attempt has failed, even after the adviser has left", async () => {
  save.mockResolvedValueOnce({ success: false, msg: "未收到结果" });
  await open();
  await sendContent("<p>没收到结果的</p>");
  await dom.findByText("未收到结果");
  // Replaced as soon as the promise below is created, so the test can let the lookup fail after
  // the screen is gone.
  let fail = () => {};
  vi.spyOn(api, "listMomentsHistoryArticle").mockReturnValueOnce(
    new Promise((resolve) => (fail = () => resolve({ success: false, msg: "网络未连接" }))),
  );
  await sendContent("<p>没收到结果的</p>");
  await waitFor(() => expect(api.listMomentsHistoryArticle).toHaveBeenCalled());
  cleanup();
  await act(async () => fail());
  await dom.findByText("网络未连接");
});

it("hides the card on pages that are saved while it is hidden, and in their links", async () => {
  await open();
  // Hiding calls the server once and showing adds no call, so the count stays 1. The card is
  // hidden even though this call is answered without success.
  for (const [button, hidden] of [
    ["隐藏模块", 1],
    ["显示模块", 1],
  ] as const) {
    await press(button);
    await sendContent();
    await waitFor(() => expect(share).toHaveBeenCalledTimes(button === "隐藏模块" ? 1 : 2));
    expect(hide).toHaveBeenCalledTimes(hidden);
    expect(lastLink().get("hideCard")).toBe(String(button === "隐藏模块"));
  }
});

it("publishes neither a page without an article nor an empty one, and shows the reason", async () => {
  read.mockResolvedValueOnce("<body>该内容已被发布者删除</body>");
  // `open` can't be used here, because it waits for the frame, which isn't rendered without an
  // article.
  await renderAsync(<ArticleEditor uri={link} />);
  await dom.findByText("文章加载失败");
  await press("保存并转发");
  dom.getByText("文章加载失败，请先点击重试");
  cleanup();
  await open();
  await sendContent("<p><br></p>");
  await dom.findByText("文章内容不能为空");
  expect(upload).not.toHaveBeenCalled();
});

it("loads an article over HTTPS, even if its list contains an HTTP address", async () => {
  await open({ uri: link.replace("https:", "http:") });
  expect(read.mock.calls).toEqual([[link]]);
});

it("saves the platform's own article with an author, and with the new page as its source", async () => {
  const param = { title: "稳钱", avatar: "http://pic.example/1.png", description: "<p>正文</p>", attribute: {} };
  vi.spyOn(api, "getGenArticleDetail").mockResolvedValue({ success: true, param });
  await open({ media: "GENE_ARTICLE", mediaId: 62 });
  await sendContent();
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
  const { uri, authorName } = save.mock.lastCall![0];
  // The source has no `uri`, so the new page's address also serves as its input.
  expect([authorName, uri.input]).toEqual(["匿名", uri.output]);
  // The missing summary is loaded as an empty string, which the reported one doesn't replace, so
  // the card falls back to the recommendation.
  expect(share.mock.lastCall!.slice(0, 2)).toEqual([
    "林晓峰为您推荐了一篇文章，快来查看吧！",
    expect.stringMatching(/^https:\/\/pic\.example\/1\.png/),
  ]);
});

it("saves an article that was forwarded before as a new page with the same author", async () => {
  read.mockResolvedValue("<p>改过的</p>");
  // The text is read from `output`, the page saved earlier, and not from the article's link in
  // `input`.
  const uri = { input: link, output: "https://cdn.example/html/1.html" };
  await open({ content: { uri, title: "存款利率", authorName: "理财小院" } });
  expect(read).toHaveBeenCalledWith(uri.output);
  dom.getByText("理财小院");
  await sendContent();
  await waitFor(() => expect(share).toHaveBeenCalledOnce());
  const saved = save.mock.lastCall![0];
  expect(saved).toMatchObject({ title: "存款利率", authorName: "理财小院", uri: { input: saved.uri.output } });
  expect(saved.uri.output).not.toBe(uri.output);
});

it("prefers the title and author of the list to the article's own, and keeps the screen's title", async () => {
  await open({ uri: link, title: "降息以后", author: "天维财富" });
  expect(dom.getAllByRole("heading").map(({ textContent }) => textContent)).toEqual(["编辑文章", "降息以后", "推荐服务"]);
  dom.getByText("天维财富");
});
