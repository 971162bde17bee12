/*
 * Sample parameters for the chat screens, keyed by screen name, where a suffix after "@" adds
 * another example of the same screen. The entries share their ids, so "group285001" is the same
 * group in the conversation, the picker, the settings and the name editor.
 */
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { EXPERT_PICKER_TYPE } from "./parts/EXPERT_PICKER_TYPE";

/**
 * In the conversations, `convType` 1 goes with a person as `sender` and 2 with a group.
 */
export const examples: ScreenExamples<"im"> = {
  "im_conversation_list@experts": { showZorvaneExpert: true },
  im_conversation_detail: { data: { title: "海阔天空", convType: 1, sender: "wx900001" } },
  "im_conversation_detail@colleague": { data: { title: "郑鹏飞", convType: 1, sender: "im105" } },
  "im_conversation_detail@group": { data: { title: "资产配置沙龙筹备", convType: 2, sender: "group285001" } },
  im_conversation_select_expert: { type: EXPERT_PICKER_TYPE.NEW, toIdentifier: "im105" },
  "im_conversation_select_expert@invite": { type: EXPERT_PICKER_TYPE.INVITE, groupId: "group285001" },
  im_conversation_group_setting: { groupId: "group285001" },
  "im_conversation_group_setting@member": { groupId: "group285002" },
  im_conversation_group_edit_name: { groupInfo: { groupId: "group285001", name: "资产配置沙龙筹备", ownerAccount: "im101" } },
};
