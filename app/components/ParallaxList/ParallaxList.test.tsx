/*
 * Checks how the list loads, appends, reloads and removes rows. Most tests use a fake server that
 * holds each reply until the test sends it, so replies can arrive late, out of order or as
 * failures. The others use functions that answer by themselves from an array the test can change
 * between requests. No test sets a page size, so 20 rows make a full page and fewer make the last
 * one.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { renderAsync } from "@tests/support/screens";
import { ParallaxList, type ParallaxListHandle } from "./ParallaxList";

interface Query {
  page: number;
  pageNo: number;
  pageSize: number;
  kind?: string;
}

/** A server whose replies the test sends, with any number of rows. */
function server() {
  const queries: Query[] = [];
  // Grows together with `queries`, so an index means the same request in both, counted from 0 in
  // the order of sending.
  const waiting: ((reply: object) => void)[] = [];
  const api = (query: Query) => {
    queries.push(query);
    return new Promise<{ success?: boolean; data?: string[] }>((resolve) => waiting.push(resolve));
  };
  const answer = (index: number, count: number) => {
    const { page, kind = "" } = queries[index]!;
    // Each text names its kind, page and row, so a test can tell which request a row came from:
    // the last of 19 rows on page 2 of kind "a" is "a2-18".
    return act(async () => waiting[index]!({ success: true, data: Array.from({ length: count }, (_, row) => `${kind}${page}-${row}`) }));
  };
  const refuse = (index: number) => act(async () => waiting[index]!({ success: false }));
  return { queries, api, answer, refuse };
}

const drawRow = (row: string) => <li>{row}</li>;
const rows = () => dom.queryAllByRole("listitem").map(({ textContent }) => textContent);
const more = () => dom.queryByRole("button", { name: "点击加载更多" });

it("appends pages until one isn't full, retries a failed page, and refreshes from the first", async () => {
  const { queries, api, answer, refuse } = server();
  const list = createRef<ParallaxListHandle<string>>();
  // The `page: 7` among the parameters must not reach the server: the list sets its own page
  // number after spreading `param`.
  render(<ParallaxList ref={list} api={api} pageNo={1} param={{ kind: "a", page: 7 }} renderItem={drawRow} />);
  expect(queries).toEqual([{ kind: "a", pageNo: 1, page: 1, pageSize: 20 }]);
  await answer(0, 20);

  fireEvent.click(more()!);
  await refuse(1);
  expect(rows()).toHaveLength(20);
  // The failed page doesn't count as loaded, so this asks for page 2 again, not for page 3.
  act(() => list.current!.handleLoadMore());
  // With 19 rows the page isn't full, so the button for more must disappear.
  await answer(2, 19);
  expect(queries.map(({ pageNo }) => pageNo)).toEqual([1, 2, 2]);
  expect(rows()).toHaveLength(39);
  expect(rows().at(-1)).toBe("a2-18");
  expect(more()).toBeNull();

  act(() => list.current!.refresh());
  await answer(3, 3);
  expect(queries[3]?.pageNo).toBe(1);
  expect(rows()).toEqual(["a1-0", "a1-1", "a1-2"]);
});

it("shows the rows of the latest parameters, even if an older reply arrives last", async () => {
  const { api, answer } = server();
  const list = createRef<ParallaxListHandle<string>>();
  const drawKind = (kind: string) => <ParallaxList ref={list} api={api} pageNo={1} param={{ kind }} renderItem={drawRow} />;
  const { rerender } = render(drawKind("旧"));
  // `refresh` comes before the new parameters, as when an owner changes both in one handler. The
  // request must wait for the render, or it would still ask for the old kind.
  act(() => {
    list.current!.refresh();
    rerender(drawKind("新"));
  });
  await answer(1, 1);
  // The reply to the first request comes last and must not replace the newer row.
  await answer(0, 2);
  expect(rows()).toEqual(["新1-0"]);
});

it("reloads all loaded pages and keeps the old rows until all have arrived", async () => {
  const { queries, api, answer, refuse } = server();
  const list = createRef<ParallaxListHandle<string>>();
  render(<ParallaxList ref={list} api={api} pageNo={1} renderItem={drawRow} />);
  await answer(0, 20);
  fireEvent.click(more()!);
  await answer(1, 20);

  act(() => list.current!.revalidate());
  // Both pages are requested at once, before either has answered.
  expect(queries.slice(2).map(({ page }) => page)).toEqual([1, 2]);
  await answer(2, 20);
  // Page 1 has arrived, but without page 2 the reload is incomplete, so all 40 rows must remain.
  await refuse(3);
  expect(rows()).toHaveLength(40);

  act(() => list.current!.revalidate());
  // A press during the reload must not get lost: page 3 is still requested, and its single row
  // makes 41.
  fireEvent.click(more()!);
  await answer(5, 20);
  expect(rows()).toHaveLength(40);
  await answer(4, 20);
  await answer(6, 1);
  expect(queries.slice(4).map(({ page }) => page)).toEqual([1, 2, 3]);
  expect(rows()).toHaveLength(41);
});

it("removes the old rows if the request with new parameters fails", async () => {
  const { api, answer, refuse } = server();
  const list = createRef<ParallaxListHandle<string>>();
  const drawKind = (kind: string) => <ParallaxList ref={list} api={api} pageNo={1} param={{ kind }} renderItem={drawRow} />;
  const { rerender } = render(drawKind("旧"));
  await answer(0, 2);
  act(() => {
    list.current!.refresh();
    rerender(drawKind("新"));
  });
  expect(rows()).toEqual(["旧1-0", "旧1-1"]);
  // Rows of the old parameters may stay while the new ones load, but not after a failure. A failed
  // `revalidate` differs: there the rows still match the parameters and stay.
  await refuse(1);
  expect(rows()).toEqual([]);
  fireEvent.click(dom.getByText("点击重试"));
  await answer(2, 1);
  expect(rows()).toEqual(["新1-0"]);
});

it("shows that the first page has failed or is empty, and reloads it after a press", async () => {
  const { api, answer, refuse } = server();
  const list = createRef<ParallaxListHandle<string>>();
  render(<ParallaxList ref={list} api={api} pageNo={1} empty={{ title: "暂无跟进" }} renderItem={drawRow} />);
  await refuse(0);
  // After a failure nobody knows whether there are rows, so the list must not claim to be empty.
  expect(dom.queryByText("暂无跟进")).toBeNull();
  fireEvent.click(dom.getByText("点击重试"));
  await answer(1, 0);
  fireEvent.click(dom.getByText("暂无跟进"));
  await answer(2, 0);
  act(() => list.current!.revalidate());
  // `getByText` throws if the text is missing, so this line checks that the empty view stays
  // during the reload.
  dom.getByText("暂无跟进");
  await answer(3, 2);
  expect(rows()).toEqual(["1-0", "1-1"]);
});

it("shows the rows of passData and updates them", () => {
  const list = createRef<ParallaxListHandle<string>>();
  const drawRows = (passData: string[]) => <ParallaxList ref={list} passData={passData} renderItem={drawRow} />;
  const { rerender } = render(drawRows(["一"]));
  expect(rows()).toEqual(["一"]);
  act(() => list.current!.loadMore(["二"]));
  expect(rows()).toEqual(["一", "二"]);
  // A new array replaces everything, including the row appended through the handle.
  rerender(drawRows([]));
  expect(list.current!.isEmpty()).toBe(true);
  expect(more()).toBeNull();
});

it("reloads all pages when rows have moved to the next one, and shows no row twice if the call ignores the page", async () => {
  const visitors = Array.from({ length: 22 }, (_, index) => `访客${index}`);
  // The index of the first visitor the server returns. At 1, page 1 holds visitors 1 to 20.
  // Setting it to 0 acts like a new visitor at the top: page 2 then starts with visitor 20 again,
  // so merely appending it would show 20 twice and never show 0.
  let first = 1;
  const api = async ({ pageNo }: Query) => ({ success: true, data: visitors.slice(first + 20 * (pageNo - 1), first + 20 * pageNo) });
  const { unmount } = await renderAsync(<ParallaxList api={api} pageNo={1} renderItem={drawRow} />);
  first = 0;
  await act(async () => void fireEvent.click(more()!));
  expect(rows()).toEqual(visitors);
  unmount();

  // Returns all 22 rows for every page. As 22 is more than a page, the list offers more at first;
  // the second reply brings nothing new, which must end the list.
  const all = async () => ({ success: true, data: visitors });
  await renderAsync(<ParallaxList api={all} pageNo={1} renderItem={drawRow} />);
  await act(async () => void fireEvent.click(more()!));
  expect(rows()).toEqual(visitors);
  expect(more()).toBeNull();
});

it("removes deleted rows immediately, and then skips no row of the next page", async () => {
  let stored = Array.from({ length: 21 }, (_, index) => index);
  const api = vi.fn<(query: Query) => Promise<{ success: boolean; data?: number[] }>>(async ({ pageNo }) => ({
    success: true,
    data: stored.slice(20 * (pageNo - 1), 20 * pageNo),
  }));
  const list = createRef<ParallaxListHandle<number>>();
  const drawNumber = (row: number) => <li>{row}</li>;
  await renderAsync(<ParallaxList ref={list} api={api} pageNo={1} empty={{ title: "暂无跟进" }} renderItem={drawNumber} />);
  // Rows 1 to 20 are left on the server and now fit on page 1, while the list has loaded only up
  // to row 19. Asking just for page 2 would return nothing and skip row 20.
  stored = stored.slice(1);
  // The next reply fails, so the 19 rows expected below must come from filtering in the list, not
  // from the server.
  api.mockResolvedValueOnce({ success: false });
  await act(async () => list.current!.removeRows((row) => row === 0));
  expect(rows()).toHaveLength(19);
  await act(async () => void fireEvent.click(more()!));
  expect(rows()).toEqual(stored.map(String));

  stored = [];
  await act(async () => list.current!.removeRows(() => true));
  dom.getByText("暂无跟进");
});

it("doesn't compile with calls of the insurance service or a wrong first page", async () => {
  // The reply has no `success`, so `merge` in `RowRequests` rejects it and its row doesn't show.
  const insurances = async () => ({ statusCode: 0, data: ["保险"] });
  // @ts-expect-error The list can't read the replies of the insurance service.
  await renderAsync(<ParallaxList api={insurances} renderItem={drawRow} />);
  expect(rows()).toEqual([]);

  const { api, queries } = server();
  // @ts-expect-error The gateway counts pages from 1.
  await renderAsync(<ParallaxList api={api} renderItem={drawRow} />);
  // Only the types forbid the missing `pageNo`. At run time the first page still defaults to 0.
  expect(queries[0]!.pageNo).toBe(0);
});
