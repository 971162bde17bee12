import { fetchPage, ownSettings, readPage, settingsIn, withSettings } from "./appPage";
import { NEXT_CACHE, PAGE, START_CACHE, cacheNameOf, TRY_NEXT } from "./buildCaches";
import buildWorker from "./buildWorker.ts?worker&url";
import { startAttempts } from "./startAttempts";

const WORKER_TIMEOUT_MS = 15_000;

/**
 * The builds that are stored on the phone, each in its own cache, and the service worker that returns them. Without service
 * workers, such as in pages that another machine serves without TLS, every start loads the app from the server.
 */
export const storedBuilds = {
  isPossible: (): boolean => "serviceWorker" in navigator,

  async startWorker(): Promise<void> {
    await navigator.serviceWorker.register(buildWorker);
    // `ready` never settles if the installation of the worker fails.
    const giveUp = new Promise((_resolve, reject) => void setTimeout(() => reject(new Error("更新服务未能启动")), WORKER_TIMEOUT_MS));
    await Promise.race([navigator.serviceWorker.ready, giveUp]);
  },

  /** Prevents `deleteUnused` from deleting the build until this page closes. */
  lock(commitId: string): Promise<void> {
    return new Promise((resolve, reject) => {
      const keep = () => {
        resolve();
        return new Promise(() => {});
      };
      navigator.locks.request(cacheNameOf(commitId), { mode: "shared" }, keep).catch(reject);
    });
  },

  /**
   * Reloads the app with the page in this build's cache: another build, or the same one with other settings. Later starts use
   * that page only after a call of `startWith`. `startAttempts` counts the attempts under the given id.
   */
  async tryOnce(commitId: string, attemptId = commitId): Promise<void> {
    await copyPage(cacheNameOf(commitId), NEXT_CACHE);
    await startAttempts.increment(attemptId);
    history.replaceState(history.state, "", TRY_NEXT);
    location.reload();
  },

  /** From now on, the app starts with this build. */
  async startWith(commitId: string): Promise<void> {
    await copyPage(cacheNameOf(commitId), START_CACHE);
    await storedBuilds.deleteUnused();
  },

  /** Deletes all builds, also incomplete ones, except for those that a tab runs or downloads, and the one that the app starts with. */
  async deleteUnused(): Promise<void> {
    const start = cacheNameOf((await settingsOf(START_CACHE))?.app?.commitId ?? "");
    const builds = (await caches.keys()).filter((name) => name.startsWith(cacheNameOf("")) && name !== start);
    for (const build of builds) await navigator.locks.request(build, { ifAvailable: true }, (lock) => lock && caches.delete(build));
  },

  /** Returns whether a tab runs or downloads another build than this one, or the app still starts with another one. */
  async isOtherInUse(commitId: string): Promise<boolean> {
    const start = storedBuilds.isPossible() ? (await settingsOf(START_CACHE))?.app?.commitId : undefined;
    if (start !== undefined && start !== commitId) return true;
    const { held = [] } = (await navigator.locks?.query()) ?? {};
    return held.some(({ name = "" }) => name.startsWith(cacheNameOf("")) && name !== cacheNameOf(commitId));
  },

  isComplete: async (commitId: string): Promise<boolean> => (await pageIn(cacheNameOf(commitId))) !== undefined,

  isStartBuild: async (commitId: string): Promise<boolean> => (await settingsOf(START_CACHE))?.app?.commitId === commitId,

  /** Returns whether the running page is the one in the build's cache, while the app still starts with another page. */
  isOnTrial: async (commitId: string): Promise<boolean> => (await isRunning(cacheNameOf(commitId))) && !(await isRunning(START_CACHE)),

  /** Returns whether the build's cache contains another page than the running one. */
  hasOtherPage: async (commitId: string): Promise<boolean> => !(await isRunning(cacheNameOf(commitId))),

  /**
   * Updates the page in the build's cache with the deployment's current settings and headers. Returns whether they have
   * changed. If so, the attempts to start the page are counted from zero again, under this id.
   */
  async renewPage(commitId: string, attemptId: string): Promise<boolean> {
    const reply = await pageIn(cacheNameOf(commitId));
    const stored = reply && (await readPage(reply));
    if (!stored) return false;
    const fresh = await fetchPageFor(commitId);
    if (!fresh || hasSameSettings(fresh, stored)) return false;
    // Loads the page a second time, to ignore settings and headers that differ in every response.
    const again = await fetchPageFor(commitId);
    if (!again || !hasSameSettings(fresh, again)) return false;
    const { text } = fresh.isSameBuild ? fresh : stored;
    // Must happen before the page is stored. Otherwise the page would never be tried if the app is closed in between.
    await startAttempts.reset(attemptId);
    await putPage(cacheNameOf(commitId), new Response(withSettings(text, fresh.settings), { headers: fresh.headers }));
    return true;
  },
};

const hasSameSettings = (one: { settings: object }, other: { settings: object }) =>
  JSON.stringify(one.settings) === JSON.stringify(other.settings);

/**
 * Loads the server's page, and puts this build's id into its settings. The other settings apply to all builds, even if the
 * server has a newer one by now.
 */
async function fetchPageFor(commitId: string) {
  const page = await readPage(await fetchPage());
  if (!page) return undefined;
  const { app } = page.settings;
  return { ...page, settings: { ...page.settings, app: { ...app, commitId } }, isSameBuild: app?.commitId === commitId };
}

/** Returns whether the running page is the one in the cache. */
const isRunning = async (cacheName: string) => JSON.stringify(await settingsOf(cacheName)) === JSON.stringify(ownSettings());

const pageIn = (cacheName: string) => caches.match(PAGE, { cacheName });

async function settingsOf(cacheName: string) {
  const page = await pageIn(cacheName);
  return page && settingsIn(await page.text());
}

async function putPage(cacheName: string, page: Response): Promise<void> {
  await (await caches.open(cacheName)).put(PAGE, page);
}

async function copyPage(from: string, to: string): Promise<void> {
  const page = await pageIn(from);
  if (!page) throw new Error("更新包不完整");
  await putPage(to, page);
}
