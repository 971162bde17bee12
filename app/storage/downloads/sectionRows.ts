import { signedInUserId } from "./downloadRecords";
import { getOrmCourseMedia } from "./ormCourses";
import { status } from "./status";

/** The names of a course's sections lie among its media, each in a row of its own. */
export const sectionRowId = (courseId: unknown, index: number) => `CHAPTER_${index}_COURSE${courseId}`;

/** Keeps the names, so that the saved lessons can be listed below them without a network. */
export async function saveSectionNames(courseId: string | number, names: readonly string[]): Promise<void> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  await media.saveOrUpdateAll(
    names.map((title, chapterIndex) => {
      const id = sectionRowId(courseId, chapterIndex);
      return { id, userId, courseId, structure: "CHAPTER", title, chapterIndex, downloadStatus: status.never };
    }),
  );
}
