import { act } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { retryAll } from "@/common/retryAll";
import { screenName } from "@/common/screenName";
import { ImModule } from "@/native/chat/ImModule";
import { deviceEvents } from "@/native/deviceEvents";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import * as toasts from "@/screen/services/showToast";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { store } from "@/store";
import { changeAppRoot } from "@/store/slices/app";
import { adviser, signIn } from "@tests/support/screens";
import { startMainScreenTasks, signInToIm } from "./mainScreenTasks";

const user = { ...adviser, id: 7, token: "token", manager: 0 };
const account = { identifier: "im7", userSig: "signature", sdkAppid: "1400000001" };
const toast = () => document.querySelector("output")?.textContent;

beforeEach(() => signIn(user));
afterEach(() => ImModule.logout());

it("signs in to the chat and notifies listeners, but not if the adviser has signed out meanwhile", async () => {
  const listener = vi.fn<() => void>();
  const stop = GlobalNotification.addImLoginSuccessListeners(listener);
  const getImUserInfo = vi.spyOn(api, "getImUserInfo").mockResolvedValue({ success: true, data: account });
  await signInToIm({ ...user, token: "of another" });
  expect(listener).not.toHaveBeenCalled();
  await signInToIm(user);
  expect(listener).toHaveBeenCalledOnce();
  expect(await imInfoStorage.getImInfo()).toEqual(account);

  global.appUserConfig = { showIm: true };
  getImUserInfo.mockResolvedValue({ success: false });
  await act(() => signInToIm(user));
  expect(toast()).toBe("获取im信息失败");
  expect(listener).toHaveBeenCalledOnce();
  stop();
});

it("shows no error about a missing chat account if the enterprise has no chats", async () => {
  vi.spyOn(api, "getImUserInfo").mockResolvedValue({ success: false, code: 5, msg: "未开通" });
  const showToast = vi.spyOn(toasts, "showToast");
  for (const showIm of [false, undefined]) {
    global.appUserConfig = { showIm };
    await signInToIm(user);
  }
  expect(showToast).not.toHaveBeenCalled();
  global.appUserConfig = { showIm: true };
  await act(() => signInToIm(user));
  expect(showToast).toHaveBeenCalledExactlyOnceWith("未开通");
});

it("signs in to the chat as soon as the network is back", async () => {
  await imInfoStorage.deleteImInfo();
  const getImUserInfo = vi.spyOn(api, "getImUserInfo").mockResolvedValue({ success: false, msg: "网络连接失败" });
  await act(() => signInToIm(user));
  getImUserInfo.mockResolvedValue({ success: true, data: account });
  retryAll();
  await vi.waitFor(async () => expect(await ImModule.getLoginUser()).toBe("im7"));
  retryAll();
  expect(getImUserInfo).toHaveBeenCalledTimes(2);
});

it("deletes the pictures of earlier versions, and opens the link of a pop-up window if it is available", async () => {
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  const deleteDatabase = vi.fn<(name: string) => EventTarget>().mockReturnValue(new EventTarget());
  vi.stubGlobal("indexedDB", { deleteDatabase });
  vi.useFakeTimers();
  global.appUserConfig = {};
  store.dispatch(changeAppRoot("after-login"));
  const opened = vi.spyOn(navigation, "showModal").mockImplementation(() => {});
  startMainScreenTasks({ user, token: user.token });
  act(() => deviceEvents.emit("growing_touch", { openUrl: "action://team/tab" }));
  expect(toast()).toBe("内容正在升级，请您耐心等待");
  for (const tapped of [{}, null, { openUrl: "action://poster/list" }]) deviceEvents.emit("growing_touch", tapped);
  await vi.advanceTimersByTimeAsync(200);
  expect(opened.mock.calls.map(([{ screen }]) => screen)).toEqual([screenName.LEADS_POSTER]);
  expect(deleteDatabase).toHaveBeenCalledWith("tavix");
});
