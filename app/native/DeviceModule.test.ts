import { expect, it, vi } from "vitest";
import { DeviceModule } from "./DeviceModule";

it.each([
  ["on an iPhone", "Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) Safari/604", "添加到主屏幕"],
  ["elsewhere", "Mozilla/5.0 (Linux; Android 13; wv) Chrome/130", "当前浏览器不支持通知"],
])("says how to get notifications where the browser has none, %s", async (_, userAgent, advice) => {
  vi.stubGlobal("navigator", { userAgent });
  expect("Notification" in window).toBe(false);
  await DeviceModule.goToNotificationSetting();
  expect(document.querySelector("dialog")!.textContent).toContain(advice);
  document.querySelector("button")!.click();
});
