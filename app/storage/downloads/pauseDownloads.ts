import { DownloadQueue } from "./DownloadQueue";
import { cancelDownload } from "./runDownload";

/**
 * Pauses all downloads of this tab. Call it after each sign-out: screens find transfers by their address, so the next adviser
 * would see them as their own.
 */
export async function pauseDownloads(): Promise<void> {
  await Promise.all([...DownloadQueue.getInstance().keys()].map(cancelDownload));
}
