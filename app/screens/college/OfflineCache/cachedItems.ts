/*
 * Collects what the downloads list shows: the unfinished media, and the signed-in user's courses
 * that are marked as done. The two queries run side by side once the course table and the user's
 * id are available.
 */
import { signedInUserId } from "@/storage/downloads/downloadRecords";
import type { OfflineCourseRow } from "@/storage/downloads/OfflineCourse";
import type { OfflineCourseMediaRow } from "@/storage/downloads/OfflineCourseMedia";
import { getOrmCourse } from "@/storage/downloads/ormCourses";
import { status } from "@/storage/downloads/status";
import { unfinishedMedia } from "@/storage/downloads/unfinishedMedia";

export interface CachedItems {
  running: OfflineCourseMediaRow[];
  /** Courses with at least one complete file. */
  finished: OfflineCourseRow[];
}

/** Returns undefined if the database can't be read. */
export async function cachedItems(): Promise<CachedItems | undefined> {
  const [courses, userId] = await Promise.all([getOrmCourse(), signedInUserId()]);
  const [running, finished] = await Promise.all([
    unfinishedMedia(),
    courses.listAllBy({ criter: { userId, downloadStatus: status.done } }),
  ]);
  // If either query fails, the whole result is undefined, so callers never get half a list.
  return running && finished.success ? { running, finished: finished.param.content } : undefined;
}
