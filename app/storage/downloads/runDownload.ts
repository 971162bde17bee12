import { GlobalNotification } from "@/common/GlobalNotification";
import type { StatementResult } from "../database/SQLite";
import { alertStorageFull } from "./alertStorageFull";
import { downloadFile } from "./downloadFile";
import { downloadProgressEvents } from "./downloadProgressEvents";
import { type Download, DownloadQueue } from "./DownloadQueue";
import { type Course, type Media, signedInUserId } from "./downloadRecords";
import { status } from "./status";

const running = DownloadQueue.getInstance();

export const downloadKey = ({ userId, courseId, id }: Pick<Media, "userId" | "courseId" | "id">) => [userId, courseId, id ?? ""].join("/");

interface DownloadRequest<Model> {
  key: string;
  address: string;
  record: Model;
  /** Updates the row, or inserts it if there is none. */
  saveRow(record: Model): Promise<StatementResult>;
  /** Updates the row. Does nothing if it has been deleted. */
  updateRow(record: Model): Promise<unknown>;
}

/** Runs a download, unless it is running already. Resolves when it has ended and its row has been updated. */
export async function runDownload<Model extends Course | Media>(request: DownloadRequest<Model>): Promise<void> {
  const { key, record } = request;
  const isSignedIn = record.userId !== undefined;
  if (running.has(key) || !isSignedIn) return;
  const download: Download = {};
  running.set(key, download);
  download.ended = performDownload(request, download).finally(() => running.delete(key));
  await download.ended;
}

async function performDownload<Model extends Course | Media>(request: DownloadRequest<Model>, download: Download): Promise<void> {
  const { address, record, saveRow, updateRow } = request;
  let lastUpdate: Promise<unknown> | undefined;
  Object.assign(record, { downloadStatus: status.start, received: 0, speed: 0 });
  const { success } = await saveRow(record);
  if (!success) alertStorageFull();
  // The adviser may have paused the download or signed out while it was being prepared.
  if (!success || download.isCancelled || (await signedInUserId()) !== record.userId) {
    downloadProgressEvents.emit(address, "cancel", undefined);
    return void (await updateRow(Object.assign(record, { downloadStatus: status.stop })));
  }
  GlobalNotification.updateOfflineCourseListeners("add");
  await downloadFile(
    address,
    String(record.path),
    (received, expected, fraction, onDisk) => {
      const speed = Math.abs(received - Number(record.received ?? 0));
      const totalSize = expected > 0 ? onDisk - received + expected : 0;
      const counters = { speed, totalSize, received, lastReceived: onDisk, progress: fraction };
      void updateRow(Object.assign(record, counters, { downloadStatus: status.downloading }));
    },
    (task) => (download.task = task),
    undefined,
    true,
    (downloadStatus, taskId) => (lastUpdate = updateRow(Object.assign(record, { downloadStatus, taskId }))),
  );
  await lastUpdate;
  if (record.downloadStatus === status.done) GlobalNotification.updateOfflineCourseListeners("add");
}

/** Stops a download, and resolves when nothing writes its file any more. Returns false if it wasn't running in this tab. */
export async function cancelDownload(key: string): Promise<boolean> {
  const download = running.get(key);
  if (!download) return false;
  download.isCancelled = true;
  download.task?.cancel();
  await download.ended;
  return true;
}
