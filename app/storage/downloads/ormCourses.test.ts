/*
 * Tests that the shared course table can still be created after a failure, and that simultaneous
 * callers then get the same instance.
 */
import { expect, it, vi } from "vitest";
import { OfflineCourse } from "./OfflineCourse";
import { getOrmCourse } from "./ormCourses";

it("creates the table with the next call if the database fails at the first one", async () => {
  // Only the first call fails; later ones run the real method.
  vi.spyOn(OfflineCourse.baseProps.database, "executeAll").mockResolvedValueOnce({ success: false, error: new Error("no room") });
  await getOrmCourse();
  const [courses, again] = await Promise.all([getOrmCourse(), getOrmCourse()]);
  expect(await courses.save({ id: 1, userId: 7 })).toEqual({ success: true });
  expect(again).toBe(courses);
});
