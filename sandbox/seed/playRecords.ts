import type { SeededCourse } from "./courses";
import { example, firstId } from "./examples";

/** How far an adviser has come in a lesson, a course of one file or an article. */
export interface PlayRecord {
  id: number;
  adviserId: number;
  courseId: number;
  lessonId?: number;
  /** Where it goes on, in milliseconds. */
  place: number;
}

/** More than a page. */
const ROWS = 26;

/** The newest first: the first adviser's, who stopped last in the second lesson of the video course. */
export function seedPlayRecords(courses: SeededCourse[]): PlayRecord[] {
  const { videoCourse, audioCourse, articleCourse, shortCourse } = example;
  const begun: Pick<PlayRecord, "courseId" | "lessonId">[] = [
    { courseId: videoCourse.id, lessonId: videoCourse.lessons[1] },
    { courseId: audioCourse.id, lessonId: audioCourse.lessons[2] },
    { courseId: shortCourse.id },
    { courseId: articleCourse.id },
    { courseId: videoCourse.id, lessonId: videoCourse.lessons[0] },
  ];
  const others = courses.filter(({ id, recording }) => recording && id !== shortCourse.id).map(({ id }) => ({ courseId: id }));
  return [...begun, ...others].slice(0, ROWS).map((played, index) => ({
    id: firstId.playRecord + index,
    adviserId: example.adviser.id,
    ...played,
    // Within the shortest recording.
    place: played.courseId === articleCourse.id ? 0 : (3 + ((index * 5) % 19)) * 1000,
  }));
}
