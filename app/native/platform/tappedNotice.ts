import { OPENED, PAGE } from "../build/buildStores";

/** Pages of builds before this one leave the message where it is. It must not open weeks later, after an update. */
const VALID_MS = 10 * 60 * 1000;

/** Stores the push message whose notice was tapped while the app couldn't open it. There is one at most. */
export const tappedNotice = {
  /** Without room for the message, or without TLS, the app opens on its main screen. */
  async store(message: unknown): Promise<void> {
    try {
      await (
        await caches.open(OPENED)
      ).put(PAGE, new Response(JSON.stringify(message ?? null), { headers: { Date: new Date().toUTCString() } }));
    } catch {
      // The message is among the adviser's reminders, too.
    }
  },

  /** Removes the message and returns it. Of several tabs only one gets it. */
  async take(): Promise<unknown> {
    try {
      const stored = await caches.match(PAGE, { cacheName: OPENED });
      if (!stored || !(await caches.delete(OPENED))) return undefined;
      const age = Date.now() - Date.parse(stored.headers.get("Date") ?? "");
      return age < VALID_MS ? await stored.json() : undefined;
    } catch {
      return undefined;
    }
  },
};
