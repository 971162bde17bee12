import { alert } from "../dialogs/alert";
import { keyValueStore } from "../keyValueStore";
import { fetchPage, readPage } from "./appPage";
import { downloadBuild, isBuild, isOutOfSpace, type Build, type DownloadProgress } from "./downloadBuild";
import { runningBuild } from "./runningBuild";
import { startAttempts } from "./startAttempts";
import { storedBuilds } from "./storedBuilds";

export type SyncStatus =
  | "checking for update"
  | "awaiting user action"
  | "downloading package"
  | "installing update"
  | "up to date"
  | "update ignored"
  | "update installed"
  | "unknown error";

interface Settings {
  deploymentKey: string;
  serverUrl: string;
  /** The id of the running build. It is empty in development, where the app isn't stored and gets no updates. */
  commitId: string;
}

interface SyncOptions {
  onStatus?: (status: SyncStatus) => void;
  onProgress?: (progress: DownloadProgress) => void;
  /**
   * Set after a screen has failed. Other screens may then contain unsaved input, so the offer warns of the restart, and even a
   * mandatory update can be refused.
   */
  isInUse?: boolean;
  /** Returns whether the calling screen has closed. If so, no update is offered, because nobody would see the progress of the download. */
  hasLeft?: () => boolean;
}

/** The time limit for loading `build.json`, which is a small file. */
const TIMEOUT_MS = 15_000;

/** After this time the app looks for a new build, in case the running one doesn't start. */
const MAX_START_MS = 30_000;

/**
 * Earlier builds store the id of the last installed build under this key, and never offer that build again. The key is removed,
 * so that an earlier build can offer it again after a rollback.
 */
const legacyInstalledKey = "tavix.update.installed";

let settings: Settings | undefined;
let isChecking = false;
/** The id of the build that the adviser has refused. It is offered again at the next start, or earlier if a screen fails (`isInUse`). */
let postponedId: string | undefined;
let startTimeout: ReturnType<typeof setTimeout> | undefined;

/** Updates the app to the newest build. Code is loaded only from the app's own origin. */
export const hotUpdate = {
  configure(newSettings: Settings): void {
    settings = newSettings;
    postponedId = undefined;
    if (!newSettings.commitId) return;
    // Without a network, the deployment's new settings are loaded at a later start.
    runningBuild.onStart(newSettings.commitId).catch(() => {});
    // Looks for a new build after a while. The screens that usually do so may never appear, for example if the running build can't
    // read the stored data.
    clearTimeout(startTimeout);
    startTimeout = setTimeout(() => {
      postponedId = undefined;
      void hotUpdate.sync();
    }, MAX_START_MS);
  },

  /** Call it when the first screen can be shown. From then on, the running build counts as working, and later starts may use it. */
  async notifyAppReady(): Promise<void> {
    clearTimeout(startTimeout);
    if (!settings?.commitId) return;
    const { commitId } = settings;
    await keyValueStore.remove(legacyInstalledKey);
    // Without a network or storage space, the next start tries this again.
    await startAttempts.succeed(commitId).catch(() => {});
    await runningBuild.onReady(commitId, newestBuild).catch(() => {});
  },

  /** Returns the newest build, or null if it is the running one or has failed to start. Rejects if the server can't be reached. */
  async check(): Promise<Build | null> {
    if (!settings?.commitId) return null;
    const build = await newestBuild();
    const isKnown = build.commitId === settings.commitId || (await startAttempts.isGivenUp(build.commitId));
    return isKnown ? null : build;
  },

  download: downloadBuild,

  /** Restarts the app with the build. */
  async install({ commitId }: Build): Promise<void> {
    if (storedBuilds.isPossible()) return storedBuilds.tryOnce(commitId);
    await assertServerReachable();
    await startAttempts.increment(commitId);
    location.reload();
  },

  /** Reloads the app. If the server can't be reached, rejects instead, because the phone may not have stored any build. */
  async restart(): Promise<void> {
    await assertServerReachable();
    location.reload();
  },

  /** Checks, asks the adviser, downloads and installs. */
  async sync({ onStatus = () => {}, onProgress, isInUse = false, hasLeft = () => false }: SyncOptions = {}): Promise<void> {
    // An earlier call is about to offer the same update.
    if (isChecking) return;
    isChecking = true;
    try {
      onStatus("checking for update");
      const build = await hotUpdate.check().finally(() => (isChecking = false));
      if (!build) return onStatus("up to date");
      const isPostponed = build.commitId === postponedId && !build.isMandatory && !isInUse;
      if (isPostponed || hasLeft()) return onStatus("update ignored");
      onStatus("awaiting user action");
      if (!(await isWanted(build, isInUse))) {
        postponedId = build.commitId;
        return onStatus("update ignored");
      }
      await downloadAndInstall(build, onStatus, onProgress);
    } catch {
      onStatus("unknown error");
    }
  },
};

/** Downloads and installs a build that the adviser has agreed to, and offers to try again after a failure. */
async function downloadAndInstall(
  build: Build,
  onStatus: (status: SyncStatus) => void,
  onProgress: SyncOptions["onProgress"],
): Promise<void> {
  try {
    onStatus("downloading package");
    await hotUpdate.download(build, { onProgress });
    onStatus("installing update");
    await hotUpdate.install(build);
    onStatus("update installed");
  } catch (error) {
    // This status makes the screen close its progress dialog.
    onStatus("unknown error");
    if (!(await wantsAnotherTry(error))) return;
    // Checks again, because the server may no longer have this build.
    const newest = await hotUpdate.check().catch(() => build);
    if (newest) await downloadAndInstall(newest, onStatus, onProgress);
  }
}

async function assertServerReachable(): Promise<void> {
  if (!(await readPage(await fetchPage()))) throw new Error("服务器没有应答");
}

async function newestBuild(): Promise<Build> {
  const { serverUrl, deploymentKey } = settings!;
  const address = `${serverUrl}/build.json?deploymentKey=${encodeURIComponent(deploymentKey)}`;
  const reply = await fetch(address, { cache: "no-cache", signal: AbortSignal.timeout(TIMEOUT_MS) });
  const build: unknown = await reply.json();
  if (!isBuild(build)) throw new Error("更新信息有误");
  return build;
}

function isWanted({ isMandatory }: Build, isInUse: boolean): Promise<boolean> {
  const news = "发现有新版本，需要更新";
  if (isInUse) return ask(news, "更新后应用会重新启动，未保存的内容将丢失", "确定");
  return ask("", news, "确定", !isMandatory);
}

/** Asks whether to try again. If not, the running build stays in use, even if the update is mandatory. */
function wantsAnotherTry(error: unknown): Promise<boolean> {
  const reason = isOutOfSpace(error) ? "手机存储空间不足，请清理后重试" : "请检查网络后重试";
  return ask("更新未完成", `${reason}。也可以继续使用当前版本，稍后再更新`, "重试");
}

function ask(title: string, message: string, accept: string, canRefuse = true): Promise<boolean> {
  return new Promise((resolve) => {
    const refusal = { text: "取消", style: "cancel" as const, onPress: () => resolve(false) };
    const acceptance = { text: accept, onPress: () => resolve(true) };
    alert(title, message, canRefuse ? [refusal, acceptance] : [acceptance], { cancelable: false });
  });
}
