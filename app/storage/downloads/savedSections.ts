import { signedInUserId } from "./downloadRecords";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { getOrmCourseMedia } from "./ormCourses";
import { sectionRowId } from "./sectionRows";
import { status } from "./status";

export interface SavedSection {
  /** Counted from 0 in the whole course. */
  index: number;
  name: string;
  lessons: OfflineCourseMediaRow[];
}

/**
 * What the phone holds whole of a course, in its order: a course of one file has it in one section without a name.
 * Nothing when that can't be read.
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
