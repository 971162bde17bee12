import { isUnanswered } from "@/net/answerOf";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { Course } from "@/net/records/Course";
import type { Id } from "@/net/records/Id";
import { storedCourse } from "@/storage/downloads/storedCourse";

/** The course as the platform describes it; where no reply comes, what the phone holds of it. */
export async function findCourse(id: Id): Promise<ApiResult<Course>> {
  const reply = await api.getCourseDetail({ value: id });
  const data = isUnanswered(reply) ? await storedCourse(id) : undefined;
  return data ? { success: true, data } : reply;
}
