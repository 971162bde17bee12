import { asArray } from "@/common/asArray";
import { isSameId } from "@/common/isSameId";
import type { CourseRef } from "@/links/courseTarget";
import type { Course, CourseClass } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";

/** A lesson with its position in the course. */
export interface Lesson extends CourseClass {
  courseId: number;
  /** The index of the section. `mediaIndex` is the lesson's index within it. */
  chapterIndex: number;
  mediaIndex: number;
}

/** Returns the lessons in the order in which they play. A course with a single file has none. */
export function lessonsOf({ id, isMuti, sections }: Pick<Course, "id" | "isMuti" | "sections">): Lesson[] {
  if (!Number(isMuti)) return [];
  return asArray(sections).flatMap(({ classes }, chapterIndex) =>
    asArray(classes).map((lesson, mediaIndex) => ({ ...lesson, courseId: id, chapterIndex, mediaIndex })),
  );
}

/** Returns the requested lesson, or the first one if there is no such lesson. */
export function lessonToOpen(lessons: readonly Lesson[], requestedId?: Id | null): Lesson | undefined {
  return lessons.find(({ id }) => isSameId(id, requestedId)) ?? lessons[0];
}

/** Returns the lessons before and after this one. Playback doesn't continue across a section without lessons. */
export function neighboursOf(lesson: Lesson | undefined, lessons: readonly Lesson[]): { previous?: Lesson; next?: Lesson } {
  if (!lesson) return {};
  const index = lessons.indexOf(lesson);
  const near = (other?: Lesson) => (other && Math.abs(other.chapterIndex - lesson.chapterIndex) <= 1 ? other : undefined);
  return { previous: near(lessons[index - 1]), next: near(lessons[index + 1]) };
}

/** Returns the start position in milliseconds. Only the requested lesson continues where the adviser stopped. */
export function startPosition(lesson: Lesson | undefined, { relationId, playSeconds }: CourseRef): number {
  const isRequested = lesson ? isSameId(lesson.id, relationId) : relationId == null;
  return isRequested ? Number(playSeconds) || 0 : 0;
}
