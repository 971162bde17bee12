import { fetchPage, ownSettings, readPage, settingsIn, withSettings } from "./appPage";
import { NEXT, PAGE, START, storeOf, TRY_NEXT } from "./buildStores";
import buildWorker from "./buildWorker.ts?worker&url";
import { startAttempts } from "./startAttempts";

const PATIENCE_MS = 15_000;

/**
 * The builds that the phone keeps, each whole in a store of its own, and the worker that hands them out. Where the
 * browser has no such worker, as for a page that another machine serves without TLS, every start asks the server.
 */
export const keptBuild = {
  isPossible: (): boolean => "serviceWorker" in navigator,

  async startWorker(): Promise<void> {
    await navigator.serviceWorker.register(buildWorker);
    // If its installation fails, it is never ready.
    const giveUp = new Promise((_resolve, reject) => void setTimeout(() => reject(new Error("更新服务未能启动")), PATIENCE_MS));
    await Promise.race([navigator.serviceWorker.ready, giveUp]);
  },

  /** The build's files stay for as long as this page lives, whatever other tabs start with. */
  hold(commitId: string): Promise<void> {
    return new Promise((resolve, reject) => {
      const keep = () => {
        resolve();
        return new Promise(() => {});
      };
      navigator.locks.request(storeOf(commitId), { mode: "shared" }, keep).catch(reject);
    });
  },

  /** Loads the page again, this once with another build or other settings. They stay when the page has come up. */
  async tryOnce(commitId: string, attempt = commitId): Promise<void> {
    await copyPage(storeOf(commitId), NEXT);
    await startAttempts.begin(attempt);
    history.replaceState(history.state, "", TRY_NEXT);
    location.reload();
  },

  /** From now on the app starts with this build. */
  async startWith(commitId: string): Promise<void> {
    await copyPage(storeOf(commitId), START);
    await keptBuild.deleteUnused();
  },

  /** Deletes the builds, whole or not, that neither a tab runs nor the next start needs. */
  async deleteUnused(): Promise<void> {
    const start = storeOf((await settingsOf(START))?.app?.commitId ?? "");
    const builds = (await caches.keys()).filter((name) => name.startsWith(storeOf("")) && name !== start);
    for (const build of builds) await navigator.locks.request(build, { ifAvailable: true }, (lock) => lock && caches.delete(build));
  },

  isWhole: async (commitId: string): Promise<boolean> => (await pageIn(storeOf(commitId))) !== undefined,

  isStart: async (commitId: string): Promise<boolean> => (await settingsOf(START))?.app?.commitId === commitId,

  /** Whether the running page is the one that the build's store holds, and not yet the one that the app starts with. */
  isOnTrial: async (commitId: string): Promise<boolean> => (await isRunning(storeOf(commitId))) && !(await isRunning(START)),

  /** Whether the build's store holds another page than the running one. */
  hasOtherPage: async (commitId: string): Promise<boolean> => !(await isRunning(storeOf(commitId))),

  /**
   * Puts the deployment's present settings and headers into the build's own page, from which `tryOnce` starts. Returns
   * whether they have changed. Then the attempts begin anew.
   */
  async renewPage(commitId: string, attempt: string): Promise<boolean> {
    const reply = await pageIn(storeOf(commitId));
    const kept = reply && (await readPage(reply));
    if (!kept) return false;
    const fresh = await presentPage(commitId);
    if (!fresh || isSame(fresh, kept)) return false;
    // What differs at every response is no change.
    const again = await presentPage(commitId);
    if (!again || !isSame(fresh, again)) return false;
    const { text } = fresh.isSameBuild ? fresh : kept;
    // First, or a page that is stored right before the app is closed would never be tried.
    await startAttempts.reset(attempt);
    await putPage(storeOf(commitId), new Response(withSettings(text, fresh.settings), { headers: fresh.headers }));
    return true;
  },
};

const isSame = (one: { settings: object }, other: { settings: object }) => JSON.stringify(one.settings) === JSON.stringify(other.settings);

/** The server may have a newer build by now. Its settings are those of this one, too. */
async function presentPage(commitId: string) {
  const page = await readPage(await fetchPage());
  if (!page) return undefined;
  const { app } = page.settings;
  return { ...page, settings: { ...page.settings, app: { ...app, commitId } }, isSameBuild: app?.commitId === commitId };
}

/** Whether the running page is the one in the store. */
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
