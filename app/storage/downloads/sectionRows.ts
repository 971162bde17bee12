import { signedInUserId } from "./downloadRecords";
import { getOrmCourseMedia } from "./ormCourses";
import { status } from "./status";

/** Returns the id of the row with a section's name. These rows are in the media table. */
export const sectionRowId = (courseId: unknown, index: number) => `CHAPTER_${index}_COURSE${courseId}`;

/** Stores the names of a course's sections, so that the downloaded lessons can be listed below them without a network. */
export async function saveSectionNames(courseId: string | number, names: readonly string[]): Promise<void> {
  const [media, userId] = await Promise.all([getOrmCourseMedia(), signedInUserId()]);
  await media.saveOrUpdateAll(
    names.map((title, chapterIndex) => {
      const id = sectionRowId(courseId, chapterIndex);
      return { id, userId, courseId, structure: "CHAPTER", title, chapterIndex, downloadStatus: status.never };
    }),
  );
}
