import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";
import { waitForStoredBuild } from "./support/browser";

let app: App;

afterEach(() => app.close());

/** Runs in the page. Stores notifications for the test, because a browser without a window can't show them. */
function keepNotices(): void {
  Object.defineProperty(Notification, "permission", { value: "granted" });
  ServiceWorkerRegistration.prototype.showNotification = async (_title, notice) => void Object.assign(window, { notice });
}

/** Installs the app on a phone that allows notifications. */
async function openWithNotices(): Promise<void> {
  app = await App.start({ keepsBuild: true, signedIn: true });
  await app.page.addInitScript(keepNotices);
  await app.open();
  await app.waitForMainScreen();
  await waitForStoredBuild(app.page);
}

/** Waits for the notification. */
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
      // Ignores the failure to open a window, which browsers only allow after a real tap.
      await work?.catch(() => {});
    }, data);
}

/** Waits for the notification, taps it, and returns its text. */
async function tapNotice(): Promise<string | undefined> {
  const notice = await shownNotice();
  await tap(notice);
  return notice.body;
}

const reminder = { event: "DidReceiveMessage", message: { extra: JSON.stringify({ noticeType: 1, content: "下午两点与王女士沟通" }) } };
const calendar = () => app.heading(/^\d+年\d+月\d+日$/);

it("shows a push message as a notification, and opens its screen after a tap", async () => {
  await openWithNotices();
  await expect.poll(async () => (await app.control<{ received: number }>("push", reminder)).received).toBe(1);
  expect(await tapNotice()).toBe("下午两点与王女士沟通");
  await calendar().waitFor();
});

it("opens the screen of a notification that was tapped while the app was closed", async () => {
  await openWithNotices();
  await expect.poll(async () => (await app.control<{ received: number }>("push", reminder)).received).toBe(1);
  const notice = await shownNotice();
  await app.page.goto(`${app.address}/build.json`);
  await tap(notice);
  await app.open();
  await calendar().waitFor();
});

it("shows a notification for a chat message while the app is in the background, and opens the chat", async () => {
  await openWithNotices();
  const presenceSent = app.page.waitForResponse((reply) => Boolean(reply.request().postData()?.includes('"isInFront":false')));
  await app.page.evaluate(() => {
    Object.defineProperty(document, "hidden", { value: true });
    document.dispatchEvent(new Event("visibilitychange"));
  });
  await presenceSent;
  const { sender, title } = example.colleaguesChat;
  await app.control("chat", { from: sender, to: "im101", texts: ["能，晚上发你提纲"] });
  expect(await tapNotice()).toBe("郑鹏飞：能，晚上发你提纲");
  await app.heading(title).waitFor();
  await app.page.getByText("能，晚上发你提纲", { exact: true }).last().waitFor();
});
