import type { Course } from "@/net/records/Course";
import { getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { status } from "@/storage/downloads/status";
import { userStorage } from "@/storage/userStorage";
import { keyOf } from "../course/choice";

/** The keys of what the phone has of the courses or is just fetching. What is paused can be chosen again. */
export async function takenParts(courses: readonly Course[]): Promise<Set<string>> {
  const [media, user] = await Promise.all([getOrmCourseMedia(), userStorage.getUser()]);
  const taken = [status.done, status.downloading, status.start];
  const criter = { userId: user?.id, courseId: courses.map(({ id }) => id), downloadStatus: taken };
  const { param } = await media.listAllBy({ criter });
  return new Set(param.content.map(({ courseId, id }) => keyOf(courseId, id)));
}
