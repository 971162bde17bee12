/*
 * Finds a course by the id that a call sends, as text or number, and refuses the call when there
 * is none, so callers always go on with a real course.
 */
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Lesson, SeededCourse } from "../../seed/courses";

export const publishedCourse = (requestedId: unknown, { state }: RequestContext): SeededCourse =>
  state.courses.find(({ id }) => id === Number(requestedId)) ?? refuse("课程已下架");

/** Returns the lessons in playing order. */
export const lessonsIn = ({ sections }: SeededCourse): Lesson[] => sections.flatMap(({ lessons }) => lessons);
