import { files } from "@/native/files";
import { pauseInterrupted } from "@/storage/downloads/downloadManager";
import { DownloadQueue } from "@/storage/downloads/DownloadQueue";
import type { OfflineCourseRow } from "@/storage/downloads/OfflineCourse";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { getOrmCourse, getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { status } from "@/storage/downloads/status";
import { userStorage } from "@/storage/userStorage";

export interface CachedItems {
  /** Lessons, and courses of one file, that are on their way or paused. */
  running: OfflineCourseMediaRow[];
  /** Courses of which something is whole. */
  finished: OfflineCourseRow[];
}

export async function cachedItems(): Promise<CachedItems> {
  const [courses, media, user] = await Promise.all([getOrmCourse(), getOrmCourseMedia(), userStorage.getUser()]);
  const userId = user?.id;
  const unfinished = { userId, downloadStatus: [status.start, status.stop, status.downloading] };
  const [running, finished] = await Promise.all([
    media.listAllBy({ criter: unfinished }),
    courses.listAllBy({ criter: { userId, downloadStatus: status.done } }),
  ]);
  return { running: await Promise.all(running.param.content.map(asItIs)), finished: finished.param.content };
}

/** A tab that dies, or a full phone, leaves rows that say that they run. */
async function asItIs(row: OfflineCourseMediaRow): Promise<OfflineCourseMediaRow> {
  const isOurs = row.downloadStatus !== status.downloading || DownloadQueue.getInstance().has(row.taskId ?? "");
  if (isOurs || (await files.isBeingWritten(row.path ?? ""))) return row;
  void pauseInterrupted();
  return { ...row, downloadStatus: status.stop };
}

export const keyOf = (item: OfflineCourseMediaRow | OfflineCourseRow) => `${"courseId" in item ? "media" : "course"}/${item.serial}`;
