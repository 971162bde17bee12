import { delay } from "@/common/delay";
import { isSameId } from "@/common/isSameId";
import type { CourseRef } from "@/links/courseTarget";
import { isUnanswered } from "@/net/answerOf";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { Course } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";
import { storedCourse } from "@/storage/downloads/storedCourse";
import { lessonsOf } from "./lessons";

const PATIENCE_MS = 3000;

/**
 * The course as the platform describes it; where no reply comes, what the phone holds of it. While a reply takes long, a
 * course on the phone can play already, unless another of its lessons was asked for: `onRest` then brings all of it.
 */
export async function findCourse({ id, relationId }: CourseRef, onRest: (course: Course) => void): Promise<ApiResult<Course>> {
  const answer = replyOrStored(id);
  const wait = delay(() => storedCourse(id), PATIENCE_MS);
  const standIn = wait.promise.then((data) => (data && hasLesson(data, relationId) ? { success: true, data } : answer));
  const first = await Promise.race([answer, standIn]);
  wait.cancel();
  void answer.then(({ data }) => data && data !== first.data && onRest(data));
  return first;
}

async function replyOrStored(id: Id): Promise<ApiResult<Course>> {
  const reply = await api.getCourseDetail({ value: id });
  const data = isUnanswered(reply) ? await storedCourse(id) : undefined;
  return data ? { success: true, data } : reply;
}

const hasLesson = (course: Course, wanted?: Id) => wanted == null || lessonsOf(course).some(({ id }) => isSameId(id, wanted));
