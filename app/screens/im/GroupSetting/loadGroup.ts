/*
 * Requests a group and its members at the same time and returns them as one result, which succeeds
 * only if both have arrived.
 */
import { api, listOf } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { orSay } from "@/net/orSay";
import type { ImGroupInfo, ImGroupMember } from "@/net/records/ImGroup";

export interface LoadedGroup {
  group: ImGroupInfo;
  members: ImGroupMember[];
}

/** The group and its members, or neither: what stands below the members would jump. */
export async function loadGroup(groupId: string, { id: userId, entId }: Pick<User, "id" | "entId">): Promise<ApiResult<LoadedGroup>> {
  const [info, members] = await Promise.all([
    orSay(api.chatgroupInfo, "获取群信息失败")({ groupId, userId, entId }),
    orSay(api.chatgroupMember, "获取群成员失败")({ groupId, userId }),
  ]);
  // If both are refused, the message about the group is the one reported.
  const refusal = [info, members].find(({ success }) => !success);
  // A successful reply without data fails too, but then `msg` is undefined because nothing was
  // refused.
  if (refusal || !info.data || !members.data) return { success: false, msg: refusal?.msg };
  return { success: true, data: { group: info.data, members: listOf(members.data) } };
}
