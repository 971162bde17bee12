import { fetchPage, ownSettings, readPage, settingsIn, withSettings } from "./appPage";
import { NEXT, PAGE, START, storeOf, TRY_NEXT } from "./buildStores";
import buildWorker from "./buildWorker.ts?worker&url";
import { startAttempts } from "./startAttempts";

const WORKER_TIMEOUT_MS = 15_000;

/**
 * The builds that are stored on the phone, each in its own store, and the service worker that returns them. Without service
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
      navigator.locks.request(storeOf(commitId), { mode: "shared" }, keep).catch(reject);
    });
  },

  /**
   * Reloads the page, this one time with another build or other settings. `startWith` keeps them once the page has started.
   * `startAttempts` counts the attempts under the given id.
   */
  async tryOnce(commitId: string, attemptId = commitId): Promise<void> {
    await copyPage(storeOf(commitId), NEXT);
    await startAttempts.increment(attemptId);
    history.replaceState(history.state, "", TRY_NEXT);
    location.reload();
  },

  /** From now on, the app starts with this build. */
  async startWith(commitId: string): Promise<void> {
    await copyPage(storeOf(commitId), START);
    await storedBuilds.deleteUnused();
  },

  /** Deletes all builds, also incomplete ones, except for those that run in a tab and the one that the app starts with. */
  async deleteUnused(): Promise<void> {
    const start = storeOf((await settingsOf(START))?.app?.commitId ?? "");
    const builds = (await caches.keys()).filter((name) => name.startsWith(storeOf("")) && name !== start);
    for (const build of builds) await navigator.locks.request(build, { ifAvailable: true }, (lock) => lock && caches.delete(build));
  },

  isWhole: async (commitId: string): Promise<boolean> => (await pageIn(storeOf(commitId))) !== undefined,

  isStart: async (commitId: string): Promise<boolean> => (await settingsOf(START))?.app?.commitId === commitId,

  /** Returns whether the running page is the one in the build's store, and the app still starts with another one. */
  isOnTrial: async (commitId: string): Promise<boolean> => (await isRunning(storeOf(commitId))) && !(await isRunning(START)),

  /** Returns whether the build's store contains another page than the running one. */
  hasOtherPage: async (commitId: string): Promise<boolean> => !(await isRunning(storeOf(commitId))),

  /**
   * Updates the page in the build's store, which `tryOnce` uses, with the deployment's current settings and headers. Returns
   * whether they have changed. If so, the attempts with this id start again from zero.
   */
  async renewPage(commitId: string, attemptId: string): Promise<boolean> {
    const reply = await pageIn(storeOf(commitId));
    const kept = reply && (await readPage(reply));
    if (!kept) return false;
    const fresh = await fetchPageFor(commitId);
    if (!fresh || hasSameSettings(fresh, kept)) return false;
    // Settings and headers that differ in every response are ignored.
    const again = await fetchPageFor(commitId);
    if (!again || !hasSameSettings(fresh, again)) return false;
    const { text } = fresh.isSameBuild ? fresh : kept;
    // Must happen before the page is stored. Otherwise the page would never be tried if the app is closed in between.
    await startAttempts.reset(attemptId);
    await putPage(storeOf(commitId), new Response(withSettings(text, fresh.settings), { headers: fresh.headers }));
    return true;
  },
};

const hasSameSettings = (one: { settings: object }, other: { settings: object }) =>
  JSON.stringify(one.settings) === JSON.stringify(other.settings);

/** Loads the server's page with its settings for this build. They are the same even if the server has a newer build by now. */
async function fetchPageFor(commitId: string) {
  const page = await readPage(await fetchPage());
  if (!page) return undefined;
  const { app } = page.settings;
  return { ...page, settings: { ...page.settings, app: { ...app, commitId } }, isSameBuild: app?.commitId === commitId };
}

/** Returns whether the running page is the one in the store. */
const isRunning = async (store: string) => JSON.stringify(await settingsOf(store)) === JSON.stringify(ownSettings());

const pageIn = (store: string) => caches.match(PAGE, { cacheName: store });

async function settingsOf(store: string) {
  const page = await pageIn(store);
  return page && settingsIn(await page.text());
}

async function putPage(store: string, page: Response): Promise<void> {
  await (await caches.open(store)).put(PAGE, page);
}

async function copyPage(from: string, to: string): Promise<void> {
  const page = await pageIn(from);
  if (!page) throw new Error("更新包不完整");
  await putPage(to, page);
}
