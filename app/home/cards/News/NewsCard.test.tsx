/*
 * Tests the news card together with its tabs and lists, with both API calls mocked. Before each
 * test the categories and the number of articles in each are set again, and single tests then
 * replace replies to play failures and delays. The tests look at the tabs, the selected one, the
 * screens opened and the events tracked.
 */
import { act, fireEvent, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { retryAll } from "@/common/retryAll";
import { GrowingIO } from "@/native/GrowingIO";
import type { ArticleCategory, ArticleSummary } from "@/net/records/Article";
import { context, renderCard } from "../../engine/renderCard";
import { NewsCard } from "./NewsCard";

/**
 * The invisible second category makes ids and tab indexes differ: id 3 is on the tab with index 1.
 */
const categories: ArticleCategory[] = [
  { id: 1, name: "市场观察", visible: true },
  { id: 2, name: "内部参考", visible: false },
  { id: 3, name: "家族财富", visible: true },
  { id: 4, name: "海外视野", visible: true },
];
/**
 * The ids start at 0, so "第2篇" is the third article and has the id 2.
 */
const articles = (count: number): ArticleSummary[] => Array.from({ length: count }, (_, id) => ({ id, title: `第${id}篇` }));
const listCategories = vi.fn<typeof api.listArticleCategory>();
const listArticles = vi.fn<typeof api.getContentList>();

beforeEach(() => {
  // mockResolvedValue returns the mock itself, which becomes the implementation of the spy. A test
  // can therefore change the reply later through listCategories.
  vi.spyOn(api, "listArticleCategory").mockImplementation(listCategories.mockResolvedValue({ success: true, data: categories }));
  // The numbers of articles by category id: 4 is less than a page, 5 is exactly a page, and 0 is
  // an empty list.
  const counts: Record<string, number> = { 1: 4, 3: 5, 4: 0 };
  listArticles.mockReset().mockImplementation(async (sent) => ({ success: true, data: articles(counts[sent!.categoryId!]!) }));
  vi.spyOn(api, "getContentList").mockImplementation(listArticles);
});

const draw = () => renderCard(NewsCard, { _name: "News" });
const openTab = (name: string) => fireEvent.click(dom.getByRole("tab", { name }));
const selected = () => dom.getByRole("tab", { selected: true }).textContent;

it("has a tab for each visible category, with its newest articles", async () => {
  const { opened } = draw();
  expect((await dom.findAllByRole("tab")).map(({ textContent }) => textContent)).toEqual(["市场观察", "家族财富", "海外视野"]);
  expect(listArticles.mock.calls.map(([sent]) => sent)).toEqual([1, 3, 4].map((categoryId) => ({ categoryId, pageNo: 1, pageSize: 5 })));
  // The pages of unselected tabs count as hidden, and without this option the query would skip
  // them.
  const [few, five, none] = dom.getAllByRole("tabpanel", { hidden: true }) as [HTMLElement, HTMLElement, HTMLElement];
  expect([few, five, none].map((page) => within(page).queryByText("查看更多") !== null)).toEqual([false, true, false]);
  within(none).getByText("暂无数据");

  fireEvent.click(within(few).getByText("第2篇"));
  const param = { value: 2, subscribeCategory: undefined };
  expect(opened()).toEqual([[screenName.DISCOVERY_CONTENT_DETAIL, { param, ...context, type: 0 }]]);
});

it("opens the full list at the current tab, and returns to the first tab after a refresh", async () => {
  const track = vi.spyOn(GrowingIO, "track");
  const { opened, refresh } = draw();
  await dom.findAllByRole("tab");
  // The first tab is already selected, so this press must not be tracked. Only the second press
  // gives an event.
  openTab("市场观察");
  openTab("家族财富");
  expect(track.mock.calls).toEqual([["news_type", { content_type: "家族财富" }]]);
  fireEvent.click(dom.getByText("查看更多"));
  await vi.waitFor(() => expect(opened()).toHaveLength(1));
  expect(opened()[0]).toMatchObject([screenName.DISCOVERY_CONTENT_LIST, { ...context, currentIndex: { index: 1 } }]);

  // Only the next reply fails. The selected tab stays, and the refresh after it succeeds again and
  // goes back to the first tab.
  listCategories.mockResolvedValueOnce({ success: false });
  await refresh();
  expect(selected()).toBe("家族财富");
  await refresh();
  expect(selected()).toBe("市场观察");
  expect(track).toHaveBeenCalledTimes(2);
});

it("loads missing articles as soon as possible, and stays on the selected tab", async () => {
  // Keeps the implementation from beforeEach, because mockResolvedValue in the next line replaces
  // it.
  const answer = listArticles.getMockImplementation()!;
  listArticles.mockResolvedValue({ success: false });
  draw();
  await dom.findAllByRole("tab");
  openTab("家族财富");
  expect(dom.queryByText("第2篇")).toBeNull();
  listArticles.mockImplementation(answer);
  await act(async () => retryAll());
  // Every list is loaded again, not just the selected one: categories 1 and 3 both have a "第2篇",
  // and category 4 is empty.
  expect(dom.getAllByText("第2篇")).toHaveLength(2);
  expect(selected()).toBe("家族财富");
});

it("has no tab for a single category, and shortens long names of authors", async () => {
  // Of these two categories one is invisible, so a single one remains and the tab bar is left out.
  listCategories.mockResolvedValue({ success: true, data: categories.slice(0, 2) });
  // The lengths lie just below, at and above the limit of 12. The name with 11 characters stays as
  // it is, the one with 12 keeps them all and still gets the dots, and the one with 15 loses
  // three.
  const data = [11, 12, 15].map((length, id) => ({ id, title: "", author: "作".repeat(length) }));
  listArticles.mockResolvedValue({ success: true, data });
  draw();
  const rows = await dom.findAllByRole("button");
  expect(dom.queryByRole("tab")).toBeNull();
  expect(rows.map(({ textContent }) => textContent)).toEqual([`-${"作".repeat(11)}`, `-${"作".repeat(12)}...`, `-${"作".repeat(12)}...`]);
});

it("keeps a tab that was selected during a refresh", async () => {
  const { refresh } = draw();
  await dom.findAllByRole("tab");
  // Holds back the reply with the categories until the test calls arrive, so that a tab can be
  // pressed while the refresh is still running.
  let arrive = () => {};
  listCategories.mockReturnValueOnce(new Promise((done) => (arrive = () => done({ success: true, data: categories }))));
  const refreshed = refresh();
  // The refresh began with no chosen tab. This press sets the id 3, so the refresh finds a
  // different choice at its end and leaves it alone.
  fireEvent.click(dom.getByRole("tab", { name: "家族财富" }));
  await act(async () => arrive());
  await refreshed;
  expect(dom.getByRole("tab", { selected: true }).textContent).toBe("家族财富");
});
