import { PAGE, TAPPED_NOTICE } from "../build/buildStores";

/** Earlier builds never take the message. It must not open after an update weeks later. */
const VALID_MS = 10 * 60 * 1000;

/** Stores the push message whose notice was tapped while the app couldn't open it. There is one at most. */
export const tappedNotice = {
  /** Never rejects: if the message can't be stored, the app opens on its main screen. */
  async store(message: unknown): Promise<void> {
    try {
      const headers = { Date: new Date().toUTCString() };
      const store = await caches.open(TAPPED_NOTICE);
      await store.put(PAGE, new Response(JSON.stringify(message ?? null), { headers }));
    } catch {
      // The message is among the adviser's reminders, too.
    }
  },

  /** Removes the message and returns it. Of several tabs only one gets it. */
  async take(): Promise<unknown> {
    try {
      const stored = await caches.match(PAGE, { cacheName: TAPPED_NOTICE });
      if (!stored || !(await caches.delete(TAPPED_NOTICE))) return undefined;
      const age = Date.now() - Date.parse(stored.headers.get("Date") ?? "");
      return age < VALID_MS ? await stored.json() : undefined;
    } catch {
      return undefined;
    }
  },
};
