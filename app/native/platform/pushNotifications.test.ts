import { expect, it, vi } from "vitest";
import { showPushNotification } from "./pushNotifications";

it("shows a message once, even if several tabs receive it", async () => {
  const showNotification = vi.fn<(title: string, options: NotificationOptions) => Promise<void>>().mockResolvedValue();
  vi.stubGlobal("Notification", { permission: "granted" });
  vi.stubGlobal("navigator", { serviceWorker: { getRegistration: async () => ({ showNotification }) } });
  // A notification replaces the previous one with the same tag.
  for (const content of ["您有新客户", "您有新客户", "下午两点沟通"]) await showPushNotification({ extra: { content } });
  const [first, again, other] = showNotification.mock.calls.map(([, { tag }]) => tag);
  expect(first).toBeTruthy();
  expect([again === first, other === first]).toEqual([true, false]);
});
