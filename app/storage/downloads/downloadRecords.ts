import { md5Utils } from "@/common/md5Utils";
import { files } from "@/native/files/files";
import { definedFields } from "../database/Orm";
import { userStorage } from "../userStorage";
import type { OfflineCourseFields, OfflineCourseRow } from "./OfflineCourse";
import type { OfflineCourseMediaFields } from "./OfflineCourseMedia";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";
import { status } from "./status";

type Id = string | number | null;

/** A course from the server, or its stored row. Other fields are ignored. */
export type Course = OfflineCourseFields & { id: Id };
/** A lesson from the server, or a stored row. The row of a course that has only one file has no `id`. */
export type Media = OfflineCourseMediaFields & { courseId: Id };

const notStarted = { totalSize: 0, received: 0, progress: 0, downloadStatus: status.never };

/** Returns the path for a downloaded file. Each user has a folder with one file for each address. */
export function getLocalPath(userId: unknown, address: unknown): string | undefined {
  return address ? `${files.documentsDirectory}/user/${userId}/college/${md5Utils.hexMD5(String(address))}` : undefined;
}

export async function signedInUserId(): Promise<number | undefined> {
  return (await userStorage.getUser())?.id;
}

export async function getCachedCourse({ id }: Course): Promise<OfflineCourseRow | null> {
  const [table, userId] = await Promise.all([getOrmCourse(), signedInUserId()]);
  return table.getBy({ id, userId });
}

/** Returns the course with the state of its download. */
export async function getCourseModel(course: Course): Promise<Course> {
  const [row, userId] = await Promise.all([getCachedCourse(course), signedInUserId()]);
  return withDownloadState(course, row, userId, "videoUrl", {});
}

/** Returns the media file with the state of its download. */
export async function getMediaModel(media: Media): Promise<Media> {
  const [table, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  const row = await table.getBy({ id: media.id, userId, courseId: media.courseId });
  return withDownloadState(media, row, userId, "classUrl", { speed: 0 });
}

async function withDownloadState<Model extends Course | Media>(
  model: Model,
  row: object | null,
  userId: unknown,
  urlField: "videoUrl" | "classUrl",
  defaults: object,
): Promise<Model> {
  const record: Record<string, unknown> = { ...model, ...(row ? definedFields({ ...row }) : { ...notStarted, ...defaults }) };
  const path = getLocalPath(userId, record[urlField]);
  return { ...record, userId, path, lastReceived: row && path ? await files.size(path) : 0 } as Model;
}
