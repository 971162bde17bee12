import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import type { ImPartner } from "@/net/records/ImConversation";
import { comingSoon } from "@/screen/ComingSoon";
import { ExpertPicker, type ExpertPickerParams } from "./ExpertPicker/ExpertPicker";
import { GroupEditName, type GroupEditNameParams } from "./GroupEditName/GroupEditName";
import { Report } from "./Report/Report";
import { SetWechat } from "./SetWechat/SetWechat";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.IM_CONVERSATION_LIST]: {
      /** Adds a tab with the experts whom advisers can ask. */
      showZorvaneExpert?: boolean;
    };
    [screenName.IM_SET_WECHAT]: {};
    [screenName.IM_CONVERSATION_DETAIL]: { data: ImPartner };
    [screenName.IM_CONVERSATION_SELECT_EXPERT]: ExpertPickerParams;
    [screenName.IM_CONVERSATION_GROUP_SETTING]: { groupId: string };
    [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: GroupEditNameParams;
    [screenName.IM_REPORT]: {};
  }
}

export const screens = defineScreens<"im">({
  [screenName.IM_CONVERSATION_LIST]: comingSoon(),
  [screenName.IM_SET_WECHAT]: { component: SetWechat, example: {} },
  [screenName.IM_CONVERSATION_DETAIL]: comingSoon(),
  [screenName.IM_CONVERSATION_SELECT_EXPERT]: { component: ExpertPicker, example: { type: 0, toIdentifier: "im105" } },
  [screenName.IM_CONVERSATION_GROUP_SETTING]: comingSoon(),
  [screenName.IM_CONVERSATION_GROUP_EDIT_NAME]: {
    component: GroupEditName,
    example: { groupInfo: { groupId: "", name: "", ownerAccount: "im101" } },
  },
  [screenName.IM_REPORT]: { component: Report, example: {} },
});
