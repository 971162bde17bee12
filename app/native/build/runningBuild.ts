import { keyValueStore } from "../keyValueStore";
import { whenIdle } from "../whenIdle";
import { PAGE, TRY_NEXT } from "./buildCaches";
import { downloadBuild, fetchFiles, type Build } from "./downloadBuild";
import { startAttempts } from "./startAttempts";
import { storedBuilds } from "./storedBuilds";
import { whenNetworkIdle } from "./whenNetworkIdle";

/** The storage key for the id of the build whose pictures are in the browser's HTTP cache. */
const picturesKey = "tavix.update.pictures";

/** Leaves most connections to the app, which is in use during the download. */
const IN_BACKGROUND = { concurrency: 2 };

/** Returns the id under which `startAttempts` counts the starts with new settings. */
const renewalId = (commitId: string) => `${commitId} renewed`;

let isReady = false;

/** Stores the build that this page runs, so that later starts need no network. */
export const runningBuild = {
  async onStart(commitId: string): Promise<void> {
    if (!storedBuilds.isPossible()) return;
    if (location.search === TRY_NEXT) history.replaceState(history.state, "", PAGE);
    await storedBuilds.lock(commitId);
    await tryRenewedPage(commitId);
    await whenIdle();
    if (await storedBuilds.renewPage(commitId, renewalId(commitId))) await tryRenewedPage(commitId);
  },

  async onReady(commitId: string, newestBuild: () => Promise<Build>): Promise<void> {
    // Ignores later calls, which come from other screens. By then, another tab may have chosen another build.
    if (isReady) return;
    isReady = true;
    if (!storedBuilds.isPossible()) return fetchPictures(commitId, newestBuild);
    if (await storedBuilds.isOnTrial(commitId)) return endTrial(commitId);
    if (await storedBuilds.isStartBuild(commitId)) return;
    await whenNetworkIdle();
    const build = await newestBuild();
    // The server has a newer build by now, which will be offered to the adviser.
    if (build.commitId !== commitId) return;
    await downloadBuild(build, IN_BACKGROUND);
    await storedBuilds.startWith(commitId);
  },
};

async function endTrial(commitId: string): Promise<void> {
  try {
    await storedBuilds.startWith(commitId);
    await startAttempts.succeed(renewalId(commitId));
  } catch {
    // The phone is full. The next start uses the previous page again, and then tries this one once more.
    await startAttempts.reset(renewalId(commitId));
  }
}

/** Reloads the page if new settings are still to be tried. If a reload would disturb the adviser, the next start tries them. */
async function tryRenewedPage(commitId: string): Promise<void> {
  if (!(await startAttempts.isPending(renewalId(commitId))) || !(await storedBuilds.hasOtherPage(commitId))) return;
  // Doesn't reload after the adviser's first touch, because unsaved input would be lost. Doesn't reload twice in a row either,
  // because settings that change with every response would cause endless reloads.
  const [start] = performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
  if (navigator.userActivation?.hasBeenActive !== false || start?.type === "reload") return;
  await storedBuilds.tryOnce(commitId, renewalId(commitId));
}

/** Loads all pictures into the browser's HTTP cache, so that no screen has to wait for them on a slow network. */
async function fetchPictures(commitId: string, newestBuild: () => Promise<Build>): Promise<void> {
  if ((await keyValueStore.get(picturesKey)) === commitId) return;
  await whenNetworkIdle();
  const { files } = await newestBuild();
  await fetchFiles(
    files.filter(({ path }) => path.endsWith(".svg")),
    IN_BACKGROUND,
  );
  await keyValueStore.set(picturesKey, commitId);
}
