import { PAGE, TAPPED_NOTIFICATION } from "../build/buildCaches";

/**
 * A stored message expires after this time. Older builds never open stored messages. Without the limit, a message that was
 * stored while such a build was running would open after the next update, perhaps weeks later.
 */
const VALID_MS = 10 * 60 * 1000;

/** Stores the push message of a notification that was tapped while the app was closed. There is at most one. */
export const tappedNotification = {
  /** Never rejects: if the message can't be stored, the app opens on its main screen. */
  async store(message: unknown): Promise<void> {
    try {
      const headers = { Date: new Date().toUTCString() };
      const cache = await caches.open(TAPPED_NOTIFICATION);
      await cache.put(PAGE, new Response(JSON.stringify(message ?? null), { headers }));
    } catch {
      // The adviser also finds the message among the reminders.
    }
  },

  /** Removes the message and returns it. If several tabs call this, only one gets it. */
  async take(): Promise<unknown> {
    try {
      const stored = await caches.match(PAGE, { cacheName: TAPPED_NOTIFICATION });
      if (!stored || !(await caches.delete(TAPPED_NOTIFICATION))) return undefined;
      const age = Date.now() - Date.parse(stored.headers.get("Date") ?? "");
      return age < VALID_MS ? await stored.json() : undefined;
    } catch {
      return undefined;
    }
  },
};
