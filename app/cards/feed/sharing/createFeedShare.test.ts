/*
 * Runs whole shares, from the press to the record on the platform, with WeChat, the clipboard, the
 * album, file reads and platform calls replaced by mocks. Before each test, the mocks are set so
 * that a share succeeds, and a test then overrides the one answer that it is about. The host is a
 * mock too: its share sheet answers with a fixed choice, and its toasts are what the adviser would
 * read. The groups follow the ways of sharing: links, a mini-program card for a course, and
 * pictures, with a group on repeated and unrecorded presses between them.
 */
import purifier from "dompurify";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { api, screenName, ShareUtil } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import { clipboard } from "@/native/clipboard";
import { readFile } from "@/native/files/readFile";
import { savePictures } from "@/native/pictures/savePictures";
import { navigation } from "@/navigation/navigation";
import type { FeedItem } from "@/net/records/FeedItem";
import { adviser } from "@tests/support/screens";
import type { ShareChoice } from "../../subscription/CardAction";
import { createFeedShare } from "./createFeedShare";

// Vitest hoists these two calls above the imports, so the code under test gets the mocked modules.
// Their functions return undefined until a test gives them an implementation.
vi.mock("@/native/files/readFile");
vi.mock("@/native/pictures/savePictures");

const context = { user: adviser, token: "t" };
const picture = (name: string) => ({ avatar: `https://oss/${name}` });
const paper: FeedItem = { id: 5, media: "HEADLINE", mediaId: 19, title: "消费回暖", comment: "早安" };
/**
 * `verticalPicUrl` is the only picture here, so it has to be the one on the shared card.
 */
const course = { id: 71, title: "资产配置", summary: "十节课", type: "TOPIC" as const, verticalPicUrl: "https://oss/71.png" };

const native = { share: vi.fn<typeof ShareUtil.share>(), shareMin: vi.fn<typeof ShareUtil.shareMin>() };
const record = vi.fn<typeof api.momentForward>();
const upload = vi.fn<typeof api.uploadFile>();
const copy = vi.fn<typeof clipboard.setString>();

beforeEach(() => {
  buildConfig.pictures.feedHeadline = "https://oss/paper.png";
  // `mockReset` clears the calls and overrides of the previous test and returns the mock itself,
  // so it can be installed again in the same expression.
  vi.spyOn(ShareUtil, "share").mockImplementation(native.share.mockReset());
  vi.spyOn(ShareUtil, "shareMin").mockImplementation(native.shareMin.mockReset());
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(api, "uploadFile").mockImplementation(upload.mockReset().mockResolvedValue(true));
  vi.spyOn(clipboard, "setString").mockImplementation(copy.mockReset().mockResolvedValue(true));
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "s1" });
  // Puts the page, the value and the share's id into the address, so that one comparison checks
  // all three: morning paper 19 in share s1 gives "/share/morningPaper/19/s1".
  vi.spyOn(api, "getMarketingH5Url").mockImplementation(async (page, { value, parentId }) => `https://h5${page}/${value}/${parentId}`);
  vi.spyOn(api, "investorEducationDetailFromCenter").mockResolvedValue({ success: true, data: course });
  vi.spyOn(api, "passportOtherParams").mockResolvedValue({ success: true });
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "authAddString").mockResolvedValue({ success: true, data: "scene" });
  vi.spyOn(api, "liveContentShareGet").mockResolvedValue({
    success: true,
    data: { id: 82, title: "信托答疑专场直播回放", picture: "https://oss/82.png" },
  });
  // The article comes under `param`, not `data`, so this also covers the normalising of such
  // replies.
  vi.spyOn(api, "getGenArticleDetail").mockResolvedValue({ success: true, param: { title: "稳钱", avatar: "https://oss/g.png" } });
  // The content is spread after the id, so 63 only survives if the content is sent without an id
  // of its own.
  vi.spyOn(api, "saveOwnerContent").mockImplementation(async (content) => ({ success: true, param: { id: 63, ...content } }));
});

/**
 * Without an argument, the adviser cancels the share sheet.
 */
function hostFor(shareType?: "微信好友" | "朋友圈") {
  const choice: ShareChoice = shareType ? { success: true, shareType } : { success: false };
  return {
    context,
    pushModal: vi.fn<() => void>(),
    showModal: vi.fn<(screen: string, params: object) => void>(),
    showToast: vi.fn<(msg: string) => void>(),
    showShareSheet: vi.fn<() => Promise<ShareChoice>>(async () => choice),
    // The result of the work is dropped, so a share can't get its outcome from this call.
    runWithLoading: async (work: () => Promise<unknown>) => void (await work()),
    track: vi.fn<(item: object) => void>(),
  };
}

/**
 * The texts of all toasts, in the order in which they appeared.
 */
const messages = ({ showToast }: ReturnType<typeof hostFor>) => showToast.mock.calls.flat();

describe("a link", () => {
  const live: FeedItem = { id: 7, media: "LIVE", mediaId: 82 };

  // Each row gives an entry, then the link, thumbnail, title and record that its share must
  // produce. An ARTICLE goes out under its own address and without a share id. A GENE_ARTICLE is
  // saved as the adviser's own content first, so entry content 62 is linked and recorded as 63.
  // The Chinese file name of a thumbnail must be percent-encoded.
  it.each<[item: FeedItem, url: string, thumbnail: string, title: string, noted: object]>([
    [
      paper,
      "https://h5/share/morningPaper/19/s1",
      "paper.png",
      "消费回暖",
      { id: "s1", "association.realm": "HEADLINE", "association.entityId": 19 },
    ],
    [
      { id: 6, media: "ARTICLE", title: "家族信托", uri: "https://mp/a", avatar: [picture("信托.png")] },
      "https://mp/a",
      "%E4%BF%A1%E6%89%98.png",
      "家族信托",
      { id: undefined, "association.realm": undefined },
    ],
    [
      { id: 8, media: "GENE_ARTICLE", mediaId: 62 },
      "https://h5/share/assistant/63/s1",
      "g.png",
      "稳钱",
      { id: "s1", "association.realm": "OWNER_CONTENT", "association.entityId": 63 },
    ],
    [
      { id: 9, media: "TEACH", mediaId: 71 },
      "https://h5/share/investorTrain/71/s1",
      "71.png",
      "资产配置",
      { id: "s1", "association.realm": "TEACH", "association.entityId": 71 },
    ],
  ])("opens the content of the entry, and the share is recorded: $media", async (item, url, thumbnail, title, noted) => {
    const host = hostFor("朋友圈");
    expect(await createFeedShare(host)(item)).toEqual({ userName: "林晓峰" });
    // The question mark after the thumbnail's name requires that the picture's address carries
    // parameters.
    expect(native.share).toHaveBeenCalledWith(
      expect.any(String),
      expect.stringContaining(`/${thumbnail}?`),
      url,
      title,
      3,
      expect.any(Function),
    );
    expect(record).toHaveBeenCalledWith(
      expect.objectContaining({ type: "SHARE_MOMENTS", "respondent.realm": "CONTENT", "respondent.entityId": item.id, title, ...noted }),
    );
    // The usage event has the title and address that were really shared, even where the entry
    // itself has neither, as with the course.
    expect(host.track).toHaveBeenCalledWith({ ...item, title, uri: url });
  });

  it("to a live show contains the share's id, and first opens WeChat's sign-in", async () => {
    await createFeedShare(hostFor("微信好友"))(live);
    // The third argument is the sign-in address. The page to open afterwards is in its `url`
    // parameter, so the address is parsed twice.
    const target = new URL(new URL(native.share.mock.calls[0]![2]!).searchParams.get("url")!);
    expect(target.pathname).toBe("/share/liveTelecast");
    // The title has ten characters. The link keeps the first eight and adds "...".
    expect(Object.fromEntries(target.searchParams)).toMatchObject({
      value: "82",
      title: "信托答疑专场直播...",
      parentId: "s1",
      faId: "fa101",
      appkey: "key",
    });
  });

  it("is sent without an id if the platform returns none, and the adviser sees the platform's message", async () => {
    vi.mocked(api.getParentId).mockResolvedValue({ success: false, msg: "服务繁忙" });
    const host = hostFor("微信好友");
    await createFeedShare(host)(paper);
    // The text is copied before the share's id turns out to be unavailable, which gives this
    // order. The missing id doesn't stop the share.
    expect(messages(host)).toEqual(["文字已复制，分享好友时请粘贴", "服务繁忙"]);
    expect(record).toHaveBeenCalledWith(expect.objectContaining({ type: "SHARE_CHAT", id: undefined }));
  });

  // Each row gives the expected message, the entry, and a function that makes one step fail. They
  // are functions because the table is built before `beforeEach` sets the successful answers,
  // which would replace an earlier override. The platform's own message wins over the default:
  // "网络异常" is passed on, while a failure without a message reads "文章不存在". A failed upload and an
  // exception during cleaning both end as "保存失败".
  it.each<[string, FeedItem, () => unknown]>([
    ["直播信息为空", live, () => vi.mocked(api.liveContentShareGet).mockResolvedValue({ success: false })],
    [
      "文章不存在",
      { id: 8, media: "GENE_ARTICLE", mediaId: 62 },
      () => vi.mocked(api.getGenArticleDetail).mockResolvedValue({ success: false }),
    ],
    [
      "网络异常",
      { id: 8, media: "GENE_ARTICLE", mediaId: 62 },
      () => vi.mocked(api.getGenArticleDetail).mockResolvedValue({ success: false, msg: "网络异常" }),
    ],
    ["保存失败", { id: 8, media: "GENE_ARTICLE", mediaId: 62 }, () => upload.mockResolvedValue(false)],
    [
      "保存失败",
      { id: 8, media: "GENE_ARTICLE", mediaId: 62 },
      () => vi.spyOn(purifier, "sanitize").mockImplementation(() => expect.unreachable("The text can't be cleaned now")),
    ],
    [
      "课程已下架",
      { id: 9, media: "TEACH", mediaId: 71 },
      () => vi.mocked(api.investorEducationDetailFromCenter).mockResolvedValue({ success: false, msg: "课程已下架" }),
    ],
  ])("isn't sent without its content: %s", async (msg, item, fail) => {
    fail();
    const host = hostFor("朋友圈");
    expect(await createFeedShare(host)(item)).toBeUndefined();
    // These entries have no comment, so no toast about copied text precedes the failure.
    expect(messages(host)).toEqual([msg]);
    expect([native.share, record, host.track].some(({ mock }) => mock.calls.length > 0)).toBe(false);
  });
});

describe("a course for a friend", () => {
  const item: FeedItem = { id: 9, media: "TEACH", mediaId: 71 };

  it("is sent as a mini-program card, and only a completed share is reported as one", async () => {
    const host = hostFor("微信好友");
    expect(await createFeedShare(host)(item)).toEqual({ userName: "林晓峰" });
    // The fifth and sixth arguments are skipped. The seventh is the callback that receives
    // WeChat's result.
    const [text, thumbnail, page, title, , , done] = native.shareMin.mock.calls[0]!;
    expect([text, page, title]).toEqual(["十节课", "pages/learn/detail/subject?scene=scene", "资产配置"]);
    // Only one question mark is allowed, so the picture's parameters may be added only once.
    expect(thumbnail).toMatch(/^https:\/\/oss\/71\.png\?x-oss-process=[^?]+$/);
    // The page's parameters are stored on the platform as JSON, and the page's address only
    // carries the scene that the platform returns for them.
    expect(JSON.parse(vi.mocked(api.authAddString).mock.calls[0]![0].stringUrl)).toMatchObject({
      id: 71,
      parentId: "s1",
      shareRegisterSource: 11,
    });
    // The share has already resolved before WeChat reports a result. Code 0 shows no toast, and
    // 200 shows the success.
    done!(0, "分享已取消");
    expect(messages(host)).toEqual([]);
    done!(200, "");
    expect(messages(host)).toEqual(["分享成功"]);
  });

  it("isn't sent if the platform can't store the parameters of the mini-program", async () => {
    // Without a stored scene, the page couldn't know which course to show, so the share ends here
    // with the platform's message.
    vi.mocked(api.authAddString).mockResolvedValue({ success: false, msg: "服务繁忙" });
    const host = hostFor("微信好友");
    expect(await createFeedShare(host)(item)).toBeUndefined();
    expect(messages(host)).toEqual(["服务繁忙"]);
    expect(record).not.toHaveBeenCalled();
  });
});

describe("a press", () => {
  it("is ignored until the share has been sent or cancelled", async () => {
    const host = hostFor("微信好友");
    const share = createFeedShare(host);
    // Applies to the first press only. Later presses get the choice that was given to `hostFor`.
    host.showShareSheet.mockResolvedValueOnce({ success: false });
    expect(await share(paper)).toBeUndefined();
    // Cancelling must leave the adviser's clipboard as it was, so the text may be copied only
    // after a choice.
    expect(copy).not.toHaveBeenCalled();

    // Both presses come before the first share can finish, so the second one returns undefined at
    // once. That the first succeeds also shows that the cancelled share no longer blocks.
    const answers = await Promise.all([share(paper), share(paper)]);
    expect(answers).toEqual([{ userName: "林晓峰" }, undefined]);
    expect(record).toHaveBeenCalledOnce();
  });

  it("shares an entry without an id, but doesn't record it", async () => {
    // An id of 0 counts as none. The card is sent, but the caller gets no forward to mark.
    expect(await createFeedShare(hostFor("微信好友"))({ ...paper, id: 0 })).toBeUndefined();
    expect(native.share).toHaveBeenCalledOnce();
    expect(record).not.toHaveBeenCalled();
  });

  it("only says that a text was copied if there was one", async () => {
    const host = hostFor("微信好友");
    await createFeedShare(host)({ ...paper, comment: "" });
    copy.mockResolvedValue(false);
    await createFeedShare(host)(paper);
    // The empty text is still written, to clear the clipboard. Neither that nor the failed copy of
    // "早安" may produce a toast.
    expect(copy.mock.calls).toEqual([[""], ["早安"]]);
    expect(messages(host)).toEqual([]);
  });
});

describe("pictures", () => {
  const save = vi.mocked(savePictures);

  beforeEach(() => {
    save.mockReset().mockResolvedValue(true);
    // The content of each file is its own address, so a saved picture tells where it was read
    // from. An address with "gone" in it can't be read.
    vi.mocked(readFile).mockImplementation(async (address) => {
      if (address.includes("gone")) throw new Error("文件读取失败");
      return new Blob([address]);
    });
  });

  // Both files are called 1.jpg, so pictures that are told apart by name alone would be mixed up.
  const several: FeedItem = { id: 4, media: "PICTURE", comment: "合影", avatar: [picture("a/1.jpg"), picture("b/1.jpg")] };

  it("are saved in the album together", async () => {
    const host = hostFor("朋友圈");
    expect(await createFeedShare(host)(several)).toEqual({ userName: "林晓峰" });
    const saved = await Promise.all(save.mock.calls[0]![0].map((content) => content.text()));
    // The parameters are cut off, because only the source and the order of the pictures matter
    // here.
    expect(saved.map((address) => address.split("?")[0])).toEqual(["https://oss/a/1.jpg", "https://oss/b/1.jpg"]);
    expect(record).toHaveBeenCalledWith(expect.objectContaining({ title: "", "association.realm": "PICTURE" }));
    // The result is shown in a dialog with a line for the text and one for the pictures, and not
    // as a toast.
    expect(document.querySelector("dialog")?.textContent).toContain("• 文字已复制到粘贴板\n• 图片已保存到手机相册");
    expect(messages(host)).toEqual([]);
  });

  it("are saved in the album if the kind of the entry is unknown, even a single one", async () => {
    // The cast is needed because the type of `media` has no "VIDEO". A single picture in a PICTURE
    // entry would become a poster instead.
    const unknown = { ...several, media: "VIDEO", avatar: [picture("1.jpg")] } as unknown as FeedItem;
    expect(await createFeedShare(hostFor("微信好友"))(unknown)).toEqual({ userName: "林晓峰" });
    expect(save.mock.calls[0]![0]).toHaveLength(1);
  });

  it("aren't shared if they can't be loaded or saved", async () => {
    const host = hostFor("朋友圈");
    const share = createFeedShare(host);
    // One unreadable picture out of two ends the whole share, so the album never receives a part
    // of the entry.
    expect(await share({ ...several, avatar: [picture("1.jpg"), picture("gone.jpg")] })).toBeUndefined();
    expect(await share({ ...several, comment: "", avatar: [picture("gone.jpg")] })).toBeUndefined();
    expect(save).not.toHaveBeenCalled();
    save.mockRejectedValueOnce(new Error("请开启访问相册权限"));
    expect(await share(several)).toBeUndefined();
    save.mockResolvedValueOnce(false);
    expect(await share(several)).toBeUndefined();
    // Four failures give three messages: a rejected save shows the error's own text, while a save
    // that returns false shows none.
    expect(messages(host)).toEqual(["图片获取失败，请稍后再试", "图片获取失败，请稍后再试", "请开启访问相册权限"]);
    expect(record).not.toHaveBeenCalled();
  });

  it("don't open anything over another screen that the adviser has opened meanwhile", async () => {
    // The front screen changes while the share's id is being requested, so the check for it has to
    // come after that request.
    vi.spyOn(api, "getParentId").mockImplementation(async () => {
      vi.spyOn(navigation, "frontScreen").mockReturnValue({ id: 2 } as ReturnType<typeof navigation.frontScreen>);
      return { success: true, param: "s1" };
    });
    const host = hostFor("朋友圈");
    expect(await createFeedShare(host)(several)).toBeUndefined();
    for (const use of [save, record, host.showToast]) expect(use).not.toHaveBeenCalled();
  });

  it("are shared as a poster if there is only one, without blocking other shares", async () => {
    vi.useFakeTimers();
    const host = hostFor("微信好友");
    const share = createFeedShare(host);
    const shared = share({ ...several, avatar: [picture("1.jpg")] });
    // The poster opens 1200 ms after the toast, which gives the adviser time to read it: at 1199
    // ms there is only the toast, and one millisecond later the modal is open.
    await vi.advanceTimersByTimeAsync(1199);
    expect(messages(host)).toEqual(["文字已复制，分享时长按粘贴即可"]);
    expect(host.showModal).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    vi.useRealTimers();

    const [screen, params] = host.showModal.mock.calls[0]! as [string, { data: object; shareSuccess: (result: object) => void }];
    expect(screen).toBe(screenName.LEADS_HEADLINE_SHARE_POSTER);
    expect(params).toMatchObject({ context, data: { posterType: "FEED_SINGLE_IMAGE", item: picture("1.jpg"), itemId: 4 } });
    // The first share is still waiting for its poster here. It resolves only when the poster calls
    // `shareSuccess`, so holding back other presses until then would block the feed if the poster
    // were closed.
    expect(await share(paper)).toEqual({ userName: "林晓峰" });
    params.shareSuccess({ userName: "林晓峰" });
    expect(await shared).toEqual({ userName: "林晓峰" });
  });
});
