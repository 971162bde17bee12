import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { Conversation, type ConversationParams } from "./Conversation/Conversation";
import { ConversationList, type ConversationListParams } from "./ConversationList/ConversationList";
import { ExpertPicker } from "./ExpertPicker/ExpertPicker";
import { GroupEditName, type GroupEditNameParams } from "./GroupEditName/GroupEditName";
import { GroupSetting, type GroupSettingParams } from "./GroupSetting/GroupSetting";
import { type ExpertPickerParams, EXPERT_PICKER_TYPE } from "./parts/EXPERT_PICKER_TYPE";
import { Report } from "./Report/Report";
import { SetWechat } from "./SetWechat/SetWechat";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.IM_CONVERSATION_LIST]: ConversationListParams;
    [screenName.IM_SET_WECHAT]: {};
    [screenName.IM_CONVERSATION_DETAIL]: ConversationParams;
    [screenName.IM_CONVERSATION_SELECT_EXPERT]: ExpertPickerParams;
    [screenName.IM_CONVERSATION_GROUP_SETTING]: GroupSettingParams;
    [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: GroupEditNameParams;
    [screenName.IM_REPORT]: {};
  }
}

export const screens = defineScreens<"im">({
  [screenName.IM_CONVERSATION_LIST]: { component: ConversationList, example: {}, examples: { experts: { showZorvaneExpert: true } } },
  [screenName.IM_SET_WECHAT]: { component: SetWechat, example: {} },
  [screenName.IM_CONVERSATION_DETAIL]: {
    component: Conversation,
    example: { data: { title: "海阔天空", convType: 1, sender: "wx900001" } },
    examples: {
      colleague: { data: { title: "郑鹏飞", convType: 1, sender: "im105" } },
      group: { data: { title: "资产配置沙龙筹备", convType: 2, sender: "group285001" } },
    },
  },
  [screenName.IM_CONVERSATION_SELECT_EXPERT]: {
    component: ExpertPicker,
    example: { type: EXPERT_PICKER_TYPE.NEW, toIdentifier: "im105" },
    examples: { invite: { type: EXPERT_PICKER_TYPE.INVITE, groupId: "group285001" } },
  },
  [screenName.IM_CONVERSATION_GROUP_SETTING]: {
    component: GroupSetting,
    example: { groupId: "group285001" },
    examples: { member: { groupId: "group285002" } },
  },
  [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: {
    component: GroupEditName,
    example: { groupInfo: { groupId: "group285001", name: "资产配置沙龙筹备", ownerAccount: "im101" } },
  },
  [screenName.IM_REPORT]: { component: Report, example: {} },
});
