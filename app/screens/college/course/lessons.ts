import { asArray } from "@/common/asArray";
import { isSameId } from "@/common/isSameId";
import type { CourseRef } from "@/links/courseTarget";
import type { Course, CourseClass } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";

/** A lesson in its place. */
export interface Lesson extends CourseClass {
  courseId: number;
  /** Which section it is in, and which lesson of that it is; both from 0. */
  chapterIndex: number;
  mediaIndex: number;
}

/** In the order in which they play. A course of one file has none. */
export function lessonsOf({ id, isMuti, sections }: Pick<Course, "id" | "isMuti" | "sections">): Lesson[] {
  if (!Number(isMuti)) return [];
  return asArray(sections).flatMap(({ classes }, chapterIndex) =>
    asArray(classes).map((lesson, mediaIndex) => ({ ...lesson, courseId: id, chapterIndex, mediaIndex })),
  );
}

/** The one that was asked for, or else the first. */
export function lessonToOpen(lessons: readonly Lesson[], requestedId?: Id | null): Lesson | undefined {
  return lessons.find(({ id }) => isSameId(id, requestedId)) ?? lessons[0];
}

/** What plays before and after one of the lessons. No way leads across a section without any. */
export function neighboursOf(lesson: Lesson | undefined, lessons: readonly Lesson[]): { previous?: Lesson; next?: Lesson } {
  if (!lesson) return {};
  const index = lessons.indexOf(lesson);
  const near = (other?: Lesson) => (other && Math.abs(other.chapterIndex - lesson.chapterIndex) <= 1 ? other : undefined);
  return { previous: near(lessons[index - 1]), next: near(lessons[index + 1]) };
}

/** In milliseconds. Only what was asked for goes on where the adviser left it. */
export function startPosition(lesson: Lesson | undefined, { relationId, playSeconds }: CourseRef): number {
  const isRequested = lesson ? isSameId(lesson.id, relationId) : relationId == null;
  return isRequested ? Number(playSeconds) || 0 : 0;
}
