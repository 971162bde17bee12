import type { Unsubscribe } from "@/native/createSignal";
import { downloadProgressEvents } from "./downloadProgressEvents";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { status } from "./status";

/** The fields of a media row that change during its download. */
export type TransferUpdate = Partial<Pick<OfflineCourseMediaRow, "downloadStatus" | "lastReceived" | "totalSize" | "progress">>;

/** Calls `onUpdate` with the progress of the download from this address, slightly before its row is updated. */
export function onDownloadUpdate(address: string, onUpdate: (update: TransferUpdate) => void): Unsubscribe {
  const stops = [
    downloadProgressEvents.on(address, "progress", ({ received, total }) =>
      onUpdate({
        downloadStatus: status.downloading,
        lastReceived: received,
        totalSize: total,
        progress: (total > 0 ? received / total : 0).toFixed(2),
      }),
    ),
    downloadProgressEvents.on(address, "done", () => onUpdate({ downloadStatus: status.done, progress: "1.00" })),
    downloadProgressEvents.on(address, "cancel", () => onUpdate({ downloadStatus: status.stop })),
  ];
  return () => stops.forEach((stop) => stop());
}
