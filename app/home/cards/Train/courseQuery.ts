import type { CourseCategory } from "@/net/records/Course";

/** A category, a part of a category, or all parts of a category together. In the last case, `id` is missing. */
export type CourseShelf = Partial<CourseCategory>;

/** Returns the parameters that load the courses of a shelf. */
export function courseQuery({ id, type, parentId }: CourseShelf) {
  const category = type === 0 ? { isRecommend: 1 as const } : { category: parentId || id };
  return parentId && id ? { ...category, secondaryCategory: id } : category;
}
