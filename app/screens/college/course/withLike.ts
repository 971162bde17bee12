import type { Course } from "@/net/records/Course";

/** As the course stands once the adviser has liked it. */
export const withLike = (course: Course): Course => ({ ...course, isFabulous: 1, fabulousNum: (course.fabulousNum ?? 0) + 1 });
