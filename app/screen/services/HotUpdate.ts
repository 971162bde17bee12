import type { DownloadProgress } from "@/native/downloadBuild";
import type { SyncStatus } from "@/native/hotUpdate";
import type { DownloadDialog } from "../DownloadDialog/DownloadDialog";

/** Shows the download of a new build for as long as it runs. */
export class HotUpdate {
  dialog: DownloadDialog | null = null;

  statusDidChange(status: SyncStatus): void {
    if (status === "downloading package") this.dialog?.show();
    if (status === "update ignored" || status === "unknown error") this.dialog?.hide();
  }

  downloadDidProgress(progress: DownloadProgress): void {
    this.dialog?.showProgress(progress);
  }
}
