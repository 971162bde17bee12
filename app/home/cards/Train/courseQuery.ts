import type { CourseCategory } from "@/net/records/Course";

/** A category, a part of one, or all parts of one together, which have no `id`. */
export type CourseShelf = Partial<CourseCategory>;

/** What the college is asked for a shelf's courses. */
export function courseQuery({ id, type, parentId }: CourseShelf) {
  const category = type === 0 ? { isRecommend: 1 as const } : { category: parentId || id };
  return parentId && id ? { ...category, secondaryCategory: id } : category;
}
