/*
 * Requests a member's profile and business figures at the same time and merges them into one
 * result.
 */
import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { TeamMemberBusiness, TeamMemberDetail } from "@/net/records/TeamMember";

export interface LoadedMember {
  detail: TeamMemberDetail;
  business: TeamMemberBusiness;
}

/** Both records, or neither. */
export async function loadMember(id: Id): Promise<ApiResult<LoadedMember>> {
  const [detail, business] = await Promise.all([api.getMyTeamDetail({ id }), api.getMyTeamDetailBusiness({ id })]);
  // If both calls are refused, the message of the profile call wins, because it comes first in the
  // list.
  const refusal = [detail, business].find(({ success }) => !success);
  // A successful reply without data counts as a failure too, and then there is no message.
  if (refusal || !detail.data || !business.data) return { success: false, msg: refusal?.msg };
  return { success: true, data: { detail: detail.data, business: business.data } };
}
