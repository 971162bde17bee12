import { OPENED, PAGE } from "../build/buildStores";

/** Browsers have no such storage for a page without TLS, and no notices either. */
const isPossible = () => "caches" in globalThis;

/** Stores the push message whose notice was tapped while the app couldn't open it. There is one at most. */
export const tappedNotice = {
  async store(message: unknown): Promise<void> {
    if (isPossible()) await (await caches.open(OPENED)).put(PAGE, new Response(JSON.stringify(message ?? null)));
  },

  /** Removes the message and returns it. Of several tabs only one gets it. */
  async take(): Promise<unknown> {
    const stored = isPossible() && (await caches.match(PAGE, { cacheName: OPENED }));
    return stored && (await caches.delete(OPENED)) ? stored.json() : undefined;
  },
};
