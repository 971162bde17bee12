import { signedInUserId } from "./downloadRecords";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { getOrmCourseMedia } from "./ormCourses";
import { sectionRowId } from "./sectionRows";
import { status } from "./status";

export interface SavedSection {
  /** The section's index in the whole course, from 0. */
  index: number;
  name: string;
  lessons: OfflineCourseMediaRow[];
}

/**
 * Returns the downloaded lessons of a course, by section and in their order. A course that has only one file has one
 * section without a name. Returns undefined if the database can't be read.
 */
export async function savedSections(courseId: string | number): Promise<SavedSection[] | undefined> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  const { success, param } = await media.listAllBy({ criter: { courseId, userId }, orderBy: { chapterIndex: "asc", mediaIndex: "asc" } });
  if (!success) return undefined;
  const lessons = param.content.filter(({ structure, downloadStatus }) => structure === "MEDIA" && downloadStatus === status.done);
  const indexOf = ({ chapterIndex }: OfflineCourseMediaRow) => chapterIndex ?? 0;
  return [...new Set(lessons.map(indexOf))].map((index) => ({
    index,
    name: param.content.find(({ id }) => id === sectionRowId(courseId, index))?.title ?? "",
    lessons: lessons.filter((lesson) => indexOf(lesson) === index),
  }));
}
