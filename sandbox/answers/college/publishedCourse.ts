import type { AnswerRequest } from "../../platform/AnswerRequest";
import { refuse } from "../../platform/Refusal";
import type { Lesson, SeededCourse } from "../../seed/courses";

export const publishedCourse = (wanted: unknown, { state }: AnswerRequest): SeededCourse =>
  state.courses.find(({ id }) => id === Number(wanted)) ?? refuse("课程已下架");

/** In the order in which they play. */
export const lessonsIn = ({ sections }: SeededCourse): Lesson[] => sections.flatMap(({ lessons }) => lessons);
