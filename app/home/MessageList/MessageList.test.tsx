import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import type { MessageCategory } from "@/net/calls/messages";
import { Query } from "@/net/Query";
import { renderAsync, mockCall, press } from "@tests/support/screens";
import { MessageList } from "./MessageList";

const load = vi.fn<typeof api.getMessageList>();

const category = (remindType: number, count: number, memo = "最近一条"): MessageCategory => ({
  remindType,
  count,
  memo,
  remindDate: "2026-03-07 09:30:00",
  remindDateStr: "3-07",
});
const answer = (count: number, ...list: MessageCategory[]) => ({ success: true, data: { count, list } });

const title = () => dom.getByRole("heading").textContent;
const row = (name: string) => dom.getByRole("button", { name: new RegExp(name) });
const open = () => renderAsync(<MessageList title="消息通知" />);

beforeEach(() => {
  load.mockReset();
  mockCall("getMessageList", load);
});

it("shows the number of unread messages, and reduces it when a category is opened", async () => {
  const push = vi.spyOn(MessageList.prototype, "pushModal").mockReturnValue();
  load.mockResolvedValue(answer(1012, category(6, 5), category(3, 1000), category(10, 0), category(4, 7, "")));
  await open();
  expect(title()).toBe("消息通知(1012)");
  expect(dom.getAllByRole("button", { name: /最近一条/ })).toHaveLength(3);
  dom.getByText("999+");

  await press(row("预约提醒"));
  expect(push).toHaveBeenCalledExactlyOnceWith(screenName.APPOINTMENTSLIST, { remindType: 6, title: "预约提醒" });
  expect(title()).toBe("消息通知(1007)");
  expect(row("预约提醒").textContent).not.toContain("5");
});

it("shows the server's name for an unknown category", async () => {
  load.mockResolvedValue(answer(0, { ...category(20, 0), remindTypeStr: "税务提醒" }));
  await open();
  row("税务提醒");
  expect(title()).toBe("消息通知");
});

it("shows why the list is empty, and retries", async () => {
  load.mockResolvedValueOnce({ success: false, msg: "服务繁忙" }).mockResolvedValue(answer(0));
  await open();
  dom.getByText("服务繁忙");
  await press(dom.getByText("点击重试"));
  dom.getByText("暂无消息通知");
  expect(load).toHaveBeenCalledTimes(2);
});

it("reloads the number of unread messages on the main screen when it is closed", async () => {
  load.mockResolvedValue(answer(0));
  const bell = new Query(() => api.getMessageList());
  const stop = bell.subscribe(() => {});
  const { unmount } = await open();
  load.mockResolvedValue(answer(2));
  unmount();
  await vi.waitFor(() => expect(bell.data?.count).toBe(2));
  stop();
});
