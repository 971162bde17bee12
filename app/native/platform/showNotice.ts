import { OPENED } from "../build/buildStores";

/** Shows a push message among the phone's notifications; a tap on it brings the app to the front. */
export async function showNotice(message: unknown, onOpen: (message: unknown) => void): Promise<void> {
  const content = noticeText(message);
  if (!content || !("Notification" in window) || Notification.permission !== "granted") return;
  try {
    const worker = await navigator.serviceWorker?.getRegistration();
    if (worker) await worker.showNotification(document.title, { body: content, data: message });
    else showFromPage(content, () => onOpen(message));
  } catch {
    // Phones show only what a worker asks for, and it may yet have to come.
  }
}

function showFromPage(content: string, onOpen: () => void): void {
  const notice = new Notification(document.title, { body: content });
  notice.addEventListener("click", () => {
    window.focus();
    notice.close();
    onOpen();
  });
}

/** Hears of taps on those notices that the worker shows. */
export function onNoticeOpened(onOpen: (message: unknown) => void): void {
  navigator.serviceWorker?.addEventListener("message", ({ data }) => {
    if (data?.[OPENED]) onOpen(data[OPENED]);
  });
}

/** A message and its `extra` may each be a record or that record's JSON text. */
export function noticeText(message: unknown): string | undefined {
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
