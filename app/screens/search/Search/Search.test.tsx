import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { invalidate } from "@/net/liveData";
import type { SearchSection } from "@/net/records/SearchSection";
import { renderAsync, mockCall, press, signIn } from "@tests/support/screens";
import { SearchList } from "../SearchList/SearchList";
import { Search, type SearchParams } from "./Search";

type Reply = Awaited<ReturnType<typeof api.searchAll>>;

/** The questions that went out, each with the way to answer it. */
let asked: { queryString?: string; answer: (reply: Reply) => Promise<void> }[];

const customers = (name: string, more: Partial<SearchSection> = {}): Reply => ({
  success: true,
  data: [{ name: "客户", type: 5, data: [{ id: 1001, name, mobile: "13912345678" }], hasMore: false, totalCount: 1, ...more }],
});
const busy: Reply = { success: false, code: 1, msg: "服务繁忙" };

/** The keyword is a piece of its own, so that names are looked for in the text as a whole. */
const shown = () => document.body.textContent;
const field = () => dom.getByLabelText("请输入搜索内容");
const type = (text: string) => act(async () => void fireEvent.change(field(), { target: { value: text } }));
async function search(text: string) {
  await type(text);
  await act(async () => void fireEvent.keyDown(field(), { key: "Enter" }));
}
const open = (params: SearchParams = {}) => renderAsync(<Search {...params} />);

beforeEach(async () => {
  asked = [];
  await signIn({ id: 7 });
  mockCall(
    "searchAll",
    (query) =>
      new Promise((resolve) => {
        asked.push({ queryString: query?.queryString, answer: (reply) => act(async () => resolve(reply)) });
      }),
  );
});

it("waits for a keyword in its field, unless it opens with what was found", async () => {
  const { unmount } = await open();
  expect(document.activeElement).toBe(field());
  unmount();
  await open({ onSubmit: true, singleSearch: true, queryString: "王" });
  expect(document.activeElement).toBe(document.body);
});

it("shows what the newest search has found, and an emptied one stays empty", async () => {
  await open();
  await search("王");
  await search("陈");
  await asked[1]!.answer(customers("陈静"));
  await asked[0]!.answer(customers("王建国"));
  expect(shown()).toContain("陈静");
  expect(shown()).not.toContain("王建国");

  await search("李");
  expect(shown()).toContain("陈静");
  await type("");
  await asked[2]!.answer(customers("李明"));
  expect(shown()).toBe("取消暂无数据");
  await act(async () => void fireEvent.keyDown(field(), { key: "Enter" }));
  expect(asked).toHaveLength(3);
});

it("says why nothing shows and asks again, and keeps what shows when a later search fails", async () => {
  await open();
  await search("王");
  await asked[0]!.answer(busy);
  await press(dom.getByText("点击重试"));
  await asked[1]!.answer(customers("王建国"));
  await search("陈");
  await asked[2]!.answer(busy);
  expect(asked.map(({ queryString }) => queryString)).toEqual(["王", "王", "陈"]);
  expect(shown()).toContain("王建国");
});

it("names a customer who was found as the adviser does now", async () => {
  await open();
  await search("王");
  await asked[0]!.answer(customers("王建国"));
  await act(async () => invalidate("searchAll"));
  expect(shown()).toContain("王建国");
  await asked[1]!.answer(customers("王建军"));
  expect(shown()).toContain("王建军");
});

it("opens all of one kind with the text that stands in the field now", async () => {
  const push = vi.spyOn(Search.prototype, "pushModal").mockReturnValue();
  await open();
  await search("王");
  await asked[0]!.answer(customers("王建国", { hasMore: true, totalCount: 12 }));
  await type("王建");
  fireEvent.click(dom.getByRole("button", { name: "查看全部 12 条结果" }));
  expect(push).toHaveBeenCalledExactlyOnceWith(screenName.SEARCH_LIST, {
    type: 5,
    singleSearch: true,
    showBackItem: true,
    queryString: "王建",
    onSubmit: true,
  });
});

it("shows the name of an unknown kind of results, but offers no list of them", async () => {
  await open();
  await search("王");
  await asked[0]!.answer(customers("王建国", { name: "问答", type: 9 as never, hasMore: true }));
  expect(shown()).toMatch(/取消问答$/);
});

it("lists one kind at once, and is blank while the field is empty", async () => {
  const ask = vi.spyOn(api, "searchSingle").mockResolvedValue({
    success: true,
    data: [{ firstProperty: 3, productId: 4, productName: "康佑一生", categoryName: "保险服务", maxRate: 20, showRate: true }],
  });
  await renderAsync(<SearchList type={1} singleSearch onSubmit queryString="康" />);
  expect(shown()).toContain("康佑一生保险服务");
  expect(ask.mock.calls).toMatchObject([[{ queryString: "康", type: 1, pageNo: 1 }]]);
  expect(asked).toHaveLength(0);
  await type("");
  expect(shown()).not.toMatch(/康佑|暂无数据/);
  await search("佑");
  expect(ask).toHaveBeenLastCalledWith(expect.objectContaining({ queryString: "佑" }));
});
