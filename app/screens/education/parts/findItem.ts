import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { Id } from "@/net/records/Id";

/** Loads the whole record of an item. A refusal means that the item has been withdrawn. */
export const findItem = (id: Id, fromMarketing: boolean): Promise<ApiResult<EducationCourse>> =>
  api.investorEducationDetail({ id, fromMarketing });

/** The marketing centre names what it offers by the platform's ids, not by the enterprise's. */
export async function findItemOfCenter(entId: number, { id, topicId }: { id: Id; topicId?: Id }): Promise<ApiResult<EducationCourse>> {
  const reply = await api.investorEducationDetailFromCenter({ entId, courseId: id, ...(topicId && { topicId }) });
  return reply.success && reply.data ? findItem(reply.data.id, true) : reply;
}
