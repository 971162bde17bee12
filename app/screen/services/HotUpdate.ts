import type { DownloadProgress } from "@/native/build/downloadBuild";
import type { SyncStatus } from "@/native/build/hotUpdate";

interface Host {
  DownloadDialog: { showProgress(progress: DownloadProgress): void } | null;
  showDownloadDialog(): void;
  dismissDownloadDialog(): void;
}

/** Shows the progress of a new build while it downloads. */
export class HotUpdate {
  readonly #host: Host;

  constructor(host: Host) {
    this.#host = host;
  }

  statusDidChange(status: SyncStatus): void {
    if (status === "downloading package") this.#host.showDownloadDialog();
    if (status === "update ignored" || status === "unknown error") this.#host.dismissDownloadDialog();
  }

  downloadDidProgress(progress: DownloadProgress): void {
    this.#host.DownloadDialog?.showProgress(progress);
  }
}
