import type { Id } from "./Id";

/** One session of playing a course. All times are in milliseconds, including the two fields named "seconds". */
export interface CoursePlayRecord {
  courseId: Id;
  /** The id of the lesson, if the course has several. */
  relationId?: Id;
  currentPlayStartTime: number;
  currentPlayEndTime: number;
  /** Null if nothing was played, like `videoTimeSeconds`. */
  playSeconds: number | null;
  videoTimeSeconds: number | null;
}

/** A row of the watch history. */
export interface WatchedCourse extends Partial<CoursePlayRecord> {
  id: number;
  courseId: number;
  /** 1 for an article, 2 to 5 for video or audio. Some rows contain it as text. */
  fileType?: number | string;
  /** The lesson's number within the course. */
  classSeq?: number;
  type?: number;
  /** 2 for a video, anything else for audio. */
  media?: number;
  title?: string;
  pictureUrl?: string;
  duration?: number;
}

/** One visit to a course. Times are in epoch milliseconds. */
export interface CourseVisitRecord {
  courseId: Id;
  visitStartTime: number;
  visitEndTime: number;
}
