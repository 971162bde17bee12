import { GlobalNotification } from "@/common/GlobalNotification";
import type { StatementResult } from "../database/SQLite";
import { alertStorageFull } from "./alertStorageFull";
import { downloadMedia as transfer } from "./downloadMedia";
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
  save(record: Model): Promise<StatementResult>;
  /** Updates the row. Does nothing if it has been deleted. */
  report(record: Model): Promise<unknown>;
}

/** Runs a download, unless it is running already. Resolves when it has ended and its row has been updated. */
export async function runDownload<Model extends Course | Media>(request: DownloadRequest<Model>): Promise<void> {
  const { key, record } = request;
  const isSignedIn = record.userId !== undefined;
  if (running.has(key) || !isSignedIn) return;
  const download: Download = {};
  running.set(key, download);
  download.ended = carryOut(request, download).finally(() => running.delete(key));
  await download.ended;
}

async function carryOut<Model extends Course | Media>(request: DownloadRequest<Model>, download: Download): Promise<void> {
  const { address, record, save, report } = request;
  let reported: Promise<unknown> | undefined;
  Object.assign(record, { downloadStatus: status.start, received: 0, speed: 0 });
  const { success } = await save(record);
  if (!success) alertStorageFull();
  // A sign-out doesn't pause a download that is still being prepared.
  if (!success || download.isCancelled || (await signedInUserId()) !== record.userId) {
    downloadProgressEvents.emit(address, "cancel", undefined);
    return void (await report(Object.assign(record, { downloadStatus: status.stop })));
  }
  GlobalNotification.updateOfflineCourseListeners("add");
  await transfer(
    address,
    String(record.path),
    (received, expected, fraction, onDisk) => {
      const speed = Math.abs(received - Number(record.received ?? 0));
      const totalSize = expected > 0 ? onDisk - received + expected : 0;
      const counters = { speed, totalSize, received, lastReceived: onDisk, progress: fraction };
      void report(Object.assign(record, counters, { downloadStatus: status.downloading }));
    },
    (task) => (download.task = task),
    undefined,
    true,
    (downloadStatus, taskId) => (reported = report(Object.assign(record, { downloadStatus, taskId }))),
  );
  await reported;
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
