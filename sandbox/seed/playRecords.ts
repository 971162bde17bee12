import type { SeededCourse } from "./courses";
import { example, firstId } from "./examples";

/** The adviser's progress in a lesson, a course of one file or an article. */
export interface PlayRecord {
  id: number;
  adviserId: number;
  courseId: number;
  lessonId?: number;
  /** The position in the recording, in milliseconds. */
  place: number;
}

/** The number of records, more than fit on one page. */
const ROWS = 26;

/** Returns the records of the first adviser, the newest first. The second lesson of the video course was played last. */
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
    // Shorter than the shortest recording.
    place: played.courseId === articleCourse.id ? 0 : (3 + ((index * 5) % 19)) * 1000,
  }));
}
