import { alert } from "./dialogs/alert";
import { GrowingIO } from "./GrowingIO";
import { newUUID } from "./newUUID";
import { isIPhone, phoneModel } from "./phoneModel";

const deviceIdKey = "tavix.device.id";
let deviceId: string | undefined;
let leave = () => window.close();

/** The phone itself: what it is, and what it lets the app do. */
export const DeviceModule = {
  /** Stands before every key of the app's storage: a new value leaves behind all that is stored, the sign-in included. */
  version: "3.2.7",

  /** The frame lies within what the phone leaves free, so nothing is cut out of it. */
  isHasNotchBar: async (): Promise<boolean> => false,

  getBrand: async (): Promise<string> => (await phoneModel()).brand,
  getSystemVersion: async (): Promise<string> => (await phoneModel()).systemVersion,

  /** Random, and the same at every start. */
  async getUniqueId(): Promise<string> {
    deviceId ??= keptDeviceId();
    return deviceId;
  },

  /** By which the platform knows this phone when it pushes; the stream of pushes needs no name of its own. */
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

  /** Only navigation knows the way out of the app, and hands it in here. */
  provideExit(way: () => void): void {
    leave = way;
  },

  async areNotificationsEnabled(): Promise<boolean> {
    return window.Notification?.permission === "granted";
  },

  /**
   * Asks for the permission, or says where to change it: browsers ask only once, and a page can't open their settings. On an
   * iPhone these are among the phone's own, as for other apps on the home screen.
   */
  async goToNotificationSetting(): Promise<void> {
    const { Notification } = window;
    if (!Notification) return void alert("通知设置", unsupportedText());
    if (Notification.permission === "default") await Notification.requestPermission();
    else alert("通知设置", `请在${isIPhone() ? "手机的“设置”-“通知”" : "浏览器的网站设置"}中更改本应用的通知权限`);
  },
};

/** Says how to get notifications where the browser has none. iPhones only allow them to apps on the home screen. */
const unsupportedText = () =>
  isIPhone()
    ? "请先点击浏览器的“分享”按钮，选择“添加到主屏幕”，再从主屏幕打开本应用，即可开启通知"
    : "当前浏览器不支持通知，请换用其他浏览器打开本应用";

function keptDeviceId(): string {
  const fresh = newUUID();
  try {
    const kept = localStorage.getItem(deviceIdKey);
    if (!kept) localStorage.setItem(deviceIdKey, fresh);
    return kept ?? fresh;
  } catch {
    // A phone that keeps nothing for this page is a new one at every start.
    return fresh;
  }
}
