import { alert } from "./alert";
import { downloadBuild, isBuild, type Build, type DownloadProgress } from "./downloadBuild";
import { keyValueStore } from "./keyValueStore";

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
  /** The build that is running; one without an id, as in development, is never replaced. */
  commitId: string;
}

interface SyncOptions {
  dialog: { title: string; message: string; install: string; ignore: string };
  onStatus: (status: SyncStatus) => void;
  onProgress: (progress: DownloadProgress) => void;
}

/** The build that the last installation was to bring. */
const installedKey = "tavix.update.installed";

let settings: Settings | undefined;

/** Brings the newest build of the app. All code comes from the app's own origin, by loading the page again. */
export const hotUpdate = {
  configure(wanted: Settings): void {
    settings = wanted;
  },

  /** The running build works. One that was installed and never got this far isn't offered again. */
  async notifyAppReady(): Promise<void> {
    if (settings?.commitId && settings.commitId === (await keyValueStore.get(installedKey))) await keyValueStore.remove(installedKey);
  },

  /** The newest build, or null when it is the running one. Rejects when the server can't say. */
  async check(): Promise<Build | null> {
    if (!settings?.commitId) return null;
    const address = `${settings.serverUrl}/build.json?deploymentKey=${encodeURIComponent(settings.deploymentKey)}`;
    const build: unknown = await (await fetch(address, { cache: "no-store" })).json();
    if (!isBuild(build)) throw new Error("更新信息有误");
    const isKnown = build.commitId === settings.commitId || build.commitId === (await keyValueStore.get(installedKey));
    return isKnown ? null : build;
  },

  download: downloadBuild,

  async install({ commitId }: Build): Promise<void> {
    await keyValueStore.set(installedKey, commitId);
    location.reload();
  },

  /** Checks, asks the adviser, downloads and installs. Failures are told by the status alone. */
  async sync({ dialog, onStatus, onProgress }: SyncOptions): Promise<void> {
    try {
      onStatus("checking for update");
      const build = await hotUpdate.check();
      if (!build) return onStatus("up to date");
      onStatus("awaiting user action");
      if (!(await isWanted(dialog, build.isMandatory))) return onStatus("update ignored");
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

function isWanted({ title, message, install, ignore }: SyncOptions["dialog"], isMandatory = false): Promise<boolean> {
  return new Promise((resolve) => {
    const putOff = { text: ignore, style: "cancel" as const, onPress: () => resolve(false) };
    const accept = { text: install, onPress: () => resolve(true) };
    alert(title, message, isMandatory ? [accept] : [putOff, accept], { cancelable: false });
  });
}
