import { fetchPage, ownSettings, settingsIn, withSettings } from "./appPage";
import { NEXT, PAGE, START, storeOf, TRY_NEXT } from "./buildStores";
import buildWorker from "./buildWorker.ts?worker&url";

/**
 * The builds that the phone keeps, each whole in a store of its own, and the worker that hands them out. Where the
 * browser has no such worker, as for a page that another machine serves without TLS, every start asks the server.
 */
export const keptBuild = {
  isPossible: (): boolean => "serviceWorker" in navigator,

  async startWorker(): Promise<void> {
    await navigator.serviceWorker.register(buildWorker);
    await navigator.serviceWorker.ready;
  },

  /** The build's files stay for as long as this page lives, whatever other tabs start with. */
  hold(commitId: string): void {
    void navigator.locks.request(storeOf(commitId), { mode: "shared" }, () => new Promise(() => {}));
  },

  isWhole: async (commitId: string): Promise<boolean> => (await pageIn(storeOf(commitId))) !== undefined,

  /** Loads the page again, this once with another build. It takes the place of the one before when it has come up. */
  async tryOnce(commitId: string): Promise<void> {
    await copyPage(storeOf(commitId), NEXT);
    history.replaceState(history.state, "", TRY_NEXT);
    location.reload();
  },

  /** From now on the app starts with this build. Those that no tab runs any more go. */
  async startWith(commitId: string): Promise<void> {
    await copyPage(storeOf(commitId), START);
    const builds = (await caches.keys()).filter((name) => name.startsWith(storeOf("")));
    for (const build of builds) await navigator.locks.request(build, { ifAvailable: true }, (lock) => lock && caches.delete(build));
  },

  isStart: async (commitId: string): Promise<boolean> => isOfBuild(commitId, await startPage()),

  /**
   * Compares the settings that this page carries with the deployment's present ones. Where they differ, the next start
   * has the new ones, and the answer is true.
   */
  async renewSettings(commitId: string): Promise<boolean> {
    // A page from the server has them.
    if (!navigator.serviceWorker.controller) return false;
    const reply = await fetchPage();
    const fresh = settingsIn(await reply.text());
    // The server may have a newer build by now, or a network answers that wants a sign-in first.
    const settings = fresh && { ...fresh, app: { ...fresh.app, commitId } };
    if (!settings || JSON.stringify(settings) === JSON.stringify(ownSettings())) return false;
    const page = await startPage();
    if (!isOfBuild(commitId, page)) return false;
    await putPage(START, new Response(withSettings(page, settings), reply));
    return true;
  },
};

const pageIn = (store: string) => caches.match(PAGE, { cacheName: store });

const startPage = async () => (await (await pageIn(START))?.text()) ?? "";

const isOfBuild = (commitId: string, page: string) => settingsIn(page)?.app?.commitId === commitId;

async function putPage(store: string, page: Response): Promise<void> {
  await (await caches.open(store)).put(PAGE, page);
}

async function copyPage(from: string, to: string): Promise<void> {
  const page = await pageIn(from);
  if (page) await putPage(to, page);
}
