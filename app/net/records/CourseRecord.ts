import type { Id } from "./Id";

/** One stay with a playing course. All times are milliseconds, the two called seconds as well. */
export interface CoursePlayRecord {
  courseId: Id;
  /** The lesson of a course in parts. */
  relationId?: Id;
  currentPlayStartTime: number;
  currentPlayEndTime: number;
  /** Null when nothing was played, as the next. */
  playSeconds: number | null;
  videoTimeSeconds: number | null;
}

/** A row of the watch history. */
export interface WatchedCourse extends Partial<CoursePlayRecord> {
  id: number;
  courseId: number;
  /** 1 an article, anything else video or audio; some rows send it as text. */
  fileType?: number | string;
  /** The lesson's number within the course. */
  classSeq?: number;
  type?: number;
  /** 2 a video, anything else sound. */
  media?: number;
  title?: string;
  pictureUrl?: string;
  duration?: number;
}

/** In epoch milliseconds. */
export interface CourseVisitRecord {
  courseId: Id;
  visitStartTime: number;
  visitEndTime: number;
}
