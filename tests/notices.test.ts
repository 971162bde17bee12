import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";
import { waitForStoredBuild } from "./support/browser";

let app: App;

afterEach(() => app.close());

/** A browser without a window has no place for notices: they are kept for the test. */
function keepNotices(): void {
  Object.defineProperty(Notification, "permission", { value: "granted" });
  ServiceWorkerRegistration.prototype.showNotification = async (_title, notice) => void Object.assign(window, { notice });
}

/** Puts the app onto a phone that allows notices. */
async function openWithNotices(): Promise<void> {
  app = await App.start({ keepsBuild: true, signedIn: true });
  await app.page.addInitScript(keepNotices);
  await app.open();
  await app.waitForMainScreen();
  await waitForStoredBuild(app.page);
}

/** Waits for the phone's notice. */
async function shownNotice(): Promise<NotificationOptions> {
  const shown = await app.page.waitForFunction(() => "notice" in window && (window.notice as NotificationOptions));
  return (await shown.jsonValue()) || {};
}

async function tap({ data }: NotificationOptions): Promise<void> {
  await app.page
    .context()
    .serviceWorkers()[0]!
    .evaluate(async (message) => {
      let work: Promise<unknown> | undefined;
      const event = { notification: { data: message, close() {} }, waitUntil: (given: Promise<unknown>) => void (work = given) };
      dispatchEvent(Object.assign(new Event("notificationclick"), event));
      // Only after a real tap the worker may open a window.
      await work?.catch(() => {});
    }, data);
}

/** Waits for the phone's notice, taps it, and returns its text. */
async function tapNotice(): Promise<string | undefined> {
  const notice = await shownNotice();
  await tap(notice);
  return notice.body;
}

const reminder = { event: "DidReceiveMessage", message: { extra: JSON.stringify({ noticeType: 1, content: "下午两点与王女士沟通" }) } };
const calendar = () => app.heading(/^\d+年\d+月\d+日$/);

it("shows a push message among the phone's notifications, and opens what it is about when that is tapped", async () => {
  await openWithNotices();
  await expect.poll(async () => (await app.control<{ received: number }>("push", reminder)).received).toBe(1);
  expect(await tapNotice()).toBe("下午两点与王女士沟通");
  await calendar().waitFor();
});

it("opens what a notice is about, although the app was closed when it was tapped", async () => {
  await openWithNotices();
  await expect.poll(async () => (await app.control<{ received: number }>("push", reminder)).received).toBe(1);
  const notice = await shownNotice();
  await app.page.goto(`${app.address}/build.json`);
  await tap(notice);
  await app.open();
  await calendar().waitFor();
});

it("tells an adviser who has left the app of a chat message, and opens its chat", async () => {
  await openWithNotices();
  const isTold = app.page.waitForResponse((reply) => Boolean(reply.request().postData()?.includes('"isInFront":false')));
  await app.page.evaluate(() => {
    Object.defineProperty(document, "hidden", { value: true });
    document.dispatchEvent(new Event("visibilitychange"));
  });
  await isTold;
  const { sender, title } = example.colleaguesChat;
  await app.control("chat", { from: sender, to: "im101", texts: ["能，晚上发你提纲"] });
  expect(await tapNotice()).toBe("郑鹏飞：能，晚上发你提纲");
  await app.heading(title).waitFor();
  await app.page.getByText("能，晚上发你提纲", { exact: true }).last().waitFor();
});
