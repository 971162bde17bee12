import { api } from "@/common";
import { isUnanswered } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { Id } from "@/net/records/Id";

/** The whole record of an item, or that it has been withdrawn, or why nobody knows. */
export type Found = { course: EducationCourse } | { isGone: true } | { failure: string | undefined };

export async function findItem(id: Id, fromMarketing: boolean): Promise<Found> {
  return foundIn(await api.investorEducationDetail({ id, fromMarketing }));
}

/** The marketing centre names what it offers by the platform's ids, not by the enterprise's. */
export async function findItemOfCenter(entId: number, { id, topicId }: { id: Id; topicId?: Id }): Promise<Found> {
  const found = foundIn(await api.investorEducationDetailFromCenter({ entId, courseId: id, ...(topicId && { topicId }) }));
  return "course" in found ? findItem(found.course.id, true) : found;
}

function foundIn(reply: ApiResult<EducationCourse>): Found {
  const { success, data, msg } = reply;
  if (success && data) return { course: data };
  return isUnanswered(reply) ? { failure: msg } : { isGone: true };
}
