import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";
import { untilKept } from "./support/browser";

let app: App;

afterEach(() => app.close());

/** A browser without a window has no place for notices: they are kept for the test. */
function keepNotices(): void {
  Object.defineProperty(Notification, "permission", { value: "granted" });
  ServiceWorkerRegistration.prototype.showNotification = async (_title, notice) => void Object.assign(window, { notice });
}

it("shows a push message among the phone's notifications, and opens what it is about when that is tapped", async () => {
  app = await App.start({ keepsBuild: true, signedIn: true });
  await app.page.addInitScript(keepNotices);
  await app.open();
  await app.untilInside();
  await untilKept(app.page);
  const push = { event: "DidReceiveMessage", message: { extra: JSON.stringify({ noticeType: 1, content: "下午两点与王女士沟通" }) } };
  await expect.poll(async () => (await app.control<{ received: number }>("push", push)).received).toBe(1);
  const notice = await (await app.page.waitForFunction(() => "notice" in window && (window.notice as NotificationOptions))).jsonValue();
  expect(notice).toMatchObject({ body: "下午两点与王女士沟通" });

  await app.page
    .context()
    .serviceWorkers()[0]!
    .evaluate((data) => {
      const tap = new Event("notificationclick");
      dispatchEvent(Object.assign(tap, { notification: { data, close() {} }, waitUntil() {} }));
    }, notice && notice.data);
  await app.heading(/^\d+年\d+月\d+日$/).waitFor();
});
