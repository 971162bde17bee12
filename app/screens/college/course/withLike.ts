import type { Course } from "@/net/records/Course";

export const withLike = (course: Course): Course => ({ ...course, isFabulous: 1, fabulousNum: (course.fabulousNum ?? 0) + 1 });
