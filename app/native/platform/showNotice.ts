/** Shows a push message among the phone's notifications; a tap on it brings the app to the front. */
export function showNotice(message: unknown, onOpen: () => void): void {
  const content = noticeText(message);
  if (!content || !("Notification" in window) || Notification.permission !== "granted") return;
  try {
    const notice = new Notification(document.title, { body: content });
    notice.addEventListener("click", () => {
      window.focus();
      notice.close();
      onOpen();
    });
  } catch {
    // Some phones' browsers show only what a service worker asks for.
  }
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
