import { md5Utils } from "@/common/md5Utils";
import { files } from "@/native/files/files";
import { present } from "../database/Orm";
import { userStorage } from "../userStorage";
import type { OfflineCourseFields, OfflineCourseRow } from "./OfflineCourse";
import type { OfflineCourseMediaFields } from "./OfflineCourseMedia";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";
import { status } from "./status";

type Id = string | number | null;

/** A course as the server describes it, or its stored row; what else it holds is not read. */
export type Course = OfflineCourseFields & { id: Id };
/** A lesson as the server describes it, or a stored row; a course of one file has a row without `id`. */
export type Media = OfflineCourseMediaFields & { courseId: Id };

const untouched = { totalSize: 0, received: 0, progress: 0, downloadStatus: status.never };

/** Each user has a folder, and each address one file in it. */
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

/** The course with what is known of its download. */
export async function getCourseModel(course: Course): Promise<Course> {
  const [row, userId] = await Promise.all([getCachedCourse(course), signedInUserId()]);
  return withDownload(course, row, userId, "videoUrl", {});
}

/** The media with what is known of its download. */
export async function getMediaModel(media: Media): Promise<Media> {
  const [table, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  const row = await table.getBy({ id: media.id, userId, courseId: media.courseId });
  return withDownload(media, row, userId, "classUrl", { speed: 0 });
}

async function withDownload<Model extends Course | Media>(
  given: Model,
  row: object | null,
  userId: unknown,
  urlField: "videoUrl" | "classUrl",
  fresh: object,
): Promise<Model> {
  const known: Record<string, unknown> = { ...given, ...(row ? present({ ...row }) : { ...untouched, ...fresh }) };
  const path = getLocalPath(userId, known[urlField]);
  return { ...known, userId, path, lastReceived: row && path ? await files.size(path) : 0 } as Model;
}
