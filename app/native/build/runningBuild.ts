import { keyValueStore } from "../keyValueStore";
import { whenIdle } from "../whenIdle";
import { PAGE, TRY_NEXT } from "./buildStores";
import { downloadBuild, fetchFiles, type Build } from "./downloadBuild";
import { keptBuild } from "./keptBuild";

/** The build whose pictures the browser's own cache has. */
const picturesKey = "tavix.update.pictures";

let isUp = false;

/** Looks after the build that this page runs, so that later starts need no network for it. */
export const runningBuild = {
  async began(commitId: string): Promise<void> {
    if (!keptBuild.isPossible()) return;
    keptBuild.hold(commitId);
    if (location.search === TRY_NEXT) history.replaceState(history.state, "", PAGE);
    await whenIdle();
    if (!(await keptBuild.renewSettings(commitId))) return;
    // Whoever has touched the page may have begun something. And a server that says something else each time is
    // followed once only.
    const [start] = performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
    if (navigator.userActivation?.hasBeenActive === false && start?.type !== "reload") location.reload();
  },

  async cameUp(commitId: string, newestBuild: () => Promise<Build>): Promise<void> {
    // What comes up later are other screens. By then another tab may have chosen another build.
    if (isUp) return;
    isUp = true;
    if (!keptBuild.isPossible()) return fetchPictures(commitId, newestBuild);
    if (await keptBuild.isStart(commitId)) return;
    if (!(await keptBuild.isWhole(commitId))) {
      await whenIdle();
      const build = await newestBuild();
      // The server has gone on, and the adviser will be asked.
      if (build.commitId !== commitId) return;
      await downloadBuild(build);
    }
    await keptBuild.startWith(commitId);
  },
};

/** So that no screen waits for them on a slow network. */
async function fetchPictures(commitId: string, newestBuild: () => Promise<Build>): Promise<void> {
  if ((await keyValueStore.get(picturesKey)) === commitId) return;
  await whenIdle();
  const { files } = await newestBuild();
  await fetchFiles(files.filter(({ path }) => path.endsWith(".svg")));
  await keyValueStore.set(picturesKey, commitId);
}
