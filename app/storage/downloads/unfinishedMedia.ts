import { files } from "@/native/files/files";
import { pauseInterrupted } from "./downloadManager";
import { DownloadQueue } from "./DownloadQueue";
import { signedInUserId } from "./downloadRecords";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { getOrmCourseMedia } from "./ormCourses";
import { downloadKey } from "./runDownload";
import { isRunning, runningStates, status } from "./status";

/** Lessons, and courses of one file, that are on their way to the phone or paused. */
export async function unfinishedMedia(): Promise<OfflineCourseMediaRow[]> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  const { param } = await media.listAllBy({ criter: { userId, downloadStatus: [...runningStates, status.stop] } });
  return Promise.all(param.content.map(asItIs));
}

/** A tab that dies, or a full phone, leaves rows that say that they run. */
async function asItIs(row: OfflineCourseMediaRow): Promise<OfflineCourseMediaRow> {
  const isOurs = !isRunning(row.downloadStatus) || DownloadQueue.getInstance().has(downloadKey(row));
  if (isOurs || (await files.isBeingWritten(row.path ?? ""))) return row;
  void pauseInterrupted();
  return { ...row, downloadStatus: status.stop };
}
