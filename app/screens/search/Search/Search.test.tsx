/*
 * Tests the search across all kinds of results and the list of one kind, mostly through the text
 * of the page. Calls of `searchAll` stay open until a test answers them through `requests`, so
 * replies can arrive late or in the wrong order. The list of one kind uses `searchSingle`, which
 * is mocked to answer at once.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { invalidate } from "@/net/liveData";
import type { SearchSection } from "@/net/records/SearchSection";
import { renderAsync, mockCall, press, signIn } from "@tests/support/screens";
import { SearchList } from "../SearchList/SearchList";
import { Search, type SearchParams } from "./Search";

type Reply = Awaited<ReturnType<typeof api.searchAll>>;

/** The requests so far, each with a function that sends the reply. */
let requests: { queryString?: string; sendReply: (reply: Reply) => Promise<void> }[];

/**
 * Builds a successful reply with one section of one customer. `more` is spread last and can
 * replace any field of the section, such as `hasMore` or `type`.
 */
const customers = (name: string, more: Partial<SearchSection> = {}): Reply => ({
  success: true,
  data: [{ name: "客户", type: 5, data: [{ id: 1001, name, mobile: "13912345678" }], hasMore: false, totalCount: 1, ...more }],
});
const busy: Reply = { success: false, code: 1, msg: "服务繁忙" };

/** Returns the text of the whole page. Tests look for names in it, because the keyword within a name is an element of its own. */
const shown = () => document.body.textContent;
const field = () => dom.getByLabelText("请输入搜索内容");
const type = (text: string) => act(async () => void fireEvent.change(field(), { target: { value: text } }));
/**
 * Typing alone sends no request in these tests; the Enter key does. The two steps have their own
 * `act`, so the new text is rendered before the key is pressed.
 */
async function search(text: string) {
  await type(text);
  await act(async () => void fireEvent.keyDown(field(), { key: "Enter" }));
}
const open = (params: SearchParams = {}) => renderAsync(<Search {...params} />);

beforeEach(async () => {
  requests = [];
  await signIn({ id: 7 });
  mockCall(
    "searchAll",
    (query) =>
      new Promise((resolve) => {
        // Resolving within `act` lets React render the reply before the test goes on to its
        // assertions.
        requests.push({ queryString: query?.queryString, sendReply: (reply) => act(async () => resolve(reply)) });
      }),
  );
});

it("focuses the field, unless it opens with results", async () => {
  const { unmount } = await open();
  expect(document.activeElement).toBe(field());
  unmount();
  await open({ onSubmit: true, singleSearch: true, queryString: "王" });
  // When nothing has the focus, `activeElement` is the body.
  expect(document.activeElement).toBe(document.body);
});

it("shows the results of the latest search, and stays empty after the field was cleared", async () => {
  await open();
  await search("王");
  await search("陈");
  // The second request is answered before the first. The late reply for "王" must not replace the
  // results for "陈".
  await requests[1]!.sendReply(customers("陈静"));
  await requests[0]!.sendReply(customers("王建国"));
  expect(shown()).toContain("陈静");
  expect(shown()).not.toContain("王建国");

  await search("李");
  // The previous results stay while the next search is running.
  expect(shown()).toContain("陈静");
  await type("");
  // This reply belongs to a search that was still open when the field was cleared, so it must be
  // ignored.
  await requests[2]!.sendReply(customers("李明"));
  expect(shown()).toBe("取消暂无数据");
  await act(async () => void fireEvent.keyDown(field(), { key: "Enter" }));
  // Enter in an empty field sends nothing, so the count stays at the three searches above.
  expect(requests).toHaveLength(3);
});

it("shows why a search failed and repeats it, and keeps only results of the same keyword", async () => {
  await open();
  await search("王");
  await requests[0]!.sendReply(busy);
  // The retry is request 1 and repeats "王" without any typing.
  await press(dom.getByText("点击重试"));
  await requests[1]!.sendReply(customers("王建国"));
  await search("王");
  await requests[2]!.sendReply(busy);
  // Request 2 failed for the same keyword, so the results of request 1 remain. Request 3 fails for
  // "陈", and then only the message is left.
  expect(shown()).toContain("王建国");
  await search("陈");
  await requests[3]!.sendReply(busy);
  expect(requests.map(({ queryString }) => queryString)).toEqual(["王", "王", "王", "陈"]);
  expect(shown()).toBe("取消服务繁忙点击重试");
});

it("removes the list of one kind if the search for another keyword fails", async () => {
  const searchSingle = vi.spyOn(api, "searchSingle").mockResolvedValue({ success: true, data: [{ id: 1001, name: "王建国" }] });
  await open({ type: 5, singleSearch: true });
  await search("王");
  expect(shown()).toContain("王建国");
  searchSingle.mockResolvedValue({ success: false, msg: "服务繁忙" });
  await search("陈");
  expect(shown()).not.toContain("王建国");
});

it("updates the name of a customer in the results", async () => {
  await open();
  await search("王");
  await requests[0]!.sendReply(customers("王建国"));
  // Invalidating sends request 1 for the same keyword. The old name must stay visible until its
  // reply arrives.
  await act(async () => invalidate("searchAll"));
  expect(shown()).toContain("王建国");
  await requests[1]!.sendReply(customers("王建军"));
  expect(shown()).toContain("王建军");
});

it("opens all results of one kind for the text that is in the field now", async () => {
  // Mocked so that the test sees the parameters without opening the next screen.
  const push = vi.spyOn(Search.prototype, "pushModal").mockReturnValue();
  await open();
  await search("王");
  await requests[0]!.sendReply(customers("王建国", { hasMore: true, totalCount: 12 }));
  // The text changes without a new search: the results still belong to "王", but the list must open
  // with "王建".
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

it("shows only the name of an unknown kind of results", async () => {
  await open();
  await search("王");
  await requests[0]!.sendReply(customers("王建国", { name: "问答", type: 9 as never, hasMore: true }));
  // The `$` proves that neither the customer nor a link to all results follows the name, although
  // `hasMore` is true.
  expect(shown()).toMatch(/取消问答$/);
});

it("lists the results of one kind at once, and is blank while the field is empty", async () => {
  const searchSingle = vi.spyOn(api, "searchSingle").mockResolvedValue({
    success: true,
    data: [{ firstProperty: 3, productId: 4, productName: "康佑一生", categoryName: "保险服务", maxRate: 20, showRate: true }],
  });
  await renderAsync(<SearchList type={1} singleSearch onSubmit queryString="康" />);
  expect(shown()).toContain("康佑一生保险服务");
  expect(searchSingle.mock.calls).toMatchObject([[{ queryString: "康", type: 1, pageNo: 1 }]]);
  // `searchAll` must not be called for a single kind.
  expect(requests).toHaveLength(0);
  await type("");
  // Unlike `Search`, which shows "暂无数据" after clearing, this list shows neither results nor that
  // text.
  expect(shown()).not.toMatch(/康佑|暂无数据/);
  await search("佑");
  expect(searchSingle).toHaveBeenLastCalledWith(expect.objectContaining({ queryString: "佑" }));
});
