import type { FetchProgress } from "@/native/files/fetchMessages";
import { files } from "@/native/files/files";
import { newUUID } from "@/native/newUUID";
import { alertStorageFull } from "./alertStorageFull";
import { downloadProgressEvents } from "./downloadProgressEvents";
import type { TransferTask } from "./DownloadQueue";
import { mediaAddress } from "./mediaAddress";
import { type DownloadStatus, status } from "./status";

/**
 * `received` and `expected` count the bytes since the download was last started or resumed. `expected` is 0 if it is
 * unknown. `fraction` refers to the whole file, from "0.00" to "1.00". `onDisk` is the size of the file on the phone.
 */
export type OnTransferProgress = (received: number, expected: number, fraction: string, onDisk: number) => void;
export type OnTransferStatus = (state: DownloadStatus, taskId: string, task: TransferTask) => void;

/**
 * Downloads the file at `address` to `path`, or only the rest if it has been started before. Never rejects: `onStatus`
 * reports how the transfer has ended.
 */
export async function downloadFile(
  address: string,
  path: string,
  onProgress?: OnTransferProgress,
  onTask?: (task: TransferTask) => void,
  onBegin?: (isBeginning: true) => void,
  withEvents = false,
  onStatus?: OnTransferStatus,
): Promise<void> {
  const emit: typeof downloadProgressEvents.emit = (...event) => withEvents && downloadProgressEvents.emit(...event);
  let state: DownloadStatus = status.start;
  const enter = (next: DownloadStatus) => {
    state = next;
    onStatus?.(next, task.taskId, task);
  };
  const tick = ({ received, expected, offset }: FetchProgress) => {
    const onDisk = offset + received;
    const total = offset + expected;
    onProgress?.(received, expected, (expected > 0 ? onDisk / total : 0).toFixed(2), onDisk);
    emit(address, "progress", { received: onDisk, total, handler: task });
    if (state === status.start) enter(status.downloading);
  };

  onBegin?.(true);
  const transfer = files.fetch(mediaAddress(address), path, tick);
  const ended = transfer.finished.then(
    () => {
      emit(address, "done", { res: { data: path } });
      enter(status.done);
    },
    ({ message }: Error) => {
      if (message.startsWith("QuotaExceededError")) alertStorageFull();
      emit(address, "cancel", undefined);
      enter(status.stop);
    },
  );
  const task: TransferTask = {
    taskId: newUUID(),
    cancel(onStopped) {
      transfer.cancel();
      void ended.then(onStopped);
    },
  };
  onTask?.(task);
  enter(status.start);
  await ended;
}
