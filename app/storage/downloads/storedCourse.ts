import { getCachedCourse } from "./downloadRecords";
import type { OfflineCourseMediaRow } from "./OfflineCourseMedia";
import { savedSections } from "./savedSections";

/**
 * Returns a downloaded course in the same form as the server, but only with the lessons that can be played without a
 * network. Returns undefined if there are none.
 */
export async function storedCourse(id: string | number) {
  const [course, sections] = await Promise.all([getCachedCourse({ id }), savedSections(id)]);
  const first = sections?.[0]?.lessons[0];
  if (!course || !first) return undefined;
  return {
    id: Number(id),
    type: course.type ?? first.type ?? 0,
    title: course.title ?? "",
    author: course.author ?? "",
    summary: course.summary ?? "",
    content: course.content ?? "",
    pictureUrl: course.pictureUrl ?? "",
    videoUrl: course.videoUrl ?? "",
    videoName: course.videoName ?? "",
    enableCache: true,
    isMuti: course.isMuti ? 1 : 0,
    sections: course.isMuti ? sections.map(({ name, lessons }) => ({ sectionName: name, classes: lessons.map(asLesson) })) : [],
  };
}

const asLesson = ({ id, courseId, className, classUrl, classDuration }: OfflineCourseMediaRow) => ({
  id: Number(id),
  courseId: Number(courseId),
  className: className ?? "",
  classUrl: classUrl ?? "",
  classDuration: classDuration ?? undefined,
});
