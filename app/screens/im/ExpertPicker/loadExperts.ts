import { api } from "@/common";
import { listOf } from "@/common/listOf";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { orSay } from "@/net/orSay";
import type { ImExpert } from "@/net/records/ImExpert";

export interface ExpertSection {
  title: string;
  experts: ImExpert[];
}

export interface LoadedExperts {
  sections: ExpertSection[];
  /** The accounts of those who are in the conversation already. */
  members: string[];
}

const askExperts = orSay(api.getExpertList, "获取专家库列表失败");
const askMembers = orSay(api.chatgroupMember, "获取群成员失败");

type Conversation = { toIdentifier: string } | { groupId: string };

/** Whom a group may be joined by. Without its members there is no telling, so it takes both or neither. */
export async function loadExperts(
  { id, shortBy }: Pick<User, "id" | "shortBy">,
  conversation: Conversation,
): Promise<ApiResult<LoadedExperts>> {
  const [experts, members] = await Promise.all([askExperts({ currentEmployeeId: id }), membersOf(conversation, id)]);
  const refusal = [experts, members].find(({ success }) => !success);
  if (refusal || !members.data) return { success: false, msg: refusal?.msg };
  const sections = [
    { title: `${shortBy || "-"}专家`, experts: listOf(experts.data?.expertList) },
    { title: "Zorvane专家", experts: listOf(experts.data?.zvExpertList) },
  ];
  return { success: true, data: { sections: sections.filter((section) => section.experts.length > 0), members: members.data } };
}

async function membersOf(conversation: Conversation, userId: number): Promise<ApiResult<string[]>> {
  if ("toIdentifier" in conversation) return { success: true, data: [conversation.toIdentifier] };
  const { data, ...reply } = await askMembers({ groupId: conversation.groupId, userId });
  return { ...reply, data: data && listOf(data).map(({ identifier }) => identifier) };
}
