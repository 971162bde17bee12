import { asString } from "@/common/outsideValues";
import type { Course } from "@/net/records/Course";
import { getMediaModel } from "@/storage/downloads/downloadRecords";
import { type DownloadStatus, status } from "@/storage/downloads/status";
import type { Lesson } from "./lessons";

/** The recording of a lesson, or of a course with a single file. */
export interface Recording {
  /** The address on the server. */
  originalUrl?: string;
  /** The downloaded file if it is complete, otherwise `originalUrl`. */
  url?: string;
  downloadStatus: DownloadStatus;
  /** The downloaded share of the file, from 0 to 1. */
  progress: number;
}

/** Reads the state of the download from the phone's database, because another screen may have started it. */
export async function findRecording(course: Course, lesson?: Lesson): Promise<Recording> {
  const originalUrl = asString(lesson ? lesson.classUrl : course.videoUrl);
  const media = await getMediaModel({ id: lesson?.id, courseId: course.id, classUrl: originalUrl });
  const downloadStatus = (media.downloadStatus ?? status.never) as DownloadStatus;
  const url = downloadStatus === status.done ? String(media.path) : originalUrl;
  return { originalUrl, url, downloadStatus, progress: Number(media.progress) };
}
