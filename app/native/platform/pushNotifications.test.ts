/*
 * Runs the same three messages through two fresh copies of the module, one for each tab, and
 * collects the shown texts by tag. Six calls must leave three entries.
 */
import { expect, it, vi } from "vitest";

it("shows a message once, even if several tabs receive it, but each of several messages with the same text", async () => {
  const showNotification = vi.fn<(title: string, options: NotificationOptions) => Promise<void>>().mockResolvedValue();
  vi.stubGlobal("Notification", { permission: "granted" });
  vi.stubGlobal("navigator", { serviceWorker: { getRegistration: async () => ({ showNotification }) } });
  vi.useFakeTimers({ now: new Date(2026, 0, 5, 9, 30), toFake: ["Date"] });
  const messages = ["王建国：在吗", "王建国：[图片]", "王建国：在吗"];
  for (const _tab of [1, 2]) {
    // A fresh module starts counting again. Otherwise the second pass would count the repeated
    // text as 3 and 4, giving new tags.
    vi.resetModules();
    const { showPushNotification } = await import("./pushNotifications");
    for (const content of messages) await showPushNotification({ extra: { content } });
  }
  // A notification replaces the previous one with the same tag.
  const shown = new Map(showNotification.mock.calls.map(([, { tag, body }]) => [tag, body]));
  expect([...shown.values()]).toEqual(messages);
});
