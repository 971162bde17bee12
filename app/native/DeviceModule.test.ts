/*
 * Checks the advice that `goToNotificationSetting` shows when it can't ask for the permission.
 */
import { expect, it, vi } from "vitest";
import { DeviceModule } from "./DeviceModule";

it.each([
  ["on an iPhone", "Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) Safari/604", "添加到主屏幕"],
  ["elsewhere", "Mozilla/5.0 (Linux; Android 13; wv) Chrome/130", "当前浏览器不支持通知"],
])("explains how to get notifications if the browser has none, %s", async (_, userAgent, advice) => {
  vi.stubGlobal("navigator", { userAgent });
  // Makes sure that the branch for browsers without notifications is tested. It holds only while
  // `Notification` isn't stubbed.
  expect("Notification" in window).toBe(false);
  await DeviceModule.goToNotificationSetting();
  expect(document.querySelector("dialog")!.textContent).toContain(advice);
  // Closes the dialog, as `querySelector` in the next case would otherwise find this one first.
  document.querySelector("button")!.click();
});

it.each([
  ["an iPhone", "Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X)", "手机的“设置”-“通知”"],
  ["another phone", "Mozilla/5.0 (Linux; Android 13) Chrome/130", "浏览器的网站设置"],
])("shows where to allow notifications that were refused on %s", async (_, userAgent, place) => {
  vi.stubGlobal("navigator", { userAgent });
  // Any permission but "default" leads to the explanation, so the stub needs no
  // `requestPermission`.
  vi.stubGlobal("Notification", { permission: "denied" });
  await DeviceModule.goToNotificationSetting();
  expect(document.querySelector("dialog")!.textContent).toContain(place);
  document.querySelector("button")!.click();
});
