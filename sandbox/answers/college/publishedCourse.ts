import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Lesson, SeededCourse } from "../../seed/courses";

export const publishedCourse = (wanted: unknown, { state }: RequestContext): SeededCourse =>
  state.courses.find(({ id }) => id === Number(wanted)) ?? refuse("课程已下架");

/** In the order in which they play. */
export const lessonsIn = ({ sections }: SeededCourse): Lesson[] => sections.flatMap(({ lessons }) => lessons);
