/*
 * Renders the screen with API answers from `beforeEach`: four banners, one category and the same
 * entry for each tab. The tests replace single answers to cover failed requests, an empty tab and
 * leaving the screen in the middle of a share. `push` collects the screens that would be opened.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName, ShareUtil } from "@/common";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import type { FeedItem } from "@/net/records/FeedItem";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { TodaysMoments } from "./TodaysMoments";

/**
 * `id` and `mediaId` differ on purpose: opening the entry must pass on 19, not 1.
 */
const paper: FeedItem = { id: 1, media: "HEADLINE", mediaId: 19, title: "早报", comment: "早安" };
/**
 * Only the first banner can be seen and opened. The second isn't of the form "HREF", the third has
 * no web address, and the fourth is valid but exceeds the limit of three.
 */
const banners = [
  { picture: "/1.svg", promotionForm: "HREF", href: "https://h5/1" },
  { picture: "/2.svg", promotionForm: "PICTURE", href: "https://h5/2" },
  { picture: "/3.svg", promotionForm: "HREF", href: "javascript:alert(1)" },
  { picture: "/4.svg", promotionForm: "HREF", href: "https://h5/4" },
];

const list = vi.fn<typeof api.getV2ContentList>();
const push = vi.fn<() => void>();
const show = () => renderAsync(<TodaysMoments />);
const tabs = () => dom.getAllByRole("tab").map(({ textContent }) => textContent);

beforeEach(async () => {
  await signIn();
  vi.spyOn(api, "getFeedBannerList").mockResolvedValue({ success: true, param: { content: banners } });
  vi.spyOn(api, "getV2ContentCategoryList").mockResolvedValue({ success: true, param: [{ id: 3, name: " 节日 " }] });
  vi.spyOn(api, "getV2ContentList").mockImplementation(list.mockReset().mockResolvedValue({ success: true, param: { content: [paper] } }));
  vi.spyOn(TodaysMoments.prototype, "pushModal").mockImplementation(push.mockReset());
  spaceOutTaps();
});

it("has a single tab if there are no categories, and loads the categories again together with the entries", async () => {
  // Both requests fail once and then fall back to the answers from `beforeEach`, so a retry
  // succeeds.
  vi.mocked(api.getV2ContentCategoryList).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  list.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await show();
  expect(tabs()).toEqual(["全部"]);
  // The button belongs to the list of entries, yet the missing tab appears too: the retry also
  // repeats the failed request for the categories.
  await press(/点击重试/);
  expect(tabs()).toEqual(["全部", "节日"]);
  // The tab next to the open one is rendered ahead and contains the same entry, so the first match
  // is taken.
  fireEvent.click(dom.getAllByRole("button", { name: "早报" })[0]!);
  expect(push).toHaveBeenCalledWith(screenName.LEADS_HEADLINE, expect.objectContaining({ id: 19 }));
});

it("doesn't share anything after the adviser has left the screen", async () => {
  const share = vi.spyOn(ShareUtil, "share").mockReturnValue();
  // Puts another screen in front while the request is still running, as if the adviser had left
  // before the answer came.
  const begin = vi.spyOn(api, "getParentId").mockImplementation(async () => {
    vi.spyOn(navigation, "frontScreen").mockReturnValue({ id: 2 } as ReturnType<typeof navigation.frontScreen>);
    return { success: true, param: "s1" };
  });
  await show();
  fireEvent.click(dom.getAllByRole("button", { name: "一键获客" })[0]!);
  fireEvent.click(await dom.findByRole("button", { name: "微信好友" }));
  await vi.waitFor(() => expect(begin).toHaveBeenCalled());
  // Lets the steps after the answer run. Without this, the check could pass merely because it came
  // too early.
  await act(async () => {});
  expect(share).not.toHaveBeenCalled();
});

it("shows three banners above the entries, and opens only those with a valid link", async () => {
  // Only the tab without a `categoryId` gets an entry. The other is empty and shows no banners, so
  // three buttons are expected rather than six.
  list.mockImplementation(async ({ categoryId } = {}) => ({ success: true, param: { content: categoryId ? [] : [paper] } }));
  await show();
  expect(tabs()).toEqual(["全部", "节日"]);
  dom.getByText("暂无数据");
  const shown = dom.getAllByRole("button", { name: "推荐内容" });
  expect(shown).toHaveLength(3);
  for (const banner of shown) fireEvent.click(banner);
  expect(push.mock.calls).toEqual([[screenName.H5SCREEN, { source: { uri: "https://h5/1" } }]]);
});
