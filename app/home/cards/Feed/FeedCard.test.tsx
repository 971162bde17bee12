/*
 * Runs the feed card against mocked requests for entries and categories, and checks its tabs, the
 * screens it opens, its tracking events and its behaviour after failures. Every page of a tab
 * sends its own list request through the same mock, so the order of the replies decides which tab
 * gets what. The mocks are reset before each test to an empty list and a single category.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { retryAll } from "@/common/retryAll";
import { GrowingIO } from "@/native/GrowingIO";
import type { FeedItem } from "@/net/records/FeedItem";
import { context, renderCard } from "../../engine/renderCard";
import { FeedCard } from "./FeedCard";

const entry = (id: number, others: Partial<FeedItem> = {}): FeedItem => ({ id, media: "PICTURE", comment: `第${id}条`, ...others });
/**
 * Allows null among the entries, because the card has to cope with such gaps.
 */
const page = (content: (FeedItem | null)[]) => ({ success: true, param: { content: content as FeedItem[] } });

const list = vi.fn<typeof api.getV2ContentList>();
const categories = vi.fn<typeof api.getV2ContentCategoryList>();
const track = vi.fn<typeof GrowingIO.track>();

beforeEach(() => {
  vi.spyOn(api, "getV2ContentList").mockImplementation(list.mockReset().mockResolvedValue(page([])));
  vi.spyOn(api, "getV2ContentCategoryList").mockImplementation(
    categories.mockReset().mockResolvedValue({ success: true, param: [{ id: 3, name: "节日" }] }),
  );
  vi.spyOn(GrowingIO, "track").mockImplementation(track.mockReset());
});

const tabs = () => dom.getAllByRole("tab").map(({ textContent }) => textContent);
/**
 * Lets pending promises finish, and React apply their results, before the next check.
 */
const settled = () => act(async () => {});

it("has a tab for all entries and one for each category, and loads further entries on request", async () => {
  const all = Array.from({ length: 20 }, (_, index) => entry(index + 1));
  // Entry 31 belongs to the category. The tab for all gets 20 entries, which is a full page, and
  // then entry 21 with a gap after it.
  list.mockImplementation(async ({ categoryId, page: number } = {}) =>
    page(categoryId ? [entry(31)] : number === 0 ? all : [entry(21), null]),
  );
  renderCard(FeedCard, { _name: "Feed" });
  await dom.findByText("第31条");
  expect(tabs()).toEqual(["全部", "节日"]);
  // Both tabs load at once, although the second hasn't been selected yet.
  expect(list.mock.calls.map(([query]) => query)).toEqual([
    { pageNo: 0, page: 0, pageSize: 20 },
    { categoryId: 3, pageNo: 0, page: 0, pageSize: 20 },
  ]);
  fireEvent.click(dom.getByText("点击加载更多"));
  await dom.findByText("第21条");

  fireEvent.click(dom.getByRole("tab", { name: "节日" }));
  expect(track).toHaveBeenLastCalledWith("feed_type", { content_type: "节日" });
});

it("opens the content of an entry", async () => {
  // Only the type of the course decides the screen: 71 is a topic and 72 a video.
  vi.spyOn(api, "investorEducationDetailFromCenter").mockImplementation(async ({ courseId }) => ({
    success: true,
    data: { id: courseId, title: `课程${courseId}`, type: courseId === 71 ? "TOPIC" : "VIDEO" },
  }));
  // A category tab would get the same list reply and hold the same entries again, but findByRole
  // accepts just one match.
  categories.mockResolvedValue({ success: false });
  const paper = entry(1, { media: "HEADLINE", mediaId: 19, title: "早报" });
  list.mockResolvedValue(page([paper, entry(2, { media: "TEACH", mediaId: 71 }), entry(3, { media: "TEACH", mediaId: 72 })]));
  const { opened } = renderCard(FeedCard, { _name: "Feed" });
  // The course titles come from the detail request, so each button is awaited. The last one
  // belongs to the link above the list and opens the helper.
  for (const name of ["早报", "课程71", "课程72", /自主编辑/]) fireEvent.click(await dom.findByRole("button", { name }));
  const course = (id: number) => expect.objectContaining({ id, title: `课程${id}` });
  expect(opened()).toEqual([
    [screenName.LEADS_HEADLINE, { context, id: 19 }],
    [screenName.EDUCATION_TOPIC_DETAIL, { course: course(71), center: true }],
    [screenName.EDUCATION_MEDIA_DETAIL, { course: course(72), center: true }],
    [screenName.LEADS_HELPER_TRANSMIT, undefined],
  ]);
  // Entries of all kinds report the same event; only the way to the helper has another.
  expect(track.mock.calls.map(([name]) => name)).toEqual(["feed_content", "feed_content", "feed_content", "feed_shared"]);
});

it("keeps its entries after a failed refresh, and loads missing ones as soon as possible", async () => {
  // Fails only the first request, which is that of the tab for all. The category's page gets the
  // empty default list, so 第1条 appears just once later.
  list.mockResolvedValueOnce({ success: false, msg: "网络连接失败" });
  const { refresh, messages } = renderCard(FeedCard, { _name: "Feed" });
  await dom.findByText("点击重试");
  list.mockResolvedValue(page([entry(1)]));
  await act(async () => retryAll());
  await dom.findByText("第1条");
  expect(dom.queryByText("点击重试")).toBeNull();

  list.mockResolvedValue({ success: false, msg: "服务繁忙" });
  categories.mockResolvedValue({ success: false });
  await refresh();
  // The card's refresh waits for the categories but not for the lists, so their failed replies may
  // still be on the way.
  await settled();
  dom.getByText("第1条");
  expect(tabs()).toEqual(["全部", "节日"]);
  expect(messages()).toEqual([]);
});
