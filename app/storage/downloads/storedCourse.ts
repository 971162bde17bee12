import { signedInUserId } from "./downloadRecords";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { getOrmCourse, getOrmCourseMedia } from "./ormCourses";
import { sectionRowId } from "./sectionRows";
import { status } from "./status";

/**
 * The course as the server would describe it, made of what the phone holds: of its lessons those that play
 * without a network. Nothing when there are none.
 */
export async function storedCourse(id: string | number) {
  const [courses, media, userId] = await Promise.all([getOrmCourse(), getOrmCourseMedia(), signedInUserId()]);
  const [course, { param }] = await Promise.all([
    courses.getBy({ id, userId }),
    media.listAllBy({ criter: { courseId: id, userId }, orderBy: { chapterIndex: "asc", mediaIndex: "asc" } }),
  ]);
  const playable = param.content.filter(({ structure, downloadStatus }) => structure === "MEDIA" && downloadStatus === status.done);
  if (!course || playable.length === 0) return undefined;
  return {
    id: Number(id),
    type: course.type ?? playable[0]!.type ?? 0,
    title: course.title ?? "",
    author: course.author ?? "",
    summary: course.summary ?? "",
    content: course.content ?? "",
    pictureUrl: course.pictureUrl ?? "",
    videoUrl: course.videoUrl ?? "",
    videoName: course.videoName ?? "",
    enableCache: true,
    isMuti: course.isMuti ? 1 : 0,
    sections: course.isMuti ? sectionsOf(playable, param.content) : [],
  };
}

/** The lessons come in their order. */
function sectionsOf(lessons: OfflineCourseMediaRow[], rows: OfflineCourseMediaRow[]) {
  const indexes = [...new Set(lessons.map(({ chapterIndex }) => chapterIndex ?? 0))];
  return indexes.map((index) => ({
    sectionName: rows.find(({ id, courseId }) => id === sectionRowId(courseId, index))?.title ?? "",
    classes: lessons
      .filter(({ chapterIndex }) => (chapterIndex ?? 0) === index)
      .map(({ id, courseId, className, classUrl, classDuration }) => ({
        id: Number(id),
        courseId: Number(courseId),
        className: className ?? "",
        classUrl: classUrl ?? "",
        classDuration: classDuration ?? undefined,
      })),
  }));
}
