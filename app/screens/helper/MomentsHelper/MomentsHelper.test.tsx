/*
 * Follows a press on the forward button through to its results: the clipboard, the share call, the
 * saved pictures, the record on the platform and the mark on the post. `open` renders the screen
 * with given posts and categories, `press` clicks a button and lets the pending work finish, and
 * `settle` moves the faked clock. The mocks at the top are shared by the tests, and `beforeEach`
 * resets them to answers that succeed. Tests of failures then override single answers.
 */
import { act, cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName, ShareUtil } from "@/common";
import { clipboard } from "@/native/clipboard";
import { readFile } from "@/native/files/readFile";
import { linking } from "@/native/linking";
import { savePictures } from "@/native/pictures/savePictures";
import type { MomentsPost } from "@/net/records/MomentsPost";
import { shareTaskFlags } from "@/storage/shareTasks";
import { renderAsync, signIn } from "@tests/support/screens";
import { InsuranceMoments } from "./InsuranceMoments";
import { MomentsHelper } from "./MomentsHelper";

vi.mock("@/native/files/readFile");
vi.mock("@/native/pictures/savePictures");

const picture = (name: string) => ({ avatar: `https://oss/${name}.jpg` });
const author = { name: "市场部" };
/**
 * The three posts take the three ways through `sharePost`. The article is shared as a link in
 * spite of its two pictures, because its `uri` decides first. The poster has one picture and no
 * text, so the picture itself is shared. The album has several pictures and no `uri`, so they are
 * saved to the phone.
 */
const article = { id: 1, author, comment: "早安", uri: "https://mp/a", title: "家族信托", avatar: [picture("信托"), picture("b")] };
const poster = { id: 2, author, avatar: [picture("c")], shareNumber: 8 };
const album = { id: 3, author, comment: "合影", avatar: [picture("d"), picture("e")] };

const share = vi.fn<typeof ShareUtil.share>();
const record = vi.fn<typeof api.momentForward>();
const copy = vi.fn<typeof clipboard.setString>();
const toast = vi.fn<(text?: string) => void>();
const save = vi.mocked(savePictures);

beforeEach(async () => {
  // Fakes only the timeouts, which is enough to control the pause before sharing. Other timing
  // functions stay real.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  save.mockReset().mockResolvedValue(true);
  vi.spyOn(ShareUtil, "share").mockImplementation(share.mockReset());
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(clipboard, "setString").mockImplementation(copy.mockReset().mockResolvedValue(true));
  vi.spyOn(MomentsHelper.prototype, "showToast").mockImplementation(toast.mockReset());
  // A picture with "gone" in its name can't be read. The text of this error isn't what the adviser
  // sees: the tests expect a different message on the screen.
  vi.mocked(readFile).mockImplementation(async (address) => {
    if (address.includes("gone")) throw new Error("文件读取失败");
    return new Blob([address]);
  });
  await signIn();
});

const answer = (content: MomentsPost[]) => async () => ({ success: true, param: { content } });

/**
 * The posts go to the recommendations. Without categories that is the only tab, so each post
 * appears once.
 */
async function open(posts: MomentsPost[], categories: Partial<Record<"id" | "name" | "realm", unknown>>[] = []) {
  vi.spyOn(api, "listMomentsCategory").mockResolvedValue({ success: true, param: categories as [] });
  vi.spyOn(api, "listMomentsRecommendation").mockImplementation(answer(posts));
  await renderAsync(<MomentsHelper />);
}
/**
 * Even an advance by 0 ms lets promises that are already resolved run on, and `act` applies the
 * state changes they cause.
 */
const settle = (milliseconds = 0) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
/**
 * Each post has buttons with the same names, so `index` picks the post.
 */
const press = async (name: string, index = 0) => {
  fireEvent.click(dom.getAllByRole("button", { name })[index]!);
  await settle();
};
const recorded = () => record.mock.calls.map(([sent]) => sent["respondent.entityId"]);

it("says that an article's text was copied, then shares the article and marks it as forwarded", async () => {
  await open([article]);
  await press("一键转发");
  // The first press is still waiting to share, so `oneAtATime` ignores this one. Hence a single
  // copy and a single message below.
  await press("一键转发");
  expect([copy.mock.calls, toast.mock.calls]).toEqual([[["早安"]], [["文字已复制，分享朋友圈时请粘贴"]]]);
  // 1499 ms and then 1 ms make up the 1500 ms of `MESSAGE_MS`, which shows that sharing starts
  // neither early nor late.
  await settle(1499);
  expect(share).not.toHaveBeenCalled();
  await settle(1);
  // The thumbnail is the first of the article's two pictures, with its name percent-encoded.
  // Platform 3 is `WX_CIRCLE`.
  const [text, thumbnail, link, title, platform, done] = share.mock.calls[0]!;
  expect([text, link, title, platform]).toEqual(["您的理财师为您准备了一份精品财经资讯，赶快点击查看吧", "https://mp/a", "家族信托", 3]);
  expect(thumbnail).toContain("/%E4%BF%A1%E6%89%98.jpg?");
  // The forward is recorded and marked before `done` reports any result, so a share that is
  // cancelled later still counts.
  expect(record.mock.calls).toEqual([[{ type: "SHARE", "respondent.realm": "CONTENT", "respondent.entityId": 1 }]]);
  dom.getByText(/林晓峰 转发过$/);
  // The article has no `shareNumber`, so its count starts from nothing. The poster in the next
  // test goes from 8 to 9.
  dom.getByText("1人已转发");
  // Only the code 200 leads to a message. `slice(1)` skips the earlier one about the copied text.
  done!(0, "分享已取消");
  done!(200, "");
  expect(toast.mock.calls.slice(1)).toEqual([["分享成功"]]);
});

it("shares a single picture at once if there is no text to paste", async () => {
  await open([poster]);
  await press("一键转发");
  // The clock hasn't moved, so this also proves that there is no pause when no text was copied.
  expect(share).toHaveBeenCalledExactlyOnceWith(null, expect.any(Blob), null, null, 3, expect.any(Function));
  expect(copy).toHaveBeenCalledWith("");
  dom.getByText("9人已转发");
});

it("saves several pictures to the album, and offers to open WeChat until the dialog is closed", async () => {
  const openLink = vi.spyOn(linking, "open").mockReturnValue(true);
  await open([album]);
  await press("一键转发");
  expect(save.mock.calls.map(([files]) => files)).toEqual([[expect.any(Blob), expect.any(Blob)]]);
  const dialog = dom.getByRole("dialog", { name: "去朋友圈分享" });
  expect(dialog.textContent).toContain("文字已自动复制图片已下载至手机");
  // Opening WeChat leaves the dialog open, which is why its cancel button can still be pressed
  // afterwards.
  await press("打开朋友圈");
  expect(openLink.mock.calls).toEqual([["weixin://"]]);
  await press("取消");
  await settle(300);
  expect(dom.queryByRole("dialog")).toBeNull();
  // Saving to the album counts as forwarding, although `ShareUtil.share` is never called.
  expect([share.mock.calls, recorded()]).toEqual([[], [3]]);
});

it("doesn't mark a post as forwarded if a picture can't be loaded or saved, or the platform hasn't recorded it", async () => {
  // Four presses fail in different ways: the only picture is missing, one of two is missing,
  // saving throws, and saving returns false. The last shows no message, so three are expected.
  await open([{ ...poster, avatar: [picture("gone")] }, { ...album, avatar: [picture("d"), picture("gone")] }, album]);
  await press("一键转发", 0);
  await press("一键转发", 1);
  save.mockRejectedValueOnce(new Error("请开启访问相册权限"));
  await press("一键转发", 2);
  save.mockResolvedValueOnce(false);
  await press("一键转发", 2);
  expect(toast.mock.calls.flat()).toEqual(["图片获取失败，请稍后再试", "图片获取失败，请稍后再试", "请开启访问相册权限"]);
  expect([recorded(), dom.queryByRole("dialog")]).toEqual([[], null]);

  // Removes the first screen, so that its buttons aren't found again. Id 4 hasn't been forwarded
  // by an earlier test, so a mark could come only from this press.
  cleanup();
  record.mockResolvedValue({ success: false, msg: "服务繁忙" });
  await open([{ ...poster, id: 4 }]);
  await press("一键转发");
  expect(recorded()).toEqual([4]);
  expect(dom.queryByText(/转发过/)).toBeNull();
});

it("has a tab for each category, and opens the article and the pictures of a post", async () => {
  const push = vi.spyOn(MomentsHelper.prototype, "pushModal").mockReturnValue();
  const show = vi.spyOn(MomentsHelper.prototype, "showModal").mockReturnValue();
  const list = vi.spyOn(api, "listMomentsContent").mockImplementation(answer([]));
  // One post has no content besides its author, and the other has no author. Neither is rendered,
  // so two articles remain out of four posts.
  const unfinished = [
    { id: 8, author },
    { id: 9, avatar: [picture("f")] },
  ];
  await open([article, album, ...unfinished], [{ id: 21, name: " 早安 " }, { id: 22 }]);
  expect(dom.getAllByRole("tab").map(({ textContent }) => textContent)).toEqual(["推荐", "早安", "-"]);
  // Only the tab next to the open one loads ahead. Category 22 is two tabs away and isn't
  // requested yet.
  expect(list.mock.calls).toMatchObject([[{ page: 0, categoryId: 21 }]]);
  expect(dom.getAllByRole("article")).toHaveLength(2);
  await press("家族信托");
  // The button's name counts from 1, but the gallery's `index` counts from 0.
  await press("第2张图片");
  expect(push.mock.calls).toMatchObject([[screenName.LEADS_HELPER_WX_LINK, { uri: "https://mp/a" }]]);
  expect(show.mock.calls).toEqual([[screenName.GALLERY, { images: album.avatar.map(({ avatar }) => avatar), index: 1 }]]);
});

it("completes the insurance helper's task at the press, even if the share fails", async () => {
  // Two categories have the realm "INS". `findLast` takes the later one, so 23 is expected below.
  vi.spyOn(api, "listMomentsCategory").mockResolvedValue({
    success: true,
    param: [{ id: 21, name: "早安" }, ...[22, 23].map((id) => ({ id, name: "保险", realm: "INS" }))],
  });
  const list = vi.spyOn(api, "listInsMomentsContent").mockImplementation(answer([{ ...poster, avatar: [picture("gone")] }]));
  await renderAsync(<InsuranceMoments />);
  expect(list.mock.calls).toMatchObject([[{ categoryId: 23 }]]);
  // Opening the screen alone completes no task.
  expect(await shareTaskFlags()).toEqual({ isShareInfo: null, isSharePoster: null, isShareWxCircleHelper: null });
  // The picture can't be loaded, so `sharePost` returns false and nothing is recorded. The task is
  // complete all the same, because `forward` finishes it before the sharing starts.
  await press("一键转发");
  expect(await shareTaskFlags()).toMatchObject({ isSharePoster: null, isShareWxCircleHelper: { isFinished: true } });
  expect(recorded()).toEqual([]);
});
