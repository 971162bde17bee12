import { files } from "@/native/files/files";
import { pauseInterrupted } from "./downloadManager";
import { DownloadQueue } from "./DownloadQueue";
import { signedInUserId } from "./downloadRecords";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { getOrmCourseMedia } from "./ormCourses";
import { downloadKey } from "./runDownload";
import { isRunning, runningStates, status } from "./status";

/**
 * Returns the running and paused downloads: lessons, and courses that have only one file. Returns undefined if the database
 * can't be read.
 */
export async function unfinishedMedia(): Promise<OfflineCourseMediaRow[] | undefined> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  const { success, param } = await media.listAllBy({ criter: { userId, downloadStatus: [...runningStates, status.stop] } });
  return success ? Promise.all(param.content.map(withActualStatus)) : undefined;
}

/**
 * Returns the row with its actual status. If it is still marked as running although its tab was closed or the phone's storage
 * was full, it is returned as paused.
 */
async function withActualStatus(row: OfflineCourseMediaRow): Promise<OfflineCourseMediaRow> {
  const isCorrect = !isRunning(row.downloadStatus) || DownloadQueue.getInstance().has(downloadKey(row));
  if (isCorrect || (await files.isBeingWritten(row.path ?? ""))) return row;
  void pauseInterrupted();
  return { ...row, downloadStatus: status.stop };
}
