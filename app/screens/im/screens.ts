/*
 * Connects the names of the chat screens with the parameters they take and the components that
 * show them. The first part works on types alone, the second is the value that the navigation
 * receives. A new screen needs an entry in both.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { Conversation, type ConversationParams } from "./Conversation/Conversation";
import { ConversationList, type ConversationListParams } from "./ConversationList/ConversationList";
import { ExpertPicker } from "./ExpertPicker/ExpertPicker";
import { GroupEditName, type GroupEditNameParams } from "./GroupEditName/GroupEditName";
import { GroupSetting, type GroupSettingParams } from "./GroupSetting/GroupSetting";
import type { ExpertPickerParams } from "./parts/EXPERT_PICKER_TYPE";
import { Report } from "./Report/Report";
import { SetWechat } from "./SetWechat/SetWechat";

/**
 * Merges these entries into the shared interface, so the navigation's types learn about the chat
 * screens without importing them there.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.IM_CONVERSATION_LIST]: ConversationListParams;
    /**
     * An empty object type stands for a screen that needs no parameters.
     */
    [screenName.IM_SET_WECHAT]: {};
    [screenName.IM_CONVERSATION_DETAIL]: ConversationParams;
    [screenName.IM_CONVERSATION_SELECT_EXPERT]: ExpertPickerParams;
    [screenName.IM_CONVERSATION_GROUP_SETTING]: GroupSettingParams;
    [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: GroupEditNameParams;
    [screenName.IM_REPORT]: {};
  }
}

/**
 * The keys are the same constants as above, which keeps a component and its parameter type under
 * one name.
 */
export const screens = defineScreens<"im">({
  [screenName.IM_CONVERSATION_LIST]: ConversationList,
  [screenName.IM_SET_WECHAT]: SetWechat,
  [screenName.IM_CONVERSATION_DETAIL]: Conversation,
  [screenName.IM_CONVERSATION_SELECT_EXPERT]: ExpertPicker,
  [screenName.IM_CONVERSATION_GROUP_SETTING]: GroupSetting,
  [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: GroupEditName,
  [screenName.IM_REPORT]: Report,
});
