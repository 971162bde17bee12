import { alert } from "./dialogs/alert";
import { GrowingIO } from "./GrowingIO";
import { newUUID } from "./newUUID";
import { isIOS, phoneModel } from "./phoneModel";

const deviceIdKey = "tavix.device.id";
let deviceId: string | undefined;
let leave = () => window.close();

/** The phone: its model, free storage and permission for notifications. */
export const DeviceModule = {
  /**
   * The app's version. `storage` adds it to every key, so a new version can't read the data that is already stored, and advisers
   * have to sign in again.
   */
  version: "3.2.7",

  getBrand: async (): Promise<string> => (await phoneModel()).brand,
  getSystemVersion: async (): Promise<string> => (await phoneModel()).systemVersion,

  /** Returns a random id, which is the same at every start. */
  async getUniqueId(): Promise<string> {
    deviceId ??= storedDeviceId();
    return deviceId;
  },

  /** Returns the id by which the platform recognises this phone. There is no separate push token, because the push stream needs none. */
  getDeviceToken: (): Promise<string> => DeviceModule.getUniqueId(),

  /** Returns the free storage as a text to show, or an empty text if the browser doesn't know it. */
  async getAvaliableCapacity(): Promise<string> {
    const { quota, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {};
    return quota === undefined ? "" : `${(Math.max(0, quota - usage) / 2 ** 30).toFixed(2)}GB`;
  },

  validDeviceSize: (): Promise<string> => DeviceModule.getAvaliableCapacity(),

  enableGIODataCollect(): void {
    GrowingIO.collect();
  },

  exit(done?: () => void): void {
    leave();
    done?.();
  },

  /** Sets the function with which `exit` leaves the app. */
  provideExit(way: () => void): void {
    leave = way;
  },

  async areNotificationsEnabled(): Promise<boolean> {
    return window.Notification?.permission === "granted";
  },

  /** Asks for the permission. Browsers ask only once. Later calls explain how to change it in the settings, which a page can't open. */
  async goToNotificationSetting(): Promise<void> {
    const { Notification } = window;
    if (!Notification) return void alert("通知设置", unsupportedText());
    if (Notification.permission === "default") await Notification.requestPermission();
    else alert("通知设置", `请在${isIOS() ? "手机的“设置”-“通知”" : "浏览器的网站设置"}中更改本应用的通知权限`);
  },
};

/** Explains how to get notifications. iPhones allow them only for apps on the home screen. */
const unsupportedText = () =>
  isIOS()
    ? "请先点击浏览器的“分享”按钮，选择“添加到主屏幕”，再从主屏幕打开本应用，即可开启通知"
    : "当前浏览器不支持通知，请换用其他浏览器打开本应用";

function storedDeviceId(): string {
  const fresh = newUUID();
  try {
    const kept = localStorage.getItem(deviceIdKey);
    if (!kept) localStorage.setItem(deviceIdKey, fresh);
    return kept ?? fresh;
  } catch {
    // If the browser stores nothing for this page, every start gets a new id.
    return fresh;
  }
}
