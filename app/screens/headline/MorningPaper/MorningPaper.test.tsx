/*
 * Runs the whole morning paper against mocked server calls and a mocked share function.
 * `beforeEach` signs in an adviser and lets each call succeed, and a test then replaces just the
 * replies it is about. Replies that are held back in a promise show what the page does while it
 * waits. Changes from the headline's forms are imitated with `emitPaperChange`, as those forms
 * aren't rendered here.
 */
import { act, cleanup, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { Headline, HeadlineBlock } from "@/net/records/Headline";
import { adviser, renderAsync, mockCall, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { emitPaperChange } from "../paperChanges";
import { MorningPaper } from "./MorningPaper";

/** An independent adviser, whose papers have no business card. */
const user = { ...adviser, entId: 7, name: "林$&峰", independent: 1 };

const headline: Headline = { id: 190007, status: "PUBLISHED", title: "财经早报", avatar: "/a.png", banner: { picture: "/b.png" } };
/**
 * Also the first item of block 14, so making it the headline has to move the old headline into its
 * place there.
 */
const bonds = { id: 2, title: "债市回暖", templateId: "TM", templateIdRelated: "TM" };
/**
 * Block 12 holds the headline. Block 14 has no type, which makes it a common block.
 */
const news: HeadlineBlock[] = [
  {
    id: 12,
    type: "FINANCE",
    title: "财经头条",
    templateId: "TF",
    items: [{ id: 1, title: "央行操作", templateId: "TF", templateIdRelated: "TM" }],
  },
  { id: 14, title: "宏观要闻", templateId: "TM", items: [bonds, { id: 3, title: "利率下调", templateId: "TM", templateIdRelated: "TM" }] },
];

const read = vi.fn<typeof api.getHeadline>();
const list = vi.fn<typeof api.getHeadlineJsonByApi>();
const hide = vi.fn<typeof api.transformModuleHideState>();
const record = vi.fn<typeof api.momentForward>();
const share = vi.fn<typeof ShareUtil.share>();

let page: MorningPaper;
/**
 * React passes null to the ref on unmounting. `?? page` then keeps the last instance.
 */
const open = () => renderAsync(<MorningPaper ref={(shown) => void (page = shown ?? page)} id={190007} />);
const section = (part: HTMLElement) => within(part.closest("section")!);
const toggle = (part: HTMLElement, name = "隐藏模块") => press(section(part).getByRole("button", { name }));
const titlesIn = (name: string) =>
  section(dom.getByText(name))
    .getAllByRole("heading", { level: 3 })
    .map(({ textContent }) => textContent);

beforeEach(async () => {
  await signIn(user);
  spaceOutTaps();
  mockCall("getHeadline", read.mockReset().mockResolvedValue({ success: true, param: { headline } }));
  vi.spyOn(api, "getHeadlineJsonByApi").mockImplementation(list.mockReset().mockResolvedValue({ success: true, param: news }));
  vi.spyOn(api, "transformModuleHideState").mockImplementation(hide.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(ShareUtil, "share").mockImplementation(share.mockReset());
  vi.spyOn(api, "getStock").mockResolvedValue({ code: 0, param: [] });
  vi.spyOn(api, "getEntrusmentStatus").mockResolvedValue({ success: true, param: "PUBLISHED" });
  vi.spyOn(api, "getMarketingList").mockResolvedValue({ success: true, param: { content: [] } });
  vi.spyOn(api, "getWechatWxacode").mockResolvedValue({ success: true, data: "code" });
  vi.spyOn(api, "authAddString").mockResolvedValue({ success: true, data: "key" });
  // Numbers the shares as "share1", "share2" and so on, so that a test can tell which share a link
  // or a record belongs to.
  let shares = 0;
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `share${++shares}` }));
  // The name occurs twice, so replacing just the first placeholder would show. The "$&" in the
  // user's name would turn into the placeholder itself if the name were used as a plain
  // replacement string.
  const morningPaperShareDesc = "##name##的早报，找##name##";
  vi.spyOn(api, "searchCardShareCopywritingConfig").mockResolvedValue({ success: true, data: { morningPaperShareDesc } });
});

it("keeps a block hidden if its button is tapped twice before the reply", async () => {
  const replies: (() => void)[] = [];
  // Holds back each reply until the test releases it, so the second tap comes while the block
  // still counts as visible.
  hide.mockImplementation(() => new Promise((resolve) => replies.push(() => resolve({ success: true }))));
  await open();
  const subject = dom.getByText("宏观要闻");
  await toggle(subject);
  await toggle(subject);
  await act(async () => replies.forEach((reply) => reply()));
  expect(dom.getAllByText("分享后不展示该模块")).toHaveLength(1);
  // Both taps send a request, but each asks to hide the block, since neither had seen a reply. The
  // second one therefore doesn't undo the first.
  expect(hide).toHaveBeenCalledTimes(2);
  expect(hide).toHaveBeenCalledWith({ hide: true, headlineId: 190007, realm: "HEADLINE_URI", entityId: 14, type: "" });

  // The block changes only after a successful reply, so a refusal must leave it hidden.
  hide.mockResolvedValue({ success: false, msg: "服务繁忙" });
  await toggle(subject, "显示模块");
  dom.getByText("服务繁忙");
  dom.getByText("分享后不展示该模块");
});

it("shares only a loaded paper, and hides the advertisement only for this share", async () => {
  let arrive = () => {};
  // The paper stays pending until `arrive` is called. Sharing before that must not even request a
  // share id.
  read.mockReturnValue(new Promise((resolve) => (arrive = () => resolve({ success: true, param: { headline } }))));
  await open();
  await act(async () => page.onShareWechat("微信好友"));
  expect(api.getParentId).not.toHaveBeenCalled();
  await act(async () => arrive());

  await toggle(dom.getByRole("button", { name: "广告" }));
  // The advertisement's state is kept on the screen alone, so the tap sends nothing. The request
  // follows with the share.
  expect(hide).not.toHaveBeenCalled();
  await act(async () => {
    page.onShareWechat("朋友圈");
    // The second call comes while the first share is still being prepared, so it must be dropped.
    page.onShareWechat("朋友圈");
  });
  expect(share).toHaveBeenCalledOnce();
  const [text, , link, title] = share.mock.calls[0]!;
  expect([text, title]).toEqual(["林$&峰的早报，找林$&峰", "财经早报"]);
  // The link, the request that hides the advertisement and the record of the share must all carry
  // the same id.
  const id = new URL(link!).searchParams.get("parentId");
  expect(hide.mock.calls).toEqual([[{ type: "ADSHOW", headlineId: 190007, parentId: id }]]);
  expect(record.mock.calls).toMatchObject([[{ id, type: "SHARE_MOMENTS", "respondent.realm": "HEADLINE", "respondent.entityId": 190007 }]]);
});

it("doesn't share the paper if the hidden advertisement can't be removed", async () => {
  await open();
  await toggle(dom.getByRole("button", { name: "广告" }));
  // Only the next request fails. The second attempt below gets the normal reply and goes through
  // without another tap on the advertisement's button.
  hide.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await act(async () => page.onShareWechat("朋友圈"));
  dom.getByText("广告隐藏失败，请重新转发");
  expect([share, record].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  await act(async () => page.onShareWechat("朋友圈"));
  expect(share).toHaveBeenCalledOnce();
});

it("shows a new headline at once, keeps it if the paper can't be reloaded, and shows the server's version otherwise", async () => {
  await open();
  let arrive = (_reply: object) => {};
  read.mockImplementation(() => new Promise((resolve) => (arrive = resolve)));
  // Imitates a form that has saved: the reload starts first, and the change is shown while its
  // reply is still pending.
  const save = (...[kind, change, blockId]: Parameters<typeof emitPaperChange>) =>
    act(async () => {
      invalidate("getHeadline");
      emitPaperChange(kind, change, blockId);
    });
  // No block of this paper has that id, so the change must be ignored.
  await act(async () => emitPaperChange("REPLACE", { id: 9, title: "昨日新闻" }, "another paper's"));
  // The id is the string "12" here but the number 12 in the news. Both must count as the same
  // block.
  await save("REPLACE", bonds, "12");
  // The two items trade places: "债市回暖" becomes the headline, and "央行操作" takes its position in
  // block 14.
  expect([titlesIn("财经头条"), titlesIn("宏观要闻")]).toEqual([["债市回暖"], ["央行操作", "利率下调"]]);
  await act(async () => arrive({ success: false, code: 1, msg: "服务繁忙" }));
  expect(titlesIn("财经头条")).toEqual(["债市回暖"]);

  await save("COMMENT", { comment: "可以关注" }, 12);
  dom.getByText("可以关注");
  const saved = { ...headline, userItem: [bonds], userComment: [{ comment: "谨慎" }] };
  // The server's comment differs from the one shown in the meantime, which proves that the
  // reloaded paper wins.
  await act(async () => arrive({ success: true, param: { headline: saved } }));
  dom.getByText("谨慎");
});

it("opens the headline's forms only with up-to-date data", async () => {
  const push = vi.spyOn(MorningPaper.prototype, "pushModal").mockReturnValue();
  await open();
  read.mockResolvedValue({ success: false, code: 1, msg: "服务繁忙" });
  // A reload in the background fails without a message. Only the tap below, which needs current
  // data, reports the error and opens no form.
  await act(async () => invalidate("getHeadline"));
  expect(dom.queryByText("服务繁忙")).toBeNull();
  await press("换一换");
  dom.getByText("服务繁忙");
  expect(push).not.toHaveBeenCalled();
  read.mockResolvedValue({ success: true, param: { headline: { ...headline, userItem: [bonds] } } });
  await press("换一换");
  const [, { data }] = push.mock.lastCall as unknown as [string, { data: HeadlineBlock[] }];
  expect(data.find(({ type }) => type === "FINANCE")?.items).toMatchObject([{ title: "债市回暖" }]);
});

it("offers all news as the new headline, even those that are hidden until the quotes have loaded", async () => {
  const quotes: HeadlineBlock = { id: 13, type: "STOCK", title: "市场行情" };
  list.mockResolvedValue({ success: true, param: [news[0]!, quotes, news[1]!] });
  // The quotes never arrive, so the page holds back the news below them. The form must still get
  // block 14.
  vi.mocked(api.getStock).mockReturnValue(new Promise(() => {}));
  const push = vi.spyOn(MorningPaper.prototype, "pushModal").mockReturnValue();
  await open();
  expect(dom.queryByText("宏观要闻")).toBeNull();
  await press(dom.getByRole("button", { name: "换一换" }));
  expect(push.mock.lastCall).toMatchObject([
    screenName.LEADS_HEADLINE_REPLACE,
    { data: expect.arrayContaining([expect.objectContaining({ id: 14 })]) },
  ]);
});

it("offers a retry if the news can't be loaded, and shows no paper that was withdrawn", async () => {
  // Only the first attempt fails, so the retry loads the default news.
  list.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  dom.getByText("获取早报数据失败");
  await press(dom.getByText("点击重试"));
  expect(titlesIn("财经头条")).toEqual(["央行操作"]);

  // Unmounts the first paper. Otherwise, its headings would still be found below.
  cleanup();
  read.mockResolvedValue({ success: true, param: { headline: { ...headline, status: "ARCHIVED" } } });
  await open();
  dom.getByText("内容已失效！");
  expect(dom.queryByRole("heading", { level: 3 })).toBeNull();
});
