/*
 * Tests the list through its handle, its props and the rendered page. Each test queues the replies
 * of a fake `api`, lets the pending promises settle, and then compares the rows or the recorded
 * queries. The order of the queued replies therefore has to match the order of the requests.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { expect, test, vi } from "vitest";
import type { LeadsReply, Paging } from "@/net/call";
import type { Page } from "@/net/records/Page";
import { ZVFlatList, type ZVFlatListHandle } from "./ZVFlatList";

type Answer = LeadsReply<Page<string>>;

const pageOf = (content: string[], last = true): Answer => ({ success: true, param: { content, totalElements: 3, last } });
/**
 * Each call takes the next reply. Once they are used up, further calls fail, so a surplus request
 * adds no rows but is still recorded.
 */
const call = (...answers: Answer[]) =>
  vi.fn<(query: Paging & { name?: string }) => Promise<Answer>>(async () => answers.shift() ?? { success: false });
const drawRow = (item: string, index: number) => <div>{`${index + 1} ${item}`}</div>;
/**
 * An empty async `act` lets resolved replies arrive and React render them before the test goes on.
 */
const settle = () => act(async () => {});

test("loads pages until the last one, and page 0 after a pull", async () => {
  const api = call(pageOf(["甲", "乙"], false), { success: false }, pageOf(["丙"]), pageOf(["丁"]));
  const list = createRef<ZVFlatListHandle<string>>();
  // `page: 9` must have no effect, because the list puts its own page number over the one in
  // `param`.
  render(<ZVFlatList ref={list} api={api} param={{ page: 9 }} renderItem={drawRow} renderHeader={({ total }) => <h3>共 {total} 条</h3>} />);
  expect(screen.getByRole("status", { name: "加载中" })).toBeTruthy();
  // The first page fits into the view, so the next one is requested immediately, and fails.
  await settle();
  expect(screen.getByRole("heading").textContent).toBe("共 3 条");
  await act(async () => list.current!.handleLoadMore());
  expect(list.current!.getAllData()).toEqual(["甲", "乙", "丙"]);
  // Page 1 was the last, so this call must not send a request.
  await act(async () => list.current!.handleLoadMore());
  await act(async () => list.current!.handleRefresh());
  expect(list.current!.getAllData()).toEqual(["丁"]);
  // Page 1 appears twice, because the failed request is repeated with the same number. The final 0
  // comes from the refresh, whose reply replaces the rows.
  expect(api.mock.calls.map(([{ page }]) => page)).toEqual([0, 1, 1, 0]);
});

test("sends one request for each query with shouldRefresh", async () => {
  const api = call(pageOf(["甲"]), pageOf(["乙"]));
  const draw = (shouldRefresh: boolean, name: string) => (
    <ZVFlatList api={api} param={{ name }} enableOnLoad={false} refreshing={false} shouldRefresh={shouldRefresh} renderItem={drawRow} />
  );
  const { rerender } = render(draw(false, "a"));
  // The first "a" turns `shouldRefresh` on and sends a request. The second changes nothing, so it
  // sends none. "b" changes the query while the flag stays on, which sends another.
  for (const name of ["a", "a", "b"]) {
    rerender(draw(true, name));
    await settle();
  }
  expect(api.mock.calls.map(([query]) => query)).toEqual([expect.objectContaining({ name: "a" }), expect.objectContaining({ name: "b" })]);
  expect(screen.getByText("1 乙")).toBeTruthy();
});

test("reloads an empty list after a press", async () => {
  const api = call(pageOf([]), pageOf(["甲"]));
  render(<ZVFlatList api={api} renderItem={drawRow} empty={{ source: "empty.svg", title: "暂无线索" }} />);
  await settle();
  fireEvent.click(screen.getByRole("button", { name: "暂无线索" }));
  await settle();
  expect(screen.getByText("1 甲")).toBeTruthy();
});
