import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { Id } from "@/net/records/Id";
import { dependsOn } from "@/net/sourceCalls";

/** Loads a course by the platform's id, which the marketing centre uses. Looks up the enterprise's id first. */
export async function loadItemFromCenter(entId: number, { id, topicId }: { id: Id; topicId?: Id }): Promise<ApiResult<EducationCourse>> {
  dependsOn("investorEducationDetail");
  const reply = await api.investorEducationDetailFromCenter({ entId, courseId: id, ...(topicId && { topicId }) });
  return reply.success && reply.data ? api.investorEducationDetail({ id: reply.data.id, fromMarketing: true }) : reply;
}
