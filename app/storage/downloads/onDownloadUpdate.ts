import { downloadProgressEvents } from "./downloadProgressEvents";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { status } from "./status";

/** What a transfer changes in the row of its file. */
export type TransferNews = Partial<Pick<OfflineCourseMediaRow, "downloadStatus" | "lastReceived" | "totalSize" | "progress">>;

/** Reports the progress of the download from this address, a moment before its row does. Returns a function that ends that. */
export function onDownloadUpdate(address: string, onNews: (news: TransferNews) => void): () => void {
  const stops = [
    downloadProgressEvents.on(address, "progress", ({ received, total }) =>
      onNews({
        downloadStatus: status.downloading,
        lastReceived: received,
        totalSize: total,
        progress: (total > 0 ? received / total : 0).toFixed(2),
      }),
    ),
    downloadProgressEvents.on(address, "done", () => onNews({ downloadStatus: status.done, progress: "1.00" })),
    downloadProgressEvents.on(address, "cancel", () => onNews({ downloadStatus: status.stop })),
  ];
  return () => stops.forEach((stop) => stop());
}
