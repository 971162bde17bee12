import { asArray } from "@/common/asArray";
import { enumType } from "@/common/enumType";
import { topicCourseId } from "@/links/courseTarget";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { isReplyLost } from "@/net/normalizeReply";
import type { Course } from "@/net/records/Course";
import type { ByValue } from "@/net/records/Id";

const { VIDEO_CONTENT, AUDIO_CONTENT, TOPIC_CONTENT } = enumType.collegeType;
const playableTypes: readonly number[] = [VIDEO_CONTENT, AUDIO_CONTENT];

/** Loads the course, or the audios and videos of a topic. Leaves out those that the platform refuses, but fails if it refuses all. */
export async function coursesToSave(query: ByValue): Promise<ApiResult<Course[]>> {
  const { data: course, ...reply } = await api.getCourseDetail(query);
  if (!course || Number(course.type) !== TOPIC_CONTENT) return { ...reply, data: course && [course] };
  const members = asArray(course.topicCourses).filter(({ type }) => playableTypes.includes(Number(type ?? VIDEO_CONTENT)));
  const replies = await Promise.all(members.map((member) => api.getCourseDetail({ value: topicCourseId(member) })));
  const data = replies.flatMap((answer) => (answer.success && answer.data ? [answer.data] : []));
  const failed = replies.find(isReplyLost) ?? (data.length === 0 ? replies.find(({ success }) => !success) : undefined);
  return failed ? { ...failed, data } : { ...reply, data };
}
