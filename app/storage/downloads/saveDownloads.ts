import type { StatementResult } from "../database/SQLite";
import { type Course, type Media, signedInUserId } from "./downloadRecords";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";
import { status } from "./status";

/** `updateStored` is for the progress of a download, which must not restore a row that has been deleted meanwhile. */
type Write = "saveOrUpdate" | "updateStored";

const sharedFields = [
  "userId",
  "pictureUrl",
  "downloadStatus",
  "path",
  "totalSize",
  "progress",
  "lastReceived",
  "type",
  "speed",
  "received",
  "taskId",
] as const;
const courseFields = [...sharedFields, "id", "title", "author", "summary", "content", "videoUrl", "videoName", "isMuti"] as const;
const mediaFields = [
  ...sharedFields,
  "id",
  "courseId",
  "className",
  "classUrl",
  "classDuration",
  "duration",
  "chapterIndex",
  "mediaIndex",
] as const;

export async function saveCourse(course: Course, write: Write = "saveOrUpdate"): Promise<StatementResult> {
  const [table, userId] = await Promise.all([getOrmCourse(), signedInUserId()]);
  const record = { userId, ...pick(course, courseFields) };
  const [result] = await Promise.all([table[write](record), updateMediaFromCourse({ ...record, id: course.id }, write)]);
  return result;
}

/** Copies a course that has only one file to the media table, because the list of downloads shows that table. */
export async function updateMediaFromCourse(course: Course, write: Write = "saveOrUpdate"): Promise<void> {
  if (course.isMuti !== 0) return;
  const [table, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  await table[write]({
    userId,
    ...pick(course, sharedFields),
    courseId: course.id,
    structure: "MEDIA",
    title: course.title,
    className: course.videoName,
    classUrl: course.videoUrl,
    isMuti: course.isMuti,
  });
}

export async function saveMedia(media: Media, write: Write = "saveOrUpdate"): Promise<StatementResult> {
  const [table, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  const result = await table[write]({ userId, ...pick(media, mediaFields), structure: "MEDIA" });
  if (result.success && media.downloadStatus === status.done) await updateCourseFromMedia({ userId, ...media });
  return result;
}

/** Updates the number and size of a course's downloaded lessons. The course counts as downloaded once it has one complete lesson. */
export async function updateCourseFromMedia({ userId, courseId, downloadStatus }: Media): Promise<void> {
  const [courses, media] = await Promise.all([getOrmCourse(), getOrmCourseMedia()]);
  const course = await courses.getBy({ id: courseId, userId });
  if (!course) return console.warn("download media for course not exist");
  const finished = { userId, courseId, downloadStatus: status.done };
  const downloadTotalSize = await media.sumTotalSize(finished).catch(() => undefined);
  // If the query fails, the course keeps its previous state.
  if (downloadTotalSize === undefined) return;
  const downloadCount = await media.countBy(finished);
  await courses.update({
    serial: course.serial,
    downloadStatus: downloadCount > 0 ? status.done : downloadStatus,
    downloadCount,
    downloadTotalSize,
  });
}

function pick<Model extends object, Field extends keyof Model>(model: Model, fields: readonly Field[]): Pick<Model, Field> {
  return Object.fromEntries(fields.filter((field) => model[field] !== undefined).map((field) => [field, model[field]])) as Pick<
    Model,
    Field
  >;
}
