import { alert } from "../dialogs/alert";
import { keyValueStore } from "../keyValueStore";
import { downloadBuild, isBuild, type Build, type DownloadProgress } from "./downloadBuild";
import { keptBuild } from "./keptBuild";
import { runningBuild } from "./runningBuild";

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
  /** The build that is running; one without an id, as in development, is neither kept nor replaced. */
  commitId: string;
}

interface Reports {
  onStatus?: (status: SyncStatus) => void;
  onProgress?: (progress: DownloadProgress) => void;
}

/** The news of a build is short. */
const PATIENCE_MS = 15_000;

/** The build that the last installation was to bring. */
const installedKey = "tavix.update.installed";

let settings: Settings | undefined;

/** Brings the newest build of the app. All code comes from the app's own origin. */
export const hotUpdate = {
  configure(wanted: Settings): void {
    settings = wanted;
    // Without a network the settings stay as they are.
    if (wanted.commitId) runningBuild.began(wanted.commitId).catch(() => {});
  },

  /** The running build works. One that was installed and never got this far isn't offered again. */
  async notifyAppReady(): Promise<void> {
    if (!settings?.commitId) return;
    const { commitId } = settings;
    if (commitId === (await keyValueStore.get(installedKey))) await keyValueStore.remove(installedKey);
    // What finds no network or no room now is tried again at the next start.
    await runningBuild.cameUp(commitId, newestBuild).catch(() => {});
  },

  /** The newest build, or null when it is the running one. Rejects when the server can't say. */
  async check(): Promise<Build | null> {
    if (!settings?.commitId) return null;
    const build = await newestBuild();
    const isKnown = build.commitId === settings.commitId || build.commitId === (await keyValueStore.get(installedKey));
    return isKnown ? null : build;
  },

  download: downloadBuild,

  /** Starts the app anew with the build. */
  async install({ commitId }: Build): Promise<void> {
    await keyValueStore.set(installedKey, commitId);
    if (keptBuild.isPossible()) await keptBuild.tryOnce(commitId);
    else location.reload();
  },

  /** Checks, asks the adviser, downloads and installs. Failures are told by the status alone. */
  async sync({ onStatus = () => {}, onProgress }: Reports = {}): Promise<void> {
    try {
      onStatus("checking for update");
      const build = await hotUpdate.check();
      if (!build) return onStatus("up to date");
      onStatus("awaiting user action");
      if (!(await isWanted(build))) return onStatus("update ignored");
      onStatus("downloading package");
      await hotUpdate.download(build, onProgress);
      onStatus("installing update");
      await hotUpdate.install(build);
      onStatus("update installed");
    } catch {
      onStatus("unknown error");
    }
  },
};

async function newestBuild(): Promise<Build> {
  const { serverUrl, deploymentKey } = settings!;
  const address = `${serverUrl}/build.json?deploymentKey=${encodeURIComponent(deploymentKey)}`;
  const reply = await fetch(address, { cache: "no-cache", signal: AbortSignal.timeout(PATIENCE_MS) });
  const build: unknown = await reply.json();
  if (!isBuild(build)) throw new Error("更新信息有误");
  return build;
}

function isWanted({ isMandatory }: Build): Promise<boolean> {
  return new Promise((resolve) => {
    const putOff = { text: "取消", style: "cancel" as const, onPress: () => resolve(false) };
    const accept = { text: "确定", onPress: () => resolve(true) };
    alert("", "发现有新版本，需要更新", isMandatory ? [accept] : [putOff, accept], { cancelable: false });
  });
}
