import { delay } from "@/common/delay";
import { isSameId } from "@/common/isSameId";
import type { CourseRef } from "@/links/courseTarget";
import type { ApiResult } from "@/net/call";
import { isReplyLost } from "@/net/normalizeReply";
import type { Course } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";
import { storedCourse } from "@/storage/downloads/storedCourse";
import { lessonsOf } from "./lessons";

const FALLBACK_DELAY_MS = 3000;

/**
 * Returns the phone's copy of a course if the platform's reply is lost, or if the reply is slow and the copy contains the
 * requested lesson. Otherwise, returns undefined.
 */
export async function fallbackCourse({ id, relationId }: CourseRef, reply: Promise<ApiResult<Course>>): Promise<Course | undefined> {
  const afterReply = reply.then((answer) => (isReplyLost(answer) ? storedCourse(id) : undefined));
  const wait = delay(() => storedCourse(id), FALLBACK_DELAY_MS);
  const meanwhile = wait.promise.then((course) => (course && hasLesson(course, relationId) ? course : afterReply));
  const course = await Promise.race([afterReply, meanwhile]);
  wait.cancel();
  return course;
}

const hasLesson = (course: Course, lessonId?: Id) => lessonId == null || lessonsOf(course).some(({ id }) => isSameId(id, lessonId));
