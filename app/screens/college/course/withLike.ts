import type { Course } from "@/net/records/Course";

/** Counts the adviser's like, but not a second one, which the platform ignores. */
export const withLike = (course: Course): Course =>
  Number(course.isFabulous) ? course : { ...course, isFabulous: 1, fabulousNum: (course.fabulousNum ?? 0) + 1 };
