import { GlobalNotification } from "@/common/GlobalNotification";
import { downloadMedia as transfer } from "./downloadMedia";
import { DownloadQueue, type TransferTask } from "./DownloadQueue";
import type { Course, Media } from "./downloadRecords";
import { status } from "./status";

interface Download {
  task?: TransferTask;
  isDropped?: boolean;
}

/** The downloads of this tab, by the media row they write. */
const running = new Map<string, Download>();

export const downloadKey = ({ userId, courseId, id }: Pick<Media, "userId" | "courseId" | "id">) => [userId, courseId, id ?? ""].join("/");

interface DownloadRequest<Model> {
  key: string;
  address: string;
  record: Model;
  /** Writes the row, whether it exists or not. */
  save(record: Model): Promise<unknown>;
  /** Writes the row as long as it exists. */
  report(record: Model): Promise<unknown>;
}

/** Settles when the transfer has ended and its row says so. A download that already runs is left alone. */
export async function runDownload<Model extends Course | Media>(request: DownloadRequest<Model>): Promise<void> {
  const { key, address, record, save, report } = request;
  if (running.has(key)) return;
  const download: Download = {};
  running.set(key, download);
  let reported: Promise<unknown> | undefined;
  try {
    Object.assign(record, { downloadStatus: status.start, received: 0, speed: 0 });
    await save(record);
    if (download.isDropped) return;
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
      (state, taskId, task) => {
        if (state === status.start) DownloadQueue.getInstance().set(taskId, task);
        if (state === status.done || state === status.stop) DownloadQueue.getInstance().delete(taskId);
        reported = report(Object.assign(record, { downloadStatus: state, taskId }));
      },
    );
    await reported;
    if (record.downloadStatus === status.done) GlobalNotification.updateOfflineCourseListeners("add");
  } finally {
    running.delete(key);
  }
}

/** Ends a download of this tab, also one that waits for its first bytes. Settles when nothing writes to its file any more. */
export function dropDownload(key: string): Promise<void> {
  const download = running.get(key);
  if (!download) return Promise.resolve();
  download.isDropped = true;
  return new Promise((resolve) => (download.task ? download.task.cancel(resolve) : resolve()));
}
