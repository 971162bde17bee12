/*
 * Checks the article list screen from the first request to the screen that a tap opens. The setup
 * signs in with a known token and stubs the news list with one article, while each test that shows
 * news sets the reply for the categories itself before it calls `open`. Taps are followed through
 * to `push`, whose recorded props show what the article's screen receives. The mocks are shared by
 * the tests and reset before each one.
 */
import { cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/common";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { renderAsync, fakeNavigator, press, signIn } from "@tests/support/screens";
import { ArticleList, type ArticleListParams } from "./ArticleList";

const readCategories = vi.fn<typeof api.getInformationCategory>();
const list = vi.fn<typeof api.getContentList>();
const push = vi.fn<(screen: ScreenToOpen) => void>();

beforeEach(async () => {
  await signIn({ token: "t1" });
  push.mockReset();
  vi.spyOn(api, "getInformationCategory").mockImplementation(readCategories.mockReset());
  // The author has exactly 12 characters, the smallest length that is shortened, so this name
  // tests the boundary.
  const news = {
    id: 7,
    title: "先懂保障",
    author: "天维财富研究院资产配置组",
    releaseTime: "2020-03-08 07:30:00",
    subscribeCategory: "保险",
  };
  vi.spyOn(api, "getContentList").mockImplementation(list.mockReset().mockResolvedValue({ success: true, data: [news] }));
});

const open = (params: ArticleListParams = {}) => renderAsync(<ArticleList navigator={fakeNavigator({ push })} {...params} />);

it("lists a single category without tabs, and shortens long names of authors", async () => {
  readCategories.mockResolvedValue({ success: true, data: [{ id: 1, name: "市场观察" }] });
  await open();
  const row = await dom.findByRole("button", { name: /先懂保障/ });
  // The time of day is dropped from the row, and all 12 characters of the author stay in front of
  // the dots.
  expect(row.textContent).toBe("先懂保障2020-03-08天维财富研究院资产配置组...");
  expect(dom.queryByRole("tab")).toBeNull();
  fireEvent.click(row);
  await vi.waitFor(() => expect(push).toHaveBeenCalledOnce());
  expect(push.mock.lastCall![0].props).toMatchObject({ param: { value: 7, subscribeCategory: "保险" }, type: 0, token: "t1" });
});

it("selects the requested category if it exists, and offers a retry after a failure", async () => {
  // The ids equal the positions, 0 and 1, so index 1 selects "保险课堂".
  const data = ["市场观察", "保险课堂"].map((name, id) => ({ id, name }));
  readCategories.mockResolvedValueOnce({ success: false, msg: "服务繁忙" }).mockResolvedValue({ success: true, data });
  const chosen = () => dom.getByRole("tab", { selected: true }).textContent;
  await open({ currentIndex: { index: 1 } });
  await press(dom.getByText("点击重试"));
  expect(chosen()).toBe("保险课堂");
  cleanup();
  // Index "9" matches neither of the two categories, so the first tab is selected instead of none.
  await open({ currentIndex: { index: "9" } });
  expect(chosen()).toBe("市场观察");
});

it("opens articles for winning insurance customers as insurance articles", async () => {
  // The row has no `subscribeCategory`; the "保险" expected below is supplied by the screen.
  const row = { id: 8, title: "给孩子买保险", attribute: {} };
  const read = vi.spyOn(api, "getArticle").mockResolvedValue({ success: true, param: { content: [row] } });
  await open({ isInsuranceEntry: true });
  fireEvent.click(await dom.findByRole("button", { name: /给孩子买保险/ }));
  await vi.waitFor(() => expect(push).toHaveBeenCalledOnce());
  expect(push.mock.lastCall![0].props).toMatchObject({ param: { value: 8, subscribeCategory: "保险" }, type: 2 });
  expect(read).toHaveBeenCalledWith(expect.objectContaining({ category: "INSURANCE_CUSTOMER_ACQUISITION", page: 0 }));
  expect(readCategories).not.toHaveBeenCalled();
});
