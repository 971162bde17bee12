import { asString } from "@/common/asString";
import type { Course } from "@/net/records/Course";
import { getMediaModel } from "@/storage/downloads/downloadRecords";
import { type DownloadStatus, status } from "@/storage/downloads/status";
import type { Lesson } from "./lessons";

/** What the player gets of a lesson, or of a course that is one file. */
export interface Recording {
  /** Where it lies in the web. */
  originalUrl?: string;
  /** The file on the phone, once that is whole; until then as the one above. */
  url?: string;
  downloadStatus: DownloadStatus;
  /** How much of the file the phone holds, from 0 to 1. */
  progress: number;
}

/** Whoever begins a download, the row of its media tells how far that is. */
export async function findRecording(course: Course, lesson?: Lesson): Promise<Recording> {
  const originalUrl = asString(lesson ? lesson.classUrl : course.videoUrl);
  const media = await getMediaModel({ id: lesson?.id, courseId: course.id, classUrl: originalUrl });
  const downloadStatus = (media.downloadStatus ?? status.never) as DownloadStatus;
  const url = downloadStatus === status.done ? String(media.path) : originalUrl;
  return { originalUrl, url, downloadStatus, progress: Number(media.progress) };
}
