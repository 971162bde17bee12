import { act, cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { User } from "@/common/User";
import { DeviceModule } from "@/native/DeviceModule";
import { api } from "@/net/api";
import type { MessageSetting } from "@/net/calls/messages";
import { renderAsync } from "@tests/support/screens";
import { MessageSettings } from "./MessageSettings";

/** The stored settings. `product` has no switch. */
const record = { sound: 1, vibrate: 0, cooperateRemind: 1, communication: 1, product: 0 };
let stored: MessageSetting;
const load = vi.fn<typeof api.getMessageSetting>();
const save = vi.fn<typeof api.saveMessageSetting>();

const isOn = (name: string) => dom.getByRole("switch", { name }).getAttribute("aria-checked") === "true";
const flip = (...names: string[]) => act(async () => names.forEach((name) => fireEvent.click(dom.getByRole("switch", { name }))));
const open = (user: Partial<User> = {}) => renderAsync(<MessageSettings user={user as User} />);

beforeEach(() => {
  stored = record;
  load.mockReset().mockImplementation(async () => ({ success: true, data: stored }));
  save.mockReset().mockImplementation(async ({ value }) => {
    stored = value;
    return { success: true };
  });
  vi.spyOn(api, "getMessageSetting").mockImplementation(load);
  vi.spyOn(api, "saveMessageSetting").mockImplementation(save);
});

it("sends all settings with each change, including earlier changes", async () => {
  await open({ independent: 1 });
  expect([isOn("声音提醒"), isOn("震动提醒")]).toEqual([true, false]);
  expect(dom.queryByText("合作提醒")).toBeNull();
  await flip("日常沟通", "震动提醒");
  expect(save.mock.calls).toEqual([[{ value: { ...record, communication: 0 } }], [{ value: { ...record, communication: 0, vibrate: 1 } }]]);
  await dom.findByText("设置成功");
});

it("resets only the switch whose change was refused", async () => {
  await open();
  save.mockResolvedValueOnce({ success: false, msg: "服务器繁忙" });
  await flip("日常沟通", "声音提醒");
  expect([isOn("日常沟通"), isOn("声音提醒")]).toEqual([true, false]);
  expect(save).toHaveBeenLastCalledWith({ value: { ...record, sound: 0 } });
});

it("saves two quick changes even if the screen closes before the first reply", async () => {
  let confirm = () => {};
  save.mockImplementationOnce(({ value }) => {
    stored = value;
    return new Promise((resolve) => (confirm = () => resolve({ success: true })));
  });
  await open();
  await flip("日常沟通", "震动提醒");
  cleanup();
  await act(async () => confirm());
  expect(save).toHaveBeenLastCalledWith({ value: { ...record, communication: 0, vibrate: 1 } });
});

it("saves nothing until the current settings have loaded", async () => {
  load.mockResolvedValue({ success: false, msg: "网络异常" });
  await open();
  await flip("日常沟通");
  expect(isOn("日常沟通")).toBe(true);
  expect(save).not.toHaveBeenCalled();
  load.mockResolvedValue({ success: true, data: record });
  await flip("日常沟通");
  expect(save).toHaveBeenCalledExactlyOnceWith({ value: { ...record, communication: 0 } });
  expect([isOn("日常沟通"), isOn("震动提醒")]).toEqual([false, false]);
});

it("shows the permission that was chosen in the phone's settings", async () => {
  const permission = vi.spyOn(DeviceModule, "areNotificationsEnabled").mockResolvedValue(false);
  let leaveSettings = () => {};
  vi.spyOn(DeviceModule, "goToNotificationSetting").mockReturnValue(new Promise((resolve) => void (leaveSettings = resolve)));
  await open();
  await flip("接受新消息通知");
  expect(isOn("接受新消息通知")).toBe(false);
  permission.mockResolvedValue(true);
  await act(async () => leaveSettings());
  expect(isOn("接受新消息通知")).toBe(true);
  expect(save).not.toHaveBeenCalled();
});
