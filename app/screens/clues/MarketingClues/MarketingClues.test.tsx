/*
 * Drives the clue list through its search field, its drawer events and its buttons, with both API
 * calls and `pushModal` replaced by mocks. The tests read what the screen requested from `list`,
 * and where it navigated from `push`. The ref gives access to the screen instance, so that
 * navigator events can be sent to it directly.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common";
import { screenName } from "@/common/screenName";
import type { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { renderAsync, mockCall, press } from "@tests/support/screens";
import { MarketingClues } from "./MarketingClues";

const clue = { wechatInfoId: "900001", nickName: "海阔天空", accessTimes: 3 };
const converted = { wechatInfoId: "900002", nickName: "小确幸", accessTimes: 17, register: true };

const list = vi.fn<typeof api.getRelatedMarketClueList>();
const count = vi.fn<typeof api.searchMarketClue>();
const push = vi.fn<(name: string, params?: object) => void>();
const screen = createRef<MarketingClues>();

const open = () => renderAsync(<MarketingClues ref={screen} />);
const sendEvent = (id: "didAppear" | "didDisappear") => act(async () => screen.current!.onNavigatorEvent({ id }));
/**
 * Imitates a choice in the left drawer, whose index refers to a position in `clueFilters`.
 */
const choose = (index: number) => act(async () => GlobalNotification.updateLeftDrawerCurrentListeners({ index, option: { title: "" } }));
/**
 * The round trip through JSON drops functions and undefined fields, leaving what can be sent as
 * JSON.
 */
const lastQuery = () => JSON.parse(JSON.stringify(list.mock.lastCall![0])) as object;

beforeEach(() => {
  // Resetting first discards replies and calls from the previous test, such as the changed total
  // of 3.
  list.mockReset().mockResolvedValue({ success: true, param: { content: [clue, converted], totalElements: 64 } });
  count.mockReset().mockResolvedValue({ success: true, data: { list: [], totalCount: 2 } });
  mockCall("getRelatedMarketClueList", list);
  mockCall("searchMarketClue", count);
  // `mockReset` returns the mock itself, so this line clears it and installs it at once.
  vi.spyOn(MarketingClues.prototype, "pushModal").mockImplementation(push.mockReset());
});

it("filters the clues by nickname and by the drawer's choice, but only while the screen is visible", async () => {
  await open();
  const firstPage = { page: 0, pageSize: 20, token: null };
  expect(lastQuery()).toEqual({ ...firstPage, wechatName: "" });

  await sendEvent("didAppear");
  // Index 2 is 未转化线索, which adds `INITIALIZED` and `register: false` to the query.
  await choose(2);
  fireEvent.change(dom.getByLabelText("输入微信昵称"), { target: { value: "海" } });
  // Lets the request caused by typing finish before its parameters are read.
  await act(async () => {});
  const unconverted = { ...firstPage, investorStatus: "INITIALIZED", register: false, wechatName: "海" };
  expect(lastQuery()).toEqual(unconverted);
  dom.getByRole("heading", { name: "未转化线索 (64)" });

  await sendEvent("didDisappear");
  // Index 1 is a different filter, so the number of calls would grow if the hidden screen still
  // listened.
  const before = list.mock.calls.length;
  await choose(1);
  expect(list).toHaveBeenCalledTimes(before);
});

it("offers to convert clues that aren't customers yet, and updates the list and the number afterwards", async () => {
  await open();
  // `converted` is already registered, so the button belongs to the row of `clue`, as the pushed
  // data confirms below.
  await press("转化");
  await press("合并至已有客户");
  expect(push.mock.lastCall).toEqual([screenName.LEADS_MARKETING_CLUE_MERGE, { data: clue }]);

  list.mockResolvedValue({ success: true, param: { content: [{ ...clue, register: true }, converted], totalElements: 64 } });
  count.mockResolvedValue({ success: true, data: { list: [], totalCount: 3 } });
  // The rows and the number of converted clues come from separate calls, so both must be
  // invalidated.
  await act(async () => invalidate("getRelatedMarketClueList", "searchMarketClue"));
  expect(dom.queryByRole("button", { name: "转化" })).toBeNull();
  dom.getByRole("button", { name: /^已转化客户\s*3/ });
});

it("links to the guide if there are no clues", async () => {
  list.mockResolvedValue({ success: true, param: { content: [] } });
  await open();
  expect(dom.queryByRole("heading", { name: /全部营销线索/ })).toBeNull();
  await press(/查看获客教程/);
  expect(push.mock.lastCall![0]).toBe(screenName.LEADS_MARKETING_CLUE_GUIDE);
});
