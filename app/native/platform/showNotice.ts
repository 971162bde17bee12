import { TAPPED_NOTICE } from "../build/buildStores";
import { tappedNotice } from "./tappedNotice";

/** Shows a push message among the phone's notifications. Phones take them from a worker alone: before it has come there are none. */
export async function showNotice(message: unknown): Promise<void> {
  const content = noticeText(message);
  if (!content || window.Notification?.permission !== "granted") return;
  const worker = await navigator.serviceWorker?.getRegistration();
  // Phones show one notice for each tag, so that several tabs don't show the same message. A worker that is still starting refuses.
  await worker?.showNotification?.(document.title, { body: content, data: message, tag: JSON.stringify(message) }).catch(() => {});
}

/** Removes all notices, since they name customers, and the message of a tapped one that is still to be opened. */
export async function removeNotices(): Promise<void> {
  const worker = await navigator.serviceWorker?.getRegistration();
  const notices = (await worker?.getNotifications?.()) ?? [];
  for (const notice of notices) notice.close();
  await tappedNotice.take();
}

/** The worker has brought the app to the front by then. */
export function onNoticeOpened(open: (message: unknown) => void): void {
  navigator.serviceWorker?.addEventListener("message", ({ data }) => {
    if (data?.[TAPPED_NOTICE]) open(data[TAPPED_NOTICE]);
  });
}

/** A message and its `extra` may each be a record or that record's JSON text. */
function noticeText(message: unknown): string | undefined {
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
