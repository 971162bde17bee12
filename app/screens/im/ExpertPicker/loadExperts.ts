/*
 * Fetches the expert lists and the conversation's members at the same time and merges them into
 * one result for the picker. Either refusal becomes the refusal of the whole, so the picker never
 * gets experts without knowing who is a member already.
 */
import { api, asArray } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import type { ImExpert } from "@/net/records/ImExpert";
import { withFallbackMessage } from "@/net/withMessage";
import { type ExpertPickerParams, EXPERT_PICKER_TYPE } from "../parts/EXPERT_PICKER_TYPE";

export interface ExpertSection {
  title: string;
  experts: ImExpert[];
}

export interface LoadedExperts {
  sections: ExpertSection[];
  /** The chat accounts of the conversation's members. */
  members: string[];
}

/** Loads the experts and the conversation's members. Fails if either is missing, because members must not be invited again. */
export async function loadExperts(
  { id, shortBy }: Pick<User, "id" | "shortBy">,
  conversation: ExpertPickerParams,
): Promise<ApiResult<LoadedExperts>> {
  const [experts, members] = await Promise.all([
    withFallbackMessage(api.getExpertList, "获取专家库列表失败")({ currentEmployeeId: id }),
    membersOf(conversation, id),
  ]);
  // If both requests are refused, the message of the expert list wins, because it comes first.
  const refusal = [experts, members].find(({ success }) => !success);
  if (refusal) return { success: false, code: refusal.code, msg: refusal.msg };
  const sections = [
    { title: `${shortBy || "-"}专家`, experts: asArray(experts.data?.expertList) },
    { title: "Zorvane专家", experts: asArray(experts.data?.zvExpertList) },
  ];
  // Drops empty sections, so no heading stands alone. If both lists are empty, `sections` is `[]`,
  // for which the picker shows its empty page.
  return { success: true, data: { sections: sections.filter((section) => section.experts.length > 0), members: members.data ?? [] } };
}

async function membersOf(conversation: ExpertPickerParams, userId: number): Promise<ApiResult<string[]>> {
  // A new group starts from a chat with one person, who counts as its only member. No request is
  // needed.
  if (conversation.type === EXPERT_PICKER_TYPE.NEW) return { success: true, data: [conversation.toIdentifier] };
  const { data, ...reply } = await withFallbackMessage(api.chatgroupMember, "获取群成员失败")({ groupId: conversation.groupId, userId });
  // A refusal has no `data`, so it stays undefined while `success`, `code` and `msg` are passed
  // on.
  return { ...reply, data: data && asArray(data).map(({ identifier }) => identifier) };
}
