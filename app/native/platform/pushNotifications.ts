import { TAPPED_NOTIFICATION } from "../build/buildCaches";
import { tappedNotification } from "./tappedNotification";

const MINUTE_MS = 60_000;

/** The messages that this tab has received within the current minute. */
let recent = { minute: 0, messages: [] as string[] };

/** Shows a push message as a notification. Only a service worker can do that, so nothing is shown before it is installed. */
export async function showPushNotification(message: unknown): Promise<void> {
  const content = notificationText(message);
  if (!content || window.Notification?.permission !== "granted") return;
  const tag = tagFor(JSON.stringify(message));
  const worker = await navigator.serviceWorker?.getRegistration();
  // Errors are ignored, because a worker that is still starting can't show notifications.
  await worker?.showNotification?.(document.title, { body: content, data: message, tag }).catch(() => {});
}

/**
 * Returns a tag that is the same in all tabs that receive the message, so that it is shown only once. Another message with the
 * same text gets another tag. Otherwise, it would replace the first one without a sound.
 */
function tagFor(message: string): string {
  const minute = Math.floor(Date.now() / MINUTE_MS);
  if (minute !== recent.minute) recent = { minute, messages: [] };
  recent.messages.push(message);
  const count = recent.messages.filter((other) => other === message).length;
  return `${minute} ${count} ${message}`;
}

/** Removes all notifications, and the stored message of a tapped one, because they contain customers' names. */
export async function removePushNotifications(): Promise<void> {
  const worker = await navigator.serviceWorker?.getRegistration();
  const notifications = (await worker?.getNotifications?.()) ?? [];
  for (const notification of notifications) notification.close();
  await tappedNotification.take();
}

/** Calls `open` when a notification is tapped while the app is open. The worker brings the app to the foreground. */
export function onNotificationTapped(open: (message: unknown) => void): void {
  navigator.serviceWorker?.addEventListener("message", ({ data }) => {
    if (data?.[TAPPED_NOTIFICATION]) open(data[TAPPED_NOTIFICATION]);
  });
}

/** Both the message and its `extra` may be a record or JSON. */
function notificationText(message: unknown): string | undefined {
  const content = field(field(message, "extra"), "content");
  return typeof content === "string" ? content : undefined;
}

function field(record: unknown, name: string): unknown {
  try {
    const read: unknown = typeof record === "string" ? JSON.parse(record) : record;
    return typeof read === "object" && read !== null ? (read as Record<string, unknown>)[name] : undefined;
  } catch {
    return undefined;
  }
}
