import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef, type ReactNode } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { retryAll } from "@/common/retryAll";
import { userStorage } from "@/storage/userStorage";
import { FlatList, type FlatListHandle, type ListPageQuery } from "./FlatList";

interface Reply {
  success: boolean;
  data?: string[];
  msg?: string;
}

/** A server whose replies come when the test says so, in any order. */
function scriptedCall() {
  const asked: { query: ListPageQuery; answer: (reply: Reply) => Promise<void> }[] = [];
  const api = (query: ListPageQuery) =>
    new Promise<Reply>((resolve) => {
      asked.push({ query, answer: (reply) => act(async () => resolve(reply)) });
    });
  return { api, asked };
}

const rows = (name: string, count = 20): Reply => ({
  success: true,
  data: Array.from({ length: count }, (_, index) => `${name}${index + 1}`),
});
const drawRow = ({ item }: { item: string }) => <div>{item}</div>;
const settle = () => act(async () => {});
const failure: Reply = { success: false, msg: "网络不可用" };

async function show(node: ReactNode) {
  const view = render(node);
  await settle();
  return async (next: ReactNode) => {
    view.rerender(next);
    await settle();
  };
}

const scrollArea = () => document.querySelector("[class*=area]")!;

async function scrollToEnd() {
  const area = scrollArea();
  fireEvent.touchStart(area);
  for (const scrollTop of [0, 1e5]) await act(async () => void fireEvent.scroll(area, { target: { scrollTop } }));
}

beforeEach(() => {
  vi.spyOn(userStorage, "getUserToken").mockResolvedValue("token-1");
});

test("loads the first page, and the next ones near the end, with the first one's parameters", async () => {
  const { api, asked } = scriptedCall();
  const draw = (keyword: string) => <FlatList api={api} param={{ keyword }} renderItem={drawRow} />;
  const redraw = await show(draw("陈"));
  expect(asked[0]!.query).toEqual({ pageNo: 1, pageSize: 20, token: "token-1", keyword: "陈" });
  await asked[0]!.answer(rows("客户"));
  expect(screen.getByText("客户1")).toBeTruthy();
  expect(asked).toHaveLength(1);

  await redraw(draw("陈思"));
  await scrollToEnd();
  expect(asked[1]!.query).toMatchObject({ pageNo: 2, keyword: "陈" });
  await asked[1]!.answer(rows("后续", 19));
  await scrollToEnd();
  expect(screen.getByText("后续19")).toBeTruthy();
  expect(asked).toHaveLength(2);
});

test("keeps its head when there are no rows, and after a failure", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(
    <FlatList ref={list} api={api} head="统计" renderPinnedHead={() => "筛选"} empty={{ title: "暂无成员" }} renderItem={drawRow} />,
  );
  const shown = () => scrollArea().textContent;
  await asked[0]!.answer(failure);
  expect(shown()).toBe("统计筛选网络不可用点击重试");
  fireEvent.click(screen.getByText("点击重试"));
  await settle();
  await asked[1]!.answer(rows("客户", 0));
  expect(shown()).toBe("统计筛选暂无成员");
  act(() => list.current!.refresh());
  await settle();
  await asked[2]!.answer(rows("客户", 1));
  expect(shown()).toBe("统计筛选客户1");
});

test("draws a head of what came with the rows, also before and without any", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(<FlatList ref={list} api={api} renderPinnedHead={(reply) => `共 ${reply?.length ?? "-"} 条`} renderItem={drawRow} />);
  expect(scrollArea().textContent).toBe("共 - 条");
  await asked[0]!.answer(rows("客户", 0));
  expect(scrollArea().textContent).toBe("共 0 条");
  act(() => list.current!.refresh());
  await settle();
  await asked[1]!.answer(rows("客户", 1));
  expect(scrollArea().textContent).toBe("共 1 条客户1");
});

test("keeps the row at the top that is to stay there", async () => {
  const { api, asked } = scriptedCall();
  await show(<FlatList api={api} renderHeader={() => "本月到访"} indices={2} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  const pinned = document.querySelectorAll("[class*=pinned]");
  expect([...pinned].map(({ textContent }) => textContent)).toEqual(["客户2"]);
});

test("asks for a page again that has failed, and keeps the rows", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  const onLoad = vi.fn<(rows?: string[]) => void>();
  await show(<FlatList ref={list} api={api} onLoad={onLoad} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  await scrollToEnd();
  await asked[1]!.answer(failure);
  expect(screen.getByRole("alert").textContent).toBe("网络不可用");
  expect(onLoad).toHaveBeenLastCalledWith();
  expect(asked).toHaveLength(2);

  // The last row shows already, so that nothing scrolls.
  await act(async () => void fireEvent.touchStart(scrollArea()));
  expect(asked[2]!.query.pageNo).toBe(2);
  await asked[2]!.answer(rows("后续", 3));
  expect(list.current!.totalCount()).toBe(23);
  expect(screen.queryByRole("alert")).toBeNull();
});

test("drops the reply to a call that another one has taken the place of", async () => {
  const [old, current] = [scriptedCall(), scriptedCall()];
  const told = vi.fn<(rowsOrReply?: unknown) => void>();
  const draw = (api: typeof old.api) => <FlatList api={api} onLoad={told} endLoading={told} renderItem={drawRow} />;
  const redraw = await show(draw(old.api));
  await redraw(draw(current.api));
  await old.asked[0]!.answer(rows("客户"));
  expect(screen.queryByText("客户1")).toBeNull();
  expect(told).not.toHaveBeenCalled();
  await current.asked[0]!.answer(rows("线索"));
  expect(screen.getByText("线索1")).toBeTruthy();
});

test("refuses a plain second refresh, but not one with other parameters", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  const draw = (status: number) => <FlatList ref={list} api={api} param={{ status }} renderItem={drawRow} />;
  const redraw = await show(draw(1));
  await act(async () => list.current!.refresh());
  expect(asked).toHaveLength(1);

  list.current!.refresh();
  await redraw(draw(2));
  expect(asked[1]!.query.status).toBe(2);
  await asked[1]!.answer(failure);
  await asked[0]!.answer(rows("客户"));
  expect(list.current!.totalCount()).toBe(0);
});

test("never lets a page of one question follow the rows of another", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  const draw = (status: number) => <FlatList ref={list} api={api} param={{ status }} renderItem={drawRow} />;
  const redraw = await show(draw(1));
  await asked[0]!.answer(rows("客户"));
  list.current!.refresh();
  await redraw(draw(2));
  await asked[1]!.answer(failure);
  await scrollToEnd();
  expect(asked).toHaveLength(2);
  expect(list.current!.totalCount()).toBe(20);
});

test("a pull while a further page loads starts again from the first", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(<FlatList ref={list} api={api} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  await scrollToEnd();
  await act(async () => list.current!.handleRefresh());
  await asked[2]!.answer(rows("最新", 2));
  await asked[1]!.answer(rows("后续"));
  expect(list.current!.totalCount()).toBe(2);
});

test("asks for further rows during a refresh only once the new ones are there", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(<FlatList ref={list} api={api} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  await act(async () => list.current!.handleRefresh());
  await scrollToEnd();
  expect(asked).toHaveLength(2);
  await asked[1]!.answer(rows("最新"));
  expect(asked[2]!.query.pageNo).toBe(2);
  await asked[2]!.answer(rows("后续", 1));
  expect(list.current!.totalCount()).toBe(21);
});

test("loads all pages again when rows have moved to the next one meanwhile", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle<string>>();
  await show(<FlatList ref={list} api={api} renderItem={drawRow} />);
  const before = rows("访客").data!;
  await asked[0]!.answer({ success: true, data: before });
  await scrollToEnd();
  await asked[1]!.answer({ success: true, data: ["访客20", "访客21"] });
  expect(asked.slice(2).map(({ query }) => query.pageNo)).toEqual([1, 2]);
  await asked[2]!.answer({ success: true, data: ["最新访客", ...before.slice(0, 19)] });
  await asked[3]!.answer({ success: true, data: ["访客20", "访客21"] });
  expect(list.current!.totalData()).toEqual(["最新访客", ...before, "访客21"]);
  expect(asked).toHaveLength(4);
});

test("shows the rows of a call without pages once", async () => {
  const list = createRef<FlatListHandle>();
  const api = vi.fn<(query: ListPageQuery) => Promise<Reply>>(async () => rows("附件", 21));
  await show(<FlatList ref={list} api={api} renderItem={drawRow} />);
  for (let times = 0; times < 3; times++) await scrollToEnd();
  expect(list.current!.totalCount()).toBe(21);
  // The second page, and both again.
  expect(api).toHaveBeenCalledTimes(4);
});

test("shows the errors of the adviser's own requests alone, also if a save has reloaded the list meanwhile", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(<FlatList ref={list} api={api} renderItem={drawRow} />);
  const error = () => screen.queryByRole("alert")?.textContent;
  const renew = () => act(async () => list.current!.renew());
  await renew();
  await asked[0]!.answer(rows("从前"));
  await asked[1]!.answer(failure);
  expect(error()).toBe("网络不可用点击重试");
  await act(async () => list.current!.refresh());
  await asked[2]!.answer(rows("客户"));

  await renew();
  await asked[3]!.answer(failure);
  expect(error()).toBeUndefined();
  await act(async () => list.current!.refresh());
  await asked[4]!.answer(failure);
  expect(error()).toBe("网络不可用");

  await renew();
  await asked[5]!.answer(rows("客户"));
  expect(error()).toBeUndefined();
  await scrollToEnd();
  await asked[6]!.answer(failure);
  expect(error()).toBe("网络不可用");
});

test("says why no further rows come if the list has to be reloaded first", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(<FlatList ref={list} api={api} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  await act(async () => list.current!.renew());
  await scrollToEnd();
  await asked[1]!.answer(failure);
  expect(screen.getByRole("alert").textContent).toBe("网络不可用");
});

test("loads again after a lost reply, and no more once it has succeeded", async () => {
  const { api, asked } = scriptedCall();
  await show(<FlatList api={api} renderItem={drawRow} />);
  await asked[0]!.answer(failure);
  await act(async () => retryAll());
  await asked[1]!.answer(rows("客户", 1));
  expect(screen.getByText("客户1")).toBeTruthy();
  await act(async () => retryAll());
  expect(asked).toHaveLength(2);
});

test("says that it is empty once all rows of several pages have gone", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(<FlatList ref={list} api={api} empty={{ title: "暂无客户" }} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  await scrollToEnd();
  await asked[1]!.answer(rows("后续", 2));
  await act(async () => list.current!.renew());
  for (const { answer } of asked.slice(2)) await answer(rows("", 0));
  expect(screen.getByText("暂无客户")).toBeTruthy();
});

test("removes deleted rows at once and for good, and skips none of those that follow", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle<string>>();
  const head = (reply: string[] | null) => `共 ${reply?.length} 条`;
  await show(<FlatList ref={list} api={api} renderHeader={head} empty={{ title: "暂无客户" }} renderItem={drawRow} />);
  const all = rows("客户", 21).data!;
  await asked[0]!.answer({ success: true, data: all.slice(0, 20) });
  await act(async () => list.current!.renew());
  await act(async () => list.current!.removeRows((row) => row === "客户1"));
  expect(screen.queryByText("客户1")).toBeNull();
  expect(screen.getByText("共 20 条")).toBeTruthy();

  // Sent before the deletion.
  await asked[1]!.answer({ success: true, data: all.slice(0, 20) });
  await asked[2]!.answer(failure);
  expect(list.current!.totalData()).toEqual(all.slice(1, 20));
  await scrollToEnd();
  await asked[3]!.answer(failure);
  await scrollToEnd();
  expect(asked.slice(3).map(({ query }) => query.pageNo)).toEqual([1, 1]);
  await asked[4]!.answer({ success: true, data: all.slice(1) });
  expect(list.current!.totalData()).toEqual(all.slice(1));
});

test("loads again after a deletion, since further rows have moved up, and shows no deleted row that a reload still contains", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle<string>>();
  await show(<FlatList ref={list} api={api} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  await act(async () => list.current!.removeRows((row) => row === "客户20"));
  await asked[1]!.answer(rows("客户", 2));

  await act(async () => list.current!.renew());
  await act(async () => list.current!.removeRows((row) => row === "客户1"));
  await asked[2]!.answer(rows("客户", 2));
  expect(list.current!.totalData()).toEqual(["客户2"]);
});

test("is empty without its last row, and loads the rows that follow if there are any", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  await show(<FlatList ref={list} api={api} empty={{ title: "暂无客户" }} renderItem={drawRow} />);
  await asked[0]!.answer(rows("客户"));
  await act(async () => list.current!.removeRows(() => true));
  expect(screen.queryByText("暂无客户")).toBeNull();
  await asked[1]!.answer(failure);
  fireEvent.click(screen.getByText("点击重试"));
  await settle();
  await asked[2]!.answer(rows("后续", 1));
  expect(screen.getByText("后续1")).toBeTruthy();
  await act(async () => list.current!.removeRows(() => true));
  expect(screen.getByText("暂无客户")).toBeTruthy();
  expect(asked).toHaveLength(3);
});

test("an empty list says so, and a tap on it asks again", async () => {
  const { api, asked } = scriptedCall();
  await show(<FlatList api={api} empty={{ title: "暂无客户" }} renderItem={drawRow} />);
  expect(screen.queryByText("暂无客户")).toBeNull();
  await asked[0]!.answer(rows("", 0));
  fireEvent.click(screen.getByRole("button", { name: "暂无客户" }));
  await settle();
  await asked[1]!.answer(rows("客户", 1));
  expect(screen.getByText("客户1")).toBeTruthy();
});

test("doesn't say that there is nothing where the answer to another question is missing", async () => {
  const { api, asked } = scriptedCall();
  const list = createRef<FlatListHandle>();
  const draw = (keyword: string) => (
    <FlatList ref={list} api={api} param={{ keyword }} empty={{ title: "暂无客户" }} renderItem={drawRow} />
  );
  const redraw = await show(draw("陈"));
  await asked[0]!.answer(rows("", 0));
  list.current!.refresh();
  await redraw(draw("王"));
  await asked[1]!.answer(failure);
  expect(screen.queryByText("暂无客户")).toBeNull();
  expect(screen.getByText("网络不可用")).toBeTruthy();
});

test("where even the first page fails, a tap on the reason asks again", async () => {
  const { api, asked } = scriptedCall();
  await show(<FlatList api={api} renderItem={drawRow} />);
  await asked[0]!.answer(failure);
  fireEvent.click(screen.getByRole("button", { name: /^网络不可用.*点击重试$/ }));
  await settle();
  await asked[1]!.answer(rows("客户", 1));
  expect(screen.getByText("客户1")).toBeTruthy();
  expect(screen.queryByRole("alert")).toBeNull();
});

test("sends nothing that its condition refuses", async () => {
  const { api, asked } = scriptedCall();
  const onLoad = vi.fn<(rows?: string[]) => void>();
  await show(<FlatList api={api} condition={({ token }) => token !== "token-1"} onLoad={onLoad} renderItem={drawRow} />);
  expect(asked).toHaveLength(0);
  expect(onLoad).toHaveBeenCalledExactlyOnceWith();
});

test("shows rows that its screen hands over", async () => {
  const list = createRef<FlatListHandle<string>>();
  const draw = (data: string[]) => (
    <FlatList
      ref={list}
      mock
      data={data}
      empty={{ title: "暂无消息" }}
      renderItem={({ item, last }) => <div>{last ? `${item}（完）` : item}</div>}
    />
  );
  const redraw = await show(draw([]));
  expect(screen.getByText("暂无消息")).toBeTruthy();
  await redraw(draw(["一", "二"]));
  expect(screen.getByText("二（完）")).toBeTruthy();
  act(() => list.current!.refresh(["三"]));
  expect(screen.getByText("三（完）")).toBeTruthy();
  act(() => list.current!.refresh([]));
  expect(screen.getByText("暂无消息")).toBeTruthy();
});

test("shows no loading box over 点击重试 while it tries again by itself", async () => {
  const { api, asked } = scriptedCall();
  await show(<FlatList api={api} renderItem={drawRow} />);
  await asked[0]!.answer(failure);
  await act(async () => retryAll());
  expect(asked).toHaveLength(2);
  expect(screen.queryByLabelText("加载中")).toBeNull();
  await asked[1]!.answer(rows("客户", 1));
  screen.getByText("客户1");
});

test("keeps the rows that a reload returns unchanged, so that they don't load their own data again", async () => {
  const drawn = new Set<object>();
  const list = createRef<FlatListHandle<{ id: number; count: number }>>();
  let count = 0;
  const api = async () => ({
    success: true,
    data: [
      { id: 1, count: 0 },
      { id: 2, count },
    ],
  });
  await show(<FlatList ref={list} api={api} renderItem={({ item }) => (drawn.add(item), (<div>{item.id}</div>))} />);
  count = 1;
  await act(async () => list.current!.renew());
  expect([...drawn]).toEqual([
    { id: 1, count: 0 },
    { id: 2, count: 0 },
    { id: 2, count: 1 },
  ]);
});
